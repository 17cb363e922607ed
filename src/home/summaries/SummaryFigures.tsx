import {useWindowDimensions, View} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {DEFAULT_MARGIN, DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {NumberUtils} from '@/core/util/NumberUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {useFigureHandler} from '@/modules/useFigureHandler';
import {useCommonFontSize, useCommonLook} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {FigurePair} from './roleSummaries';
import {SummaryView, type SummaryLook} from './SummaryView';
import {useHomeDepartmentAchievement, useHomeDepartmentOutputValue, type Sum} from './useHomeFigures';

type FiguresProps = {
  pair: FigurePair;
  roleCode: string;
  timestamp: string;
  departmentId?: number | string;
  isRounded?: boolean;
  /** Of this pair and the one beside it. */
  labelLook: SummaryLook['label'];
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

/** Two stand side by side. */
const useFigureWidth = () => getGridWidth(2, DEFAULT_MARGIN, useWindowDimensions().width);

/** One letter size for the labels of all figures of a role. */
export function useLabelLook(pairs: (FigurePair | undefined)[]) {
  const {fontSizes} = useAppTheme();
  const {fontScale} = useWindowDimensions();
  const arrow = fontSizes.xs * fontScale + DEFAULT_SPACE / 2;
  return useCommonLook(
    pairs.flatMap((pair) => (pair ? [pair.month, pair.today] : [])),
    {width: useFigureWidth() - arrow, fontSize: fontSizes.xs},
  );
}

type Period = 'this_month' | 'today';

type Shown = {
  query: {isLoading: boolean; isLoadingError: boolean};
  /** What the list behind the figures is called. */
  title: string;
  sums: Record<Period, Sum>;
};

function Figures({pair, roleCode, isRounded, labelLook, query, title, sums}: FiguresProps & Shown) {
  const {fontSizes} = useAppTheme();
  const openFigure = useFigureHandler();
  const {details, getParams = daysOf} = pair;
  const textOf = (answer: Sum) => {
    if (query.isLoadingError) return '--'; // a zero would be a lie
    const sum = answer ?? 0;
    return `${isRounded ? NumberUtils.truncateNumber(sum, 0) : sum}`;
  };
  const values = {this_month: textOf(sums.this_month), today: textOf(sums.today)};
  const valueSize = useCommonFontSize(Object.values(values), {
    width: useFigureWidth(),
    lines: 1,
    fontSize: fontSizes['2xl'],
  });
  const tile = (period: Period, label: string) => (
    <SummaryView
      label={label}
      value={values[period]}
      look={{label: labelLook, valueSize}}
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
