import {useWindowDimensions, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import type {TLButtonProps} from '@/ui/buttons/TLButton';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {useCommonFontSize} from '@/ui/textWidths';
import {getOperationColorScheme} from './getOperationColorScheme';
import {TLDocumentOperationButton} from './TLDocumentOperationButton';
import type {DocumentOperation} from '../operations/DocumentOperation';

type OperationButtonsProps<Row extends object> = {
  operations: DocumentOperation<Row>[];
  disabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  titleProps?: TLButtonProps['titleProps'];
  onPressOperation: (operation: DocumentOperation<Row>) => void;
};

/** One button for each operation; the row around them is the caller's. */
export function OperationButtons<Row extends object>({
  operations,
  disabled,
  buttonStyle,
  titleProps,
  onPressOperation,
}: OperationButtonsProps<Row>) {
  return operations.map((operation, i) => (
    <TLDocumentOperationButton
      key={i}
      title={operation.name}
      titleProps={titleProps}
      colorScheme={getOperationColorScheme(operation.colorScheme)}
      disabled={disabled}
      containerStyle={buttonStyle}
      onPress={() => onPressOperation(operation)}
    />
  ));
}

type ToolbarOperationButtonsProps<Row extends object> = Pick<
  OperationButtonsProps<Row>,
  'operations' | 'disabled' | 'onPressOperation'
> & {
  /** How many buttons fill the toolbar's width. */
  columns: number;
};

/** In a toolbar all buttons are equally wide, and their titles equally large. */
export function ToolbarOperationButtons<Row extends object>({
  columns,
  ...buttons
}: ToolbarOperationButtonsProps<Row>) {
  const {fontSizes} = useAppTheme();
  const window = useWindowDimensions();
  const {left, right} = useSafeAreaInsets();
  const gaps = 2 * DEFAULT_MARGIN + (columns - 1) * DEFAULT_SPACE;
  const width = Math.floor((window.width - left - right - gaps) / columns);
  const titles = buttons.operations.map(({name}) => name);
  const fontSize = useCommonFontSize(titles, {
    width: (width - DEFAULT_SPACE) * 0.95, // bold letters are wider
    lines: 2,
    fontSize: fontSizes.sm,
  });
  return (
    <OperationButtons
      {...buttons}
      buttonStyle={{width, paddingHorizontal: 2}}
      titleProps={{numberOfLines: 2, style: {textAlign: 'center', fontSize, lineHeight: fontSize * 1.2}}}
    />
  );
}
