import {View} from 'react-native';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {moduleName} from '@/modules/moduleGroups';
import {useFigureHandler} from '@/modules/useFigureHandler';
import {DEFAULT_OPTION_ITEM_HEIGHT, TLOptionItem, TLOptionItemRightIcon} from '@/ui/rows/TLOptionItem';
import {ChartFrame} from '../ChartFrame';
import {TLChartNoData} from '../TLChartNoData';
import {TLSectionHeaderTimeInterval} from '../TLSectionHeaderTimeInterval';
import {useHomeStatementData} from '../useHomeStatementData';
import {DELIVERY_DAYS} from './DeliveryDayFilterForm';

type DeliveryArea = {
  id?: number;
  deliverAreaName?: string;
  deliverDateExt?: string;
  deliverBillCount?: number;
};

/** One row for each area. It opens the area's deliveries. */
export function SongHuoRenWuView(chart: HomeChartViewProps) {
  const {module, params, onChangeParams} = chart;
  const {t} = useTranslation('components');
  const openFigure = useFigureHandler();
  const {data, error, isFetching} = useHomeStatementData<DeliveryArea[] | null>(chart);
  const title = moduleName(module.code);

  const open = ({id, deliverAreaName, deliverDateExt}: DeliveryArea) =>
    openFigure('SongHuoListSHRW', {
      roleCode: module.roleCode,
      title,
      initialParams: {
        ...params,
        eventType: 'DELI_AREA_TASK',
        deliverAreaId: id || 0,
        deliverAreaName: deliverAreaName || t('charts.song_huo_ren_wu.unassigned'),
        deliverDateExt: deliverDateExt || undefined,
        deliverDateExtName: DocumentContentUtils.getDeliverDateExtName(deliverDateExt),
      },
    });
  return (
    <ChartFrame
      chart={chart}
      error={error}
      header={
        <TLSectionHeaderTimeInterval
          title={title}
          dateFlags={DELIVERY_DAYS}
          canPickDays={false}
          isLimited={false}
          params={params}
          onParamsChange={(day) => onChangeParams({...params, ...day})}
        />
      }
    >
      <View style={{minHeight: 3 * DEFAULT_OPTION_ITEM_HEIGHT}}>
        {data !== undefined && !data?.length && !isFetching && <TLChartNoData />}
        {data?.map((area, index) => (
          <TLOptionItem
            key={index}
            title={StringUtils.join(
              ' ',
              area.deliverAreaName || t('charts.song_huo_ren_wu.unassigned_area'),
              DocumentContentUtils.getDeliverDateExtName(area.deliverDateExt),
            )}
            desc={`${area.deliverBillCount || 0}`}
            rightIcon={TLOptionItemRightIcon}
            extraData={params}
            onPress={() => open(area)}
          />
        ))}
      </View>
    </ChartFrame>
  );
}
