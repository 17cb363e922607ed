import {Text, View, type ColorValue, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {getLinesOf} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {beforeValue, CardValue, type CardText} from './CardValue';

export type TLGenericListItemTwoColumnsProps = {
  leftTitle?: string;
  leftDesc?: CardText;
  leftDescColor?: ColorValue;
  rightTitle?: string;
  rightDesc?: CardText;
  rightDescColor?: ColorValue;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Two titles with short values, side by side where both fit. */
export function TLGenericListItemTwoColumns({
  leftTitle,
  leftDesc,
  leftDescColor,
  rightTitle,
  rightDesc,
  rightDescColor,
  containerStyle = {marginTop: DEFAULT_SPACE},
}: TLGenericListItemTwoColumnsProps) {
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          flexWrap: 'wrap',
          alignItems: 'baseline',
          columnGap: DEFAULT_MARGIN,
          rowGap: DEFAULT_SPACE,
        },
        containerStyle,
      ]}
    >
      {/* From the middle on, unless the left one needs more. */}
      <Half title={leftTitle} desc={leftDesc} descColor={leftDescColor} style={{minWidth: '48%'}} />
      <Half title={rightTitle} desc={rightDesc} descColor={rightDescColor} />
    </View>
  );
}

type HalfProps = {title?: string; desc: CardText; descColor?: ColorValue; style?: TextStyle};

function Half({title, desc, descColor, style}: HalfProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  return (
    <Text
      numberOfLines={getLinesOf(1)}
      style={[{flexShrink: 1, fontSize: fontSizes.md, color: colors.SecondaryLabelColor}, style]}
    >
      {beforeValue(title)}
      <CardValue
        value={desc}
        emptyText={t('generic_list.two_columns.empty_value')}
        style={descColor && {color: descColor}}
      />
    </Text>
  );
}
