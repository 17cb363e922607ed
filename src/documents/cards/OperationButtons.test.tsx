import {render, screen} from '@testing-library/react-native';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {getTextWidth} from '@/ui/textWidths';
import type {DocumentOperation} from '../operations/DocumentOperation';
import {ToolbarOperationButtons} from './OperationButtons';

jest.mock('react-native/Libraries/Utilities/useWindowDimensions');

test.each<[string, number, string[], {inARow: number; isOnOneLine: boolean}]>([
  [
    'few take the room that their row has',
    320,
    ['Material Requisition', 'End Urgent'],
    {inARow: 2, isOnOneLine: true},
  ],
  [
    'several rows share it',
    320,
    ['Unexamine', 'Void', 'Pick', 'Sign', 'Edit'],
    {inARow: 3, isOnOneLine: true},
  ],
  ['a long title costs no row', 375, ['Edit Picking', 'A', 'B', 'C', 'D'], {inARow: 5, isOnOneLine: false}],
  ['short titles leave a fifth for each', 375, ['审核', '作废'], {inARow: 5, isOnOneLine: true}],
  ['no title fills its button', 360, ['导航', '拣货', '编辑收货单'], {inARow: 3, isOnOneLine: true}],
])('operations in a toolbar: %s', (_, width, titles, expected) => {
  jest.mocked(useWindowDimensions).mockReturnValue({width, height: 800, scale: 2, fontScale: 1});
  const operations = titles.map((name) => ({name}) as DocumentOperation<object>);
  render(<ToolbarOperationButtons operations={operations} onPressOperation={jest.fn()} />);
  const [button] = screen.getAllByRole('button');
  const {width: buttonWidth} = StyleSheet.flatten(button?.props.style) as {width: number};
  expect({
    inARow: Math.floor((width - 24 + 6) / (buttonWidth + 6)),
    isOnOneLine: titles.every((title) => getTextWidth(title) * 14 < buttonWidth),
  }).toEqual(expected);
});
