import {renderHook} from '@testing-library/react-native';
import {useCommonFontSize, useNeededWidth, useReadableFontSize, withBreaks} from './textWidths';

const sizeOf = (texts: string[], lines: number) =>
  renderHook(() => useCommonFontSize(texts, {width: 120, lines, fontSize: 14})).result.current;

test.each([
  ['short texts keep the wanted size', ['Void', 'Pay'], 2, ['Void'], 2],
  ['the longest word decides for all', ['Void', 'Management'], 2, ['Management'], 1],
  ['words share the lines', ['Business Orders to Produce'], 2, ['Business Orders'], 1],
  ['a slash may end a line', [withBreaks('Transfer/Withdrawal')], 2, ['Withdrawal'], 1],
  ['no line begins with a colon', ['Department：'], 2, ['Department：'], 1],
  ['a Chinese text breaks between any two signs', ['安装任务公海'], 2, ['安装任'], 1],
])('%s', (_, texts, lines, alike, linesAlike) => {
  expect(sizeOf(texts, lines)).toBeCloseTo(sizeOf(alike, linesAlike));
});

test('bold letters need more room than others, bold Chinese signs do not', () => {
  const widthOf = (text: string, isBold: boolean) =>
    renderHook(() => useNeededWidth([text], {lines: 1, fontSize: 10, isBold})).result.current;
  expect(widthOf('Outsource', true)).toBeGreaterThan(widthOf('Outsource', false));
  expect(widthOf('取消加急', true)).toBe(widthOf('取消加急', false));
});

test('what the system enlarges still fits', () => {
  expect(sizeOf(['Void'], 1)).toBe(14);
  expect(sizeOf(['Installation Completion List'], 1)).toBeLessThan(5); // the tests' font is doubled
});

test('one long text alone is written smaller where all others would be hard to read', () => {
  const texts = ['Void', 'Examine', 'Attachments'];
  const room = {width: 60, lines: 1, fontSize: 14};
  const sizeOf = renderHook(() => useReadableFontSize(texts, room)).result.current;
  expect(sizeOf('Void')).toBe(6); // 12 when the tests' font has been doubled
  expect(sizeOf('Examine')).toBe(6);
  expect(sizeOf('Attachments')).toBeLessThan(6);
});
