import {useWindowDimensions, View, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DEFAULT_MARGIN, DEFAULT_SPACE, wrappingRow} from '@/core/util/layout';
import {useNeededWidth, useReadableFontSize} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {getOperationColorScheme} from './getOperationColorScheme';
import {TLDocumentOperationButton} from './TLDocumentOperationButton';
import type {DocumentOperation} from '../operations/DocumentOperation';

type OperationButtonsProps<Row extends object> = {
  operations: DocumentOperation<Row>[];
  disabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  /** With it the titles take up to two lines. */
  sizeOf?: (title: string) => number;
  onPressOperation: (operation: DocumentOperation<Row>) => void;
};

/** One button for each operation; the row around them is the caller's. */
export function OperationButtons<Row extends object>({
  operations,
  disabled,
  buttonStyle,
  sizeOf,
  onPressOperation,
}: OperationButtonsProps<Row>) {
  return operations.map((operation) => (
    <TLDocumentOperationButton
      key={operation.name} // where "Resume" takes the place of "Pause", it is a button that no double tap has meant
      title={operation.name}
      titleProps={sizeOf && inTwoLines(sizeOf(operation.name))}
      colorScheme={getOperationColorScheme(operation.colorScheme)}
      disabled={disabled}
      containerStyle={buttonStyle}
      onPress={() => onPressOperation(operation)}
    />
  ));
}

const inTwoLines = (fontSize: number) =>
  ({numberOfLines: 2, style: {textAlign: 'center', fontSize, lineHeight: fontSize * 1.2}}) as const;

type ToolbarOperationButtonsProps<Row extends object> = Pick<
  OperationButtonsProps<Row>,
  'operations' | 'disabled' | 'onPressOperation'
> & {
  /** Whether the buttons share the whole width also where they need less. */
  fillsRows?: boolean;
};

const MOST_COLUMNS = 5;
/** Where the letters aren't enlarged. A title that needs more is written smaller, unless its row has room. */
const ENOUGH_WIDTH = 60;
const PADDING = 2;

/**
 * In a toolbar all buttons are equally wide: they take the room that their rows have for titles on one line. Where not
 * all fit beside each other, they take several rows.
 */
export function ToolbarOperationButtons<Row extends object>({
  fillsRows = false,
  ...buttons
}: ToolbarOperationButtonsProps<Row>) {
  const {fontSizes} = useAppTheme();
  const window = useWindowDimensions();
  const {left, right} = useSafeAreaInsets();
  const titles = buttons.operations.map(({name}) => name);
  const text = {lines: 2, fontSize: fontSizes.sm, isBold: true};
  const widthInTwoLines = useNeededWidth(titles, text) + 2 * PADDING;
  const widthInOneLine = useNeededWidth(titles, {...text, lines: 1}) + 2 * DEFAULT_SPACE;
  const lowestWidth = Math.min(widthInTwoLines, ENOUGH_WIDTH * window.fontScale);
  const room = window.width - left - right - 2 * DEFAULT_MARGIN + DEFAULT_SPACE; // each button has a gap behind it
  const widthOf = (columns: number) => Math.floor(room / columns) - DEFAULT_SPACE;
  const fitting = Math.min(MOST_COLUMNS, Math.max(1, Math.floor(room / (lowestWidth + DEFAULT_SPACE))));
  const rows = Math.ceil(titles.length / fitting);
  const widest = widthOf(Math.ceil(titles.length / rows));
  const width = fillsRows ? widest : Math.min(widest, Math.max(widthOf(fitting), Math.ceil(widthInOneLine)));
  const sizeOf = useReadableFontSize(titles, {...text, width: width - 2 * PADDING});
  return (
    <View style={{...wrappingRow, gap: DEFAULT_SPACE, width: '100%'}}>
      <OperationButtons {...buttons} buttonStyle={{width, paddingHorizontal: PADDING}} sizeOf={sizeOf} />
    </View>
  );
}
