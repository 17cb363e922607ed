import type {ReactNode} from 'react';
import {Text, View, type ColorValue, type StyleProp, type ViewStyle} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {CardValue, type CardText} from './CardValue';

export type TLGenericListItemTitleDescProps = {
  /** With its colon. */
  title?: string;
  desc?: CardText;
  descColor?: ColorValue;
  /** Keeps the row clear of a picture that lies over the card. */
  marginRight?: number;
  containerStyle?: StyleProp<ViewStyle>;
  numberOfLines?: number;
  /** Draws the value instead: for several colours in one value, say. */
  renderDesc?: (fontSize: number, color: ColorValue) => ReactNode;
};

/** A title and its value. */
export function TLGenericListItemTitleDesc({
  title,
  desc,
  descColor,
  marginRight,
  containerStyle = {marginTop: DEFAULT_SPACE},
  numberOfLines = 3,
  renderDesc,
}: TLGenericListItemTitleDescProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const color = colors.SecondaryLabelColor;
  return (
    <View style={[{flexDirection: 'row', alignItems: 'baseline', marginRight}, containerStyle]}>
      {title ? (
        <Text numberOfLines={1} style={{marginRight: blankAfter(title), fontSize: fontSizes.md, color}}>
          {title}
        </Text>
      ) : null}
      {renderDesc ? (
        renderDesc(fontSizes.md, color)
      ) : (
        <CardValue
          value={desc}
          emptyText={t('xiangmu_yingye_ribao_item.empty_value')}
          numberOfLines={numberOfLines}
          style={{flex: 1, fontSize: fontSizes.md, color: descColor ?? color}}
        />
      )}
    </View>
  );
}

/** The blank behind an English colon: at the end of a text it takes no room by itself, and some titles lack it. */
export const blankAfter = (title: string) => (/[: ]$/.test(title) ? 4 : 0);
