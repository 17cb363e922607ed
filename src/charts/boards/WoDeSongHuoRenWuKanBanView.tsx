import {View} from 'react-native';
import {TimeIntervalUtils} from '@/core/dates/TimeIntervalUtils';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {FigureDetails} from '@/modules/figureDetails';
import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {moduleName} from '@/modules/moduleGroups';
import {useFigureHandler} from '@/modules/useFigureHandler';
import {TLSectionHeaderDate} from '@/ui/headers/TLSectionHeaderDate';
import {ChartFrame} from '../ChartFrame';
import {TileGrid} from '../TileGrid';
import {TLChartNoData} from '../TLChartNoData';
import {useHomeStatementData} from '../useHomeStatementData';
import {DELIVERY_DAYS} from './DeliveryDayFilterForm';
import {TLChartSummaryItem, useLabelSize} from './TLChartSummaryItem';

type DeliveryArea = {
  /** 0 stands for deliveries without an area. */
  id?: number;
  areaName?: string;
  deliverDateExt?: string;
  deliverTaskCount?: number;
};

type OwnDeliveries = {tasks?: DeliveryArea[] | null; todaySignCount?: number; todayNotSignCount?: number};

/** One tile for each area, which opens its route, and two for what the customers have signed for and what not. */
export function WoDeSongHuoRenWuKanBanView(chart: HomeChartViewProps) {
  const {module, params, onChangeParams} = chart;
  const {t} = useTranslation('components');
  const openScreen = useOpenScreen();
  const openFigure = useFigureHandler();
  const {data, error, isFetching} = useHomeStatementData<OwnDeliveries | null>(chart);
  const {todaySignCount, todayNotSignCount} = data ?? {};
  const toText = (count?: number | null) => (error && !data ? '--' : `${count || 0}`); // after a failure a zero would be a lie
  const areas = (data?.tasks ?? []).map((area) => {
    const name = area.id ? (area.areaName ?? '') : t('delivery_task_dashboard.unspecified');
    const time = DocumentContentUtils.getDeliverDateExtName(area.deliverDateExt);
    return {area, name, label: StringUtils.join(' ', name, time)};
  });
  const day = DELIVERY_DAYS[TimeIntervalUtils.getSelectedDateFlagIndex(DELIVERY_DAYS, params)];

  const openRoute = ({id, deliverDateExt}: DeliveryArea, deliverAreaName: string) =>
    openScreen('DeliveryRoute', {
      initialParams: {
        startDate: String(params.startDate),
        endDate: String(params.endDate),
        deliverAreaId: id || 0,
        deliverAreaName,
        deliverDateExt,
        deliverDateExtName: DocumentContentUtils.getDeliverDateExtName(deliverDateExt) ?? '',
      },
    });
  const openSigned = (details: FigureDetails, title: string, days: Params) => () =>
    openFigure(details, {roleCode: module.roleCode, title, initialParams: days});

  const signed = day === 'today' || day === 'yesterday' ? day : undefined;
  const titles = signed && {
    signed: t(`delivery_task_dashboard.${signed}_signed`),
    unsigned: t(`delivery_task_dashboard.${signed}_unsigned`),
  };
  const labelSize = useLabelSize([...areas.map(({label}) => label), ...Object.values(titles ?? {})]);
  return (
    <ChartFrame
      chart={chart}
      error={error}
      header={
        <TLSectionHeaderDate
          title={moduleName(module.code)}
          dateFlags={DELIVERY_DAYS}
          params={params}
          onParamsChange={(days) => onChangeParams({...params, ...days})}
        />
      }
    >
      <TileGrid>
        {areas.map(({area, name, label}, index) => (
          <TLChartSummaryItem
            key={index}
            label={label}
            labelSize={labelSize}
            icon="list"
            colorScheme="warning"
            value={`${area.deliverTaskCount || 0}`}
            isLoading={isFetching}
            onPress={() => openRoute(area, name)}
          />
        ))}
        {signed && titles && (
          <TLChartSummaryItem
            label={titles.signed}
            labelSize={labelSize}
            icon="check"
            colorScheme="success"
            value={toText(todaySignCount)}
            isLoading={isFetching}
            onPress={openSigned(
              'SongHuoListWDSHRWQS',
              titles.signed,
              RequestParamsUtils.getDocumentListTimeIntervalParams(signed, 'signStartDate', 'signEndDate'),
            )}
          />
        )}
        {signed && titles && (
          <TLChartSummaryItem
            label={titles.unsigned}
            labelSize={labelSize}
            icon="coffee"
            colorScheme="muted"
            value={toText(todayNotSignCount)}
            isLoading={isFetching}
            onPress={openSigned(
              'SongHuoListWDSHRWWQS',
              titles.unsigned,
              RequestParamsUtils.getDocumentListTimeIntervalParams(signed),
            )}
          />
        )}
      </TileGrid>
      {!signed && areas.length === 0 && <View style={{height: 72}}>{!isFetching && <TLChartNoData />}</View>}
    </ChartFrame>
  );
}
