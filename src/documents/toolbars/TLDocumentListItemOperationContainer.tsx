import {ScrollView, Text, View, type StyleProp, type ViewStyle} from 'react-native';
import {BORDER_RADIUS_SM, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {getDocumentOperationButtonHeight} from '../cards/TLDocumentOperationButton';
import type {DocumentOperation} from '../operations/DocumentOperation';
import {OperationButtons} from '../cards/OperationButtons';

type TLDocumentListItemOperationContainerProps<Row extends object> = {
  /** Where it lies over the list. */
  style?: StyleProp<ViewStyle>;
  operations: DocumentOperation<Row>[];
  onPressOperation: (operation: DocumentOperation<Row>) => void;
};

/** What can be done to one document. It lies over the button that opened it, exactly as high. */
export function TLDocumentListItemOperationContainer<Row extends object>({
  style,
  operations,
  onPressOperation,
}: TLDocumentListItemOperationContainerProps<Row>) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  return (
    <View
      role="toolbar"
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          height: getDocumentOperationButtonHeight(),
          borderRadius: BORDER_RADIUS_SM,
          overflow: 'hidden',
          backgroundColor: colors.SecondaryGroupedBackgroundColor,
        },
        style,
      ]}
    >
      {operations.length > 0 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{gap: DEFAULT_SPACE}}
        >
          <OperationButtons operations={operations} onPressOperation={onPressOperation} />
        </ScrollView>
      ) : (
        <Text
          numberOfLines={1}
          style={{
            paddingHorizontal: DEFAULT_SPACE,
            fontSize: fontSizes.sm,
            color: colors.PlaceholderTextColor,
          }}
        >
          {t('document_list.no_more_operations')}
        </Text>
      )}
    </View>
  );
}
