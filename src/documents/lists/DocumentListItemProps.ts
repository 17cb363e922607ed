import type {View} from 'react-native';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentOperation} from '../operations/DocumentOperation';

/** What a list gives to the component that shows one of its documents. */
export type DocumentListItemProps<Row extends object = object> = {
  item: DocumentRecord<Row>;
  /** The list is in selection mode. */
  selectable?: boolean;
  isSelected?: boolean;
  pressable?: boolean;
  /** Each gets a button on the cards for whose document it is valid. */
  frequentOperations?: DocumentOperation<Row>[];
  /** Whether the list has operations besides: they open from a button on every card. */
  hasNormalOperations?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  onPressOperation?: (operation: DocumentOperation<Row>) => void;
  /** Receives the view that holds the button, so that the operations can open beside it. */
  onPressShowOperationButton?: (button: View | null) => void;
};
