import {View} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {ToolbarOperationButtons} from '../cards/OperationButtons';
import type {DocumentOperation} from '../operations/DocumentOperation';

const BUTTONS_IN_A_ROW = 5;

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
      <View
        style={{
          flex: 1,
          flexDirection: 'row',
          flexWrap: 'wrap',
          justifyContent: 'flex-end',
          gap: DEFAULT_SPACE,
        }}
      >
        <ToolbarOperationButtons columns={BUTTONS_IN_A_ROW} operations={operations} {...buttons} />
      </View>
    </TLBottomToolBar>
  );
}
