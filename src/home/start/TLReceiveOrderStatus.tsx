import {Text, View} from 'react-native';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {useHeldReceivingOrder} from '@/core/state/TLReceivingOrderService';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';

const DOT = 8;

/** Tells production workers whether tasks come to them. The button above it has asked the server. */
export function TLReceiveOrderStatus() {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const isReceivingOrder = useHeldReceivingOrder();
  if (!LoginDataServiceUtils.getHasFlowAuto()) return null;
  const status = isReceivingOrder ? 'receiving_orders' : 'stopped_receiving';
  return (
    <View style={{flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SPACE, marginTop: DEFAULT_SPACE}}>
      {/* A red text could not be read on the colour of the bar. */}
      <View
        style={{
          width: DOT,
          height: DOT,
          borderRadius: DOT / 2,
          backgroundColor: colorSchemeToColor(isReceivingOrder ? 'success' : 'danger', 300),
        }}
      />
      <Text style={{fontSize: fontSizes.sm, color: colors.NavigationBarTintColor}}>
        {t('receive_order_status.current_status') + t(`receive_order_status.${status}`)}
      </Text>
    </View>
  );
}
