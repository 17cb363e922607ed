import {View} from 'react-native';
import {getDateFlagTranslation, type DateFlag} from '@/core/dates/dateFlags';
import {DateUtils} from '@/core/dates/DateUtils';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {textsBelow} from '@/i18n/textsBelow';
import {FittingText} from '@/ui/FittingText';
import {readableColor} from '@/ui/theme/readableColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DeliveryRouteTaskParams} from './DeliveryRouteData';

const text = textsBelow('components:delivery_route_list_header');
const namedDays: readonly DateFlag[] = ['today', 'yesterday', 'tomorrow'];

/** Which deliveries these are: of what area, what day and what time of day. */
export function DeliveryRouteListHeader({params}: {params: DeliveryRouteTaskParams}) {
  const theme = useAppTheme();
  const {colors, fontSizes} = theme;
  const {deliverAreaName, startDate, deliverDateExtName} = params;
  const flag = DateUtils.getDateFlag(namedDays, startDate, startDate);
  const columns = {
    [text('delivery_area')]: deliverAreaName,
    [text('delivery_date')]: flag ? getDateFlagTranslation(flag) : startDate,
    [text('delivery_time')]: deliverDateExtName,
  };
  return (
    <View
      style={{
        flexDirection: 'row',
        margin: DEFAULT_MARGIN,
        marginBottom: 0,
        padding: DEFAULT_MARGIN,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      {Object.entries(columns).map(([label, value]) => (
        <View key={label} style={{flex: 1, alignItems: 'center', gap: DEFAULT_SPACE}}>
          <FittingText
            style={{fontSize: fontSizes.md, fontWeight: 'bold', color: readableColor('primary', theme)}}
          >
            {value}
          </FittingText>
          <FittingText style={{fontSize: fontSizes.xs, color: colors.SecondaryLabelColor}}>
            {label}
          </FittingText>
        </View>
      ))}
    </View>
  );
}
