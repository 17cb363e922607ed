import {Text, View} from 'react-native';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FittingText} from '@/ui/FittingText';
import type {DetailItemOf} from '../GenericDetail';
import {DetailRow, type DetailRowSpace} from './DetailRow';

type TLGenericDetailAmountProps = Omit<DetailItemOf<'Amount'>, 'type'> & DetailRowSpace;

/** The document's amounts of money, side by side. */
export function TLGenericDetailAmount({items = [], ...space}: TLGenericDetailAmountProps) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  return (
    <DetailRow {...space} style={{flexDirection: 'row', gap: DEFAULT_SPACE}}>
      {items.map(({title, amount, titleColorScheme, valueColorScheme = 'primary'}, i) => (
        <View key={i} style={{flex: 1, justifyContent: 'space-between', gap: DEFAULT_SPACE}}>
          <Text
            style={{
              fontSize: fontSizes.sm,
              textAlign: 'center',
              color: titleColorScheme ? readableColor(titleColorScheme, theme) : colors.SecondaryLabelColor,
            }}
          >
            {title}
          </Text>
          <FittingText
            style={{
              fontSize: fontSizes.lg,
              fontWeight: 'bold',
              textAlign: 'center',
              color: readableColor(valueColorScheme, theme),
            }}
          >
            {StringUtils.amountToString(amount || 0)}
          </FittingText>
        </View>
      ))}
    </DetailRow>
  );
}
