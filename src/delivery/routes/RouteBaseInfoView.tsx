import {Text, View} from 'react-native';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {getLinesOf} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {RoutePreferenceOptions, type DeliveryRouteData} from './DeliveryRouteData';

const text = textsBelow('components:route_base_info');

/** Where a route begins, how it was planned, and how long it is. */
export function RouteBaseInfoView({data}: {data: DeliveryRouteData}) {
  const {colors, fontSizes} = useAppTheme();
  const {totalDeliveryPointCount, totalDeliverBillCount, totalDistance, totalDuration} = data;
  const preference = RoutePreferenceOptions().find(({tactics}) => tactics === data.tactics);
  const isPlanned = data.sequType === 'AUTO' || (totalDistance && totalDuration);
  const totals = StringUtils.join(
    '，',
    totalDeliveryPointCount && text('delivery_points', {count: totalDeliveryPointCount}),
    totalDeliverBillCount && text('delivery_bills', {count: totalDeliverBillCount}),
    totalDistance,
    totalDuration,
  );
  // Side by side where both fit.
  const line = {
    flexGrow: 1,
    maxWidth: '100%',
    fontSize: fontSizes.md,
    color: colors.SecondaryLabelColor,
  } as const;
  return (
    <View style={{gap: DEFAULT_SPACE}}>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', columnGap: DEFAULT_MARGIN}}>
        <Text numberOfLines={getLinesOf(1)} style={line}>
          {text('start_point', {address: data.startAddress ?? ''})}
        </Text>
        {isPlanned && (
          <Text numberOfLines={getLinesOf(1)} style={line}>
            {text('route_preference', {preference: preference?.label ?? text('empty_preference')})}
          </Text>
        )}
      </View>
      {totals ? (
        <Text style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
          {text('total_prefix')}
          {totals}
        </Text>
      ) : null}
    </View>
  );
}
