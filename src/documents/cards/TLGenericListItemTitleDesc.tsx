import type {ReactNode} from 'react';
import {Text, type ColorValue, type StyleProp, type TextStyle} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {getLinesOf} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {beforeValue, CardValue, type CardText} from './CardValue';

export type TLGenericListItemTitleDescProps = {
  /** With its colon. */
  title?: string;
  desc?: CardText;
  descColor?: ColorValue;
  /** Keeps the row clear of a picture that lies over the card. */
  marginRight?: number;
  containerStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** A text to show instead of the value: for several colours in one value, say. */
  renderDesc?: () => ReactNode;
};

/** A title and its value in one text: lists stumble over two boxes side by side. */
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
  return (
    <Text
      numberOfLines={getLinesOf(numberOfLines)}
      style={[{marginRight, fontSize: fontSizes.md, color: colors.SecondaryLabelColor}, containerStyle]}
    >
      {beforeValue(title)}
      {renderDesc ? (
        renderDesc()
      ) : (
        <CardValue
          value={desc}
          emptyText={t('xiangmu_yingye_ribao_item.empty_value')}
          style={descColor && {color: descColor}}
        />
      )}
    </Text>
  );
}
