import {Text, View, type ColorValue, type StyleProp, type ViewStyle} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {beforeValue, CardValue, type CardText} from './CardValue';

export type CardAmount = {title: string; desc?: CardText; descColor?: ColorValue};

type TLGenericListItemAmountProps = {data?: readonly CardAmount[]; containerStyle?: StyleProp<ViewStyle>};

/** The document's amounts in large figures. Those that don't fit beside each other take another line. */
export function TLGenericListItemAmount({
  data = [],
  containerStyle = {marginTop: DEFAULT_SPACE},
}: TLGenericListItemAmountProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          flexWrap: 'wrap',
          alignItems: 'center',
          justifyContent: 'space-between',
          columnGap: DEFAULT_MARGIN,
        },
        containerStyle,
      ]}
    >
      {data.map(({title, desc, descColor = colorSchemeToColor('primary', 500)}, i) => (
        <Text key={i} style={{fontSize: fontSizes.xl}}>
          <Text style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
            {beforeValue(title)}
          </Text>
          <CardValue
            value={desc}
            emptyText={t('generic_list_item_amount.empty_value')}
            style={{fontSize: fontSizes.xl, fontWeight: 'bold', color: descColor}}
          />
        </Text>
      ))}
    </View>
  );
}
