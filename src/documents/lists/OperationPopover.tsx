import type {View} from 'react-native';
import {useBackPress} from '@/core/navigation/useBackPress';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentOperation} from '../operations/DocumentOperation';
import {TLDocumentListItemOperationContainer} from '../toolbars/TLDocumentListItemOperationContainer';

/** The operations of one document, and where they stand in the list's area: over the button that opened them. */
export type OpenPopover<Row extends object> = {
  document: DocumentRecord<Row>;
  operations: DocumentOperation<Row>[];
  place: {top: number; right: number; maxWidth: number};
};

type OperationPopoverProps<Row extends object> = {
  popover: OpenPopover<Row>;
  onPressOperation: (operation: DocumentOperation<Row>) => void;
  onRequestClose: () => void;
};

export function OperationPopover<Row extends object>({
  popover,
  onPressOperation,
  onRequestClose,
}: OperationPopoverProps<Row>) {
  useBackPress(true, onRequestClose);
  return (
    <TLDocumentListItemOperationContainer
      operations={popover.operations}
      onPressOperation={onPressOperation}
      style={{position: 'absolute', ...popover.place}}
    />
  );
}

/** Measures where the popover must stand to cover the button. */
export async function placeOver(button: View, area: View): Promise<OpenPopover<object>['place']> {
  const [one, all] = await Promise.all([measure(button), measure(area)]);
  const end = one.x + one.width - all.x;
  return {top: one.y - all.y, right: all.width - end, maxWidth: end - 2 * DEFAULT_MARGIN};
}

type Box = {x: number; y: number; width: number};

const measure = (view: View) =>
  new Promise<Box>((resolve) => {
    view.measureInWindow((x, y, width) => resolve({x, y, width}));
  });
