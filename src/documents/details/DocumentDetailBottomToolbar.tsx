import {useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {OperationButtons} from '../cards/OperationButtons';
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
  const window = useWindowDimensions();
  const {left, right} = useSafeAreaInsets();
  if (operations.length === 0) return null;
  const gaps = 2 * DEFAULT_MARGIN + (BUTTONS_IN_A_ROW - 1) * DEFAULT_SPACE;
  const width = Math.floor((window.width - left - right - gaps) / BUTTONS_IN_A_ROW);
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
        <OperationButtons
          operations={operations}
          buttonStyle={{width, paddingHorizontal: 2}} // room for long titles, which are written smaller
          {...buttons}
        />
      </View>
    </TLBottomToolBar>
  );
}
