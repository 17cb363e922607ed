import {Text, View} from 'react-native';
import {useTranslation} from '@/i18n/useTranslation';
import {FittingText} from '@/ui/FittingText';
import {TextWithEnd} from '@/ui/rows/TextWithEnd';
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
  const bold = {fontSize: fontSizes.sm, fontWeight: 'bold'} as const;
  return (
    <View style={{flexDirection: 'row', pointerEvents: 'none'}}>
      <TextWithEnd
        text={heading}
        fontSize={fontSizes.sm}
        end={desc && <FittingText style={[bold, {color: descColor}]}>{desc}</FittingText>}
      >
        <Text style={[bold, {color: heading ? colors.LabelColor : colors.SecondaryLabelColor}]}>
          {heading || emptyText || t('form_item_list_item_heading.none')}
        </Text>
      </TextWithEnd>
    </View>
  );
}
