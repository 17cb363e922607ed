import {Text, View} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

export type TLFormItemListItemHeadingProps = {
  heading?: string;
  /** Stands at the right. */
  desc?: string;
  descColor?: string;
  /** In place of an empty heading. */
  emptyText?: string;
};

/** The first line of an item in a list. */
export function TLFormItemListItemHeading({
  heading,
  desc,
  descColor = colorSchemeToColor('primary', 500),
  emptyText,
}: TLFormItemListItemHeadingProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const bold = {fontSize: fontSizes.sm, lineHeight: fontSizes.sm * 1.4, fontWeight: 'bold'} as const;
  return (
    <View style={{flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SPACE, pointerEvents: 'none'}}>
      <Text style={[bold, {flex: 1, color: heading ? colors.LabelColor : colors.SecondaryLabelColor}]}>
        {heading || emptyText || t('form_item_list_item_heading.none')}
      </Text>
      {desc ? <Text style={[bold, {maxWidth: '60%', color: descColor}]}>{desc}</Text> : null}
    </View>
  );
}
