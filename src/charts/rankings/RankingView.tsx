import {useMemo, type ReactNode} from 'react';
import {View} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useTranslation} from '@/i18n/useTranslation';
import type {HomeChartViewProps} from '@/modules/HomeChartModule';
import {TLButton} from '@/ui/buttons/TLButton';
import {DefaultListSkeleton} from '@/ui/skeletons/DefaultListSkeleton';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {ChartFrame} from '../ChartFrame';
import {TLChartNoData} from '../TLChartNoData';
import {useHomeStatementData} from '../useHomeStatementData';
import type {RankRow} from './RankingList';
import type {RankingModule} from './RankingModule';
import {RANK_LIST_ITEM_HEIGHT, TLRankListItem} from './TLRankListItem';

const PLACES = 3;

type RankingViewProps = HomeChartViewProps<RankingModule> & {header?: ReactNode; footnote?: ReactNode};

/** The first places of a ranking, and the way to all of them. */
export function RankingView({header, footnote, ...chart}: RankingViewProps) {
  const {module, params} = chart;
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const navigation = useAppNavigation();
  const openScreen = useOpenScreen();
  const {data, error, isFetching} = useHomeStatementData<RankRow[] | null>(chart);
  const list = useMemo(() => module.getDocumentList(), [module]);
  const {clickHandler} = list;
  const rows = list.listDataToDocuments(data ?? []).slice(0, PLACES);

  const openAll = () =>
    openScreen('DocumentList', {documentList: module.getDocumentList(), initialParams: params});
  const openRow = (target: (typeof rows)[number]) => {
    if (!navigation.isFocused()) return; // the second tap of two: the screen is open
    clickHandler?.handleClick({target, listRequestParams: {...params, originType: 'HOME'}, navigation});
  };
  const isLoaded = data !== undefined && !isFetching;
  return (
    <ChartFrame chart={chart} header={header} error={error}>
      <View style={{minHeight: PLACES * RANK_LIST_ITEM_HEIGHT}}>
        {isFetching && <DefaultListSkeleton numberOfRows={PLACES} itemHeight={RANK_LIST_ITEM_HEIGHT} />}
        {isLoaded && rows.length === 0 && <TLChartNoData />}
        {!isFetching &&
          rows.map((row) => (
            <TLRankListItem
              key={row.documentKey}
              rank={row.rankNumber}
              title={row.place.title}
              desc={row.place.value ? row.valueText : undefined}
              onPress={clickHandler && (() => openRow(row))}
            />
          ))}
      </View>
      {footnote}
      <View style={{height: RANK_LIST_ITEM_HEIGHT}}>
        {isLoaded && (
          <TLButton
            title={t('charts.view_all')}
            containerStyle={{flex: 1, backgroundColor: 'transparent'}}
            titleStyle={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}
            onPress={openAll}
          />
        )}
      </View>
    </ChartFrame>
  );
}
