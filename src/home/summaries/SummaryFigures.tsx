import {View} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {NumberUtils} from '@/core/util/NumberUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {useFigureHandler} from '@/modules/useFigureHandler';
import type {FigurePair} from './roleSummaries';
import {SummaryView} from './SummaryView';
import {useHomeDepartmentAchievement, useHomeDepartmentOutputValue, type Sum} from './useHomeFigures';

type FiguresProps = {
  pair: FigurePair;
  roleCode: string;
  timestamp: string;
  departmentId?: number | string;
  isRounded?: boolean;
};

export function OutputFigures(props: FiguresProps) {
  const {t} = useTranslation('components');
  const query = useHomeDepartmentOutputValue(props.roleCode, props.timestamp, props.departmentId);
  const {monthOutputValueSum, todayOutputValueSum} = query.data ?? {};
  return (
    <Figures
      {...props}
      query={query}
      title={t('chan_zhi_dan_item.detail_title')}
      sums={{this_month: monthOutputValueSum, today: todayOutputValueSum}}
    />
  );
}

export function AchievementFigures(props: FiguresProps) {
  const {t} = useTranslation('components');
  const query = useHomeDepartmentAchievement(props.roleCode, props.timestamp);
  const {monthAchievementCostSum, todayAchievementCostSum} = query.data ?? {};
  return (
    <Figures
      {...props}
      query={query}
      title={t('role_summary_xsy.personal_achievement.title')}
      sums={{this_month: monthAchievementCostSum, today: todayAchievementCostSum}}
    />
  );
}

type Period = 'this_month' | 'today';

type Shown = {
  query: {isLoading: boolean; isLoadingError: boolean};
  /** What the list behind the figures is called. */
  title: string;
  sums: Record<Period, Sum>;
};

function Figures({pair, roleCode, isRounded, query, title, sums}: FiguresProps & Shown) {
  const openFigure = useFigureHandler();
  const {details, getParams = daysOf} = pair;
  const textOf = (answer: Sum) => {
    if (query.isLoadingError) return '--'; // a zero would be a lie
    const sum = answer ?? 0;
    return `${isRounded ? NumberUtils.truncateNumber(sum, 0) : sum}`;
  };
  const tile = (period: Period, label: string) => (
    <SummaryView
      label={label}
      value={textOf(sums[period])}
      isLoading={query.isLoading}
      onPress={() => openFigure(details, {roleCode, title, initialParams: getParams(period)})}
    />
  );
  return (
    <View style={{flexDirection: 'row', gap: DEFAULT_MARGIN}}>
      {tile('this_month', pair.month)}
      {tile('today', pair.today)}
    </View>
  );
}

const daysOf = (period: Period) => DateUtils.dateFlagToTimeInterval(period);
