import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {ToolbarOperationButtons} from '../cards/OperationButtons';
import type {DocumentOperation} from '../operations/DocumentOperation';

type DocumentDetailBottomToolbarProps<Row extends object> = {
  operations: DocumentOperation<Row>[];
  disabled?: boolean;
  onPressOperation: (operation: DocumentOperation<Row>) => void;
};

/** Under a document: what can be done to it. */
export function DocumentDetailBottomToolbar<Row extends object>({
  operations,
  ...buttons
}: DocumentDetailBottomToolbarProps<Row>) {
  if (operations.length === 0) return null;
  return (
    <TLBottomToolBar>
      <ToolbarOperationButtons operations={operations} {...buttons} />
    </TLBottomToolBar>
  );
}
