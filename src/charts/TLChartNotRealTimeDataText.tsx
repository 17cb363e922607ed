import {Text} from 'react-native';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {t} from '@/i18n/translate';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** Servers with much data count some figures at night only. */
export const getNotRealTimeDataMessage = () =>
  LoginDataServiceUtils.getDataRealTimeEnabled()
    ? undefined
    : t('business:data_statistics.not_real_time_notice');

/** Says below a chart how old its figures may be. */
export function TLChartNotRealTimeDataText() {
  const {colors, fontSizes} = useAppTheme();
  const message = getNotRealTimeDataMessage();
  return message ? (
    <Text
      style={{
        marginHorizontal: DEFAULT_MARGIN,
        paddingBottom: DEFAULT_MARGIN / 2,
        textAlign: 'right',
        fontSize: fontSizes.xs,
        color: colors.SecondaryLabelColor,
      }}
    >
      {message}
    </Text>
  ) : null;
}
