import type {StyleProp, ViewStyle} from 'react-native';
import {getOperationColorScheme} from './getOperationColorScheme';
import {TLDocumentOperationButton} from './TLDocumentOperationButton';
import type {DocumentOperation} from '../operations/DocumentOperation';

type OperationButtonsProps<Row extends object> = {
  operations: DocumentOperation<Row>[];
  disabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  onPressOperation: (operation: DocumentOperation<Row>) => void;
};

/** One button for each operation; the row around them is the caller's. */
export function OperationButtons<Row extends object>({
  operations,
  disabled,
  buttonStyle,
  onPressOperation,
}: OperationButtonsProps<Row>) {
  return operations.map((operation, i) => (
    <TLDocumentOperationButton
      key={i}
      title={operation.name}
      colorScheme={getOperationColorScheme(operation.colorScheme)}
      disabled={disabled}
      containerStyle={buttonStyle}
      onPress={() => onPressOperation(operation)}
    />
  ));
}
