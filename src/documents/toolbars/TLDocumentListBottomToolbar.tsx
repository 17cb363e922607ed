/*
 * Draws the bar that belongs to a list in selection mode: a sentence with the number of selected
 * documents, two buttons that select all or none, and the operations for the selection. It holds
 * no state. A press goes to the parent through a callback, and the bar changes when the parent
 * passes a new count.
 */
import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, wrappingRow} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {FittingText} from '@/ui/FittingText';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DocumentOperation} from '../operations/DocumentOperation';
import {ToolbarOperationButtons} from '../cards/OperationButtons';

type TLDocumentListBottomToolbarProps<Row extends object> = {
  /**
   * At 0 the operation buttons are disabled, while the two selection buttons go on working.
   */
  selectedCount: number;
  /** What can be done to several documents at once. */
  operations: DocumentOperation<Row>[];
  /**
   * Put into the translated text after the number; without it the text is built with an empty
   * name.
   */
  documentName?: string;
  onPressCheckAll: () => void;
  onPressCancelCheckAll: () => void;
  /**
   * Gets the operation only. Which documents are selected is known to the parent, not to this bar.
   */
  onPressOperation: (operation: DocumentOperation<Row>) => void;
};

/** Under a list in which the user selects documents: how many they are, and what can be done to them. */
export function TLDocumentListBottomToolbar<Row extends object>({
  selectedCount,
  operations,
  documentName = '',
  onPressCheckAll,
  onPressCancelCheckAll,
  onPressOperation,
}: TLDocumentListBottomToolbarProps<Row>) {
  const {t} = useTranslation('components');
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  // The sentence is made of three pieces so that the number can be bold and coloured: a text
  // before it, the number, and a text with the document's name. A translation therefore can't move
  // the number to another place by itself.
  return (
    <TLBottomToolBar>
      <View style={{flex: 1, gap: DEFAULT_MARGIN}}>
        <View style={{...wrappingRow, gap: DEFAULT_MARGIN}}>
          <FittingText
            aria-live="polite"
            style={{flex: 1, minWidth: '40%', fontSize: fontSizes.sm, color: colors.LabelColor}}
          >
            {t('document_list_bottom_toolbar.selected')}
            <Text style={{fontWeight: 'bold', color: readableColor('success', theme)}}>{selectedCount}</Text>
            {t('document_list_bottom_toolbar.item_count', {documentName})}
          </FittingText>
          <View style={{flexDirection: 'row', gap: DEFAULT_MARGIN}}>
            <TLButtonSolid
              size="sm"
              colorScheme="muted"
              title={t('document_list_bottom_toolbar.unselect_all')}
              onPress={onPressCancelCheckAll}
            />
            <TLButtonSolid
              size="sm"
              title={t('document_list_bottom_toolbar.select_all')}
              onPress={onPressCheckAll}
            />
          </View>
        </View>
        <ToolbarOperationButtons
          fillsRows
          operations={operations}
          disabled={selectedCount === 0}
          onPressOperation={onPressOperation}
        />
      </View>
    </TLBottomToolBar>
  );
}
