import {Text, View, type ColorValue, type StyleProp, type ViewStyle} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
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

/** Two titles with short values side by side. */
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
    <View style={[{flexDirection: 'row', alignItems: 'baseline', columnGap: DEFAULT_MARGIN}, containerStyle]}>
      <Half title={leftTitle} desc={leftDesc} descColor={leftDescColor} />
      <Half title={rightTitle} desc={rightDesc} descColor={rightDescColor} />
    </View>
  );
}

function Half({title, desc, descColor}: {title?: string; desc: CardText; descColor?: ColorValue}) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  return (
    <Text numberOfLines={1} style={{flex: 1, fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
      {beforeValue(title)}
      <CardValue
        value={desc}
        emptyText={t('generic_list.two_columns.empty_value')}
        style={descColor && {color: descColor}}
      />
    </Text>
  );
}
