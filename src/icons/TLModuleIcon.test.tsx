import {render} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';
import {Path, Svg} from 'react-native-svg';
import {moduleGlyphs} from './moduleGlyphs';
import {TLModuleIcon} from './TLModuleIcon';

let mockColorScheme: 'light' | 'dark' | undefined;
jest.mock('@/ui/theme/useAppTheme', () => ({
  useAppTheme: () => ({colors: {QuaternarySystemFillColor: '#74748014'}, colorScheme: mockColorScheme}),
}));

function show(props: Parameters<typeof TLModuleIcon>[0]) {
  const icon = render(<TLModuleIcon {...props} />);
  const {width, height, viewBox} = icon.UNSAFE_getByType(Svg).props;
  const paths = icon.UNSAFE_getAllByType(Path).map((path) => path.props);
  const box = StyleSheet.flatten(icon.root.props.style);
  return {box, glyph: {width, height, viewBox}, color: paths.at(-1)?.fill, d: paths.at(-1)?.d};
}

beforeEach(() => {
  mockColorScheme = 'light';
});

test.each([
  ['a module in the colours of its family', 'XSZB', 'bar_chart_up_arrow', '#22c55e', '#dcfce7'],
  [
    'the same picture for what creates documents, in green',
    'XZPDD',
    'warehouse_gear_magnifier',
    '#22c55e',
    '#dcfce7',
  ],
  ['a list for a group without an icon', 'SC', 'list_three_bullets', '#3b82f6', '#dbeafe'],
  ['a list for an unknown code', 'BB_KC', 'list_three_bullets', '#3b82f6', '#dbeafe'],
  ['a list for a code in small letters', 'xszb', 'list_three_bullets', '#3b82f6', '#dbeafe'],
  ['a list for what every object has', 'constructor', 'list_three_bullets', '#3b82f6', '#dbeafe'],
  ['a list without a code', undefined, 'list_three_bullets', '#3b82f6', '#dbeafe'],
] as const)('shows %s', (_, moduleCode, glyph, color, backgroundColor) => {
  const icon = show({moduleCode});
  expect(icon).toMatchObject({d: moduleGlyphs[glyph].d, color, box: {backgroundColor}});
});

test.each(['dark', undefined] as const)('stands on neutral ground in the scheme %s', (colorScheme) => {
  mockColorScheme = colorScheme;
  expect(show({moduleCode: 'XSZB'})).toMatchObject({color: '#22c55e', box: {backgroundColor: '#74748014'}});
});

test('sizes the glyph by the width alone', () => {
  expect(show({height: 60})).toMatchObject({box: {width: 30, height: 60}, glyph: {width: 18, height: 18}});
  expect(show({width: 36})).toMatchObject({box: {width: 36, height: 36}, glyph: {width: 21, height: 21}});
  expect(show({moduleCode: 'CEDTX'}).glyph.viewBox).toBe('0 0 1122 1024');
});

test('every glyph is made of plain closed shapes', () => {
  const shape = /^M\d+ \d+(a\d+ \d+ 0 [01] [01] -?\d+[ -]\d+|l-?\d+[ -]\d+|[hv]-?\d+)+z$/;
  const faulty = Object.entries(moduleGlyphs).filter(
    ([, {d}]) => !d.split(/(?<=z)/).every((piece) => shape.test(piece)),
  );
  expect(faulty.map(([name]) => name)).toEqual([]);
});
