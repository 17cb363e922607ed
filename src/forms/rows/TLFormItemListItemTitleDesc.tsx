import {Text, View} from 'react-native';
import {getLinesOf} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';

export type TLFormItemListItemTitleDescProps = {
  /** With its colon: languages write it differently. */
  title: string;
  /** Nothing, also the number 0, leaves out the line. */
  desc?: string | number | null;
  descColor?: string;
  marginTop?: number;
  descNumberOfLines?: number;
};

/** A further line of an item in a list. */
export function TLFormItemListItemTitleDesc({
  title,
  desc,
  descColor,
  marginTop,
  descNumberOfLines = 1,
}: TLFormItemListItemTitleDescProps) {
  const {colors, fontSizes} = useAppTheme();
  if (!desc) return null;
  return (
    <View style={{marginTop, pointerEvents: 'none'}}>
      <Text
        numberOfLines={getLinesOf(descNumberOfLines)}
        style={{fontSize: fontSizes.xs, color: colors.SecondaryLabelColor}}
      >
        {title}
        <Text style={{color: descColor ?? colors.LabelColor}}>{desc}</Text>
      </Text>
    </View>
  );
}
