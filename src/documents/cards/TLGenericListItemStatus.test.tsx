import {render, screen} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';
import type {ReactTestRendererJSON, ReactTestRendererNode} from 'react-test-renderer';
import {closedStatus, deliveredStatus, gatheredStatus} from './listItemStatuses';
import {TLGenericListItemStatus} from './TLGenericListItemStatus';

test.each([
  ['what is done is green', deliveredStatus, 'Y', 'success', 'Delivered'],
  ['what is partly done is orange', deliveredStatus, 'P', 'warning', 'Not Delivered'],
  ['what does not apply is grey', deliveredStatus, 'E', undefined, 'None'],
  ['some stages can not be left out', gatheredStatus, 'E', undefined, 'Not Received Goods'],
  ['some can not be partly done', closedStatus, 'P', undefined, 'Not Locked'],
  ['no code means not done', closedStatus, undefined, undefined, 'Not Locked'],
])('%s', (_, createStatus, code, descColorScheme, desc) => {
  expect(createStatus(code)).toMatchObject({desc, descColorScheme});
});

test.each([
  ['six fit exactly', 6, 342, 342],
  ['seven leave a rest', 7, 345, 342],
  ['one', 1, 342, 342],
])('cells and their points fill the strip: %s', (_, count, width, expected) => {
  render(
    <TLGenericListItemStatus data={Array.from({length: count}, () => closedStatus('Y'))} width={width} />,
  );
  const strip = screen.toJSON() as ReactTestRendererJSON;
  const widths = strip.children?.map(widthOf) ?? [];
  expect(widths).toHaveLength(count + 1);
  expect(widths.reduce((sum, one) => sum + one)).toBe(expected);
});

test('a cell that comes to differ from the one before it is drawn anew', () => {
  const show = (last: string) => (
    <TLGenericListItemStatus data={[closedStatus('Y'), closedStatus(last)]} width={342} />
  );
  const findCells = () => screen.root.children.slice(0, 2);
  const {rerender} = render(show('Y'));
  const [first, second] = findCells();
  rerender(show('N'));
  expect(findCells()[0]).toBe(first);
  expect(findCells()[1]).not.toBe(second);
});

const widthOf = (part: ReactTestRendererNode) =>
  typeof part === 'string' ? NaN : Number(StyleSheet.flatten(part.props.style).width);
