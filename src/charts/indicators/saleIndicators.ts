import {DateUtils} from '@/core/dates/DateUtils';
import type {Params} from '@/core/net/SimpleHTTPService';
import {NumberUtils} from '@/core/util/NumberUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import type {FigureDetails} from '@/modules/figureDetails';
import type {ColorScheme} from '@/ui/theme/themeColors';
import {DEFAULT_HOME_CHART_DATE_FLAGS} from '../HomeChartDateFlags';

type Figure = number | null | undefined;

/** The server's figures of a period. Ratios are fractions: 1 is 100 %. */
export type SaleFigures = Partial<
  Record<
    | `${'orderCustomer' | 'deal' | 'addCustomer' | 'quotBill'}Count`
    | `last${'OrderCustomer' | 'Deal' | 'AddCustomer' | 'QuotBill'}CountRatio`
    | `${'debt' | 'sale' | 'repayment'}AmountSum`
    | `last${'Debt' | 'Sale' | 'Repayment'}AmountSumRatio`
    | 'quotDoneBillCountRatio'
    | 'lastQuotDoneBillCountRatio'
    | 'incomeAchievementRatio'
    | 'hisSameIncomeAchievementRatio'
    | 'incomeSameAddRatio'
    | 'incomeRingAddRatio',
    Figure
  >
>;

/** Against the period before. What neither rose nor fell has words alone. */
export type Comparison = {text: string; isRise?: boolean};

export type SaleIndicator = {
  title: string;
  value?: string;
  colorScheme?: ColorScheme;
  comparison?: Comparison;
  /** What a press opens, and what it asks for besides the chart's own parameters. */
  details?: FigureDetails;
  initialParams?: Params;
};

const percent = (ratio: Figure) => NumberUtils.toPercentageString(ratio, 2);
const amount = (sum: Figure) => StringUtils.shortAmount(sum, 0);
const customers = (count: Figure) =>
  typeof count === 'number' ? t('business:sales_indicators.unit.customer', {descValue: count}) : undefined;
const documents = (count: Figure) =>
  typeof count === 'number' ? t('business:sales_indicators.unit.deal', {descValue: count}) : undefined;

function compare(change: Figure): Comparison | undefined {
  if (typeof change !== 'number') return undefined;
  if (change === 0) return {text: t('business:sales_indicators.compare.equal')};
  return {text: percent(Math.abs(change)) ?? '', isRise: change > 0};
}

function compareRates(now: Figure, before: Figure) {
  if (typeof now !== 'number' || typeof before !== 'number' || now < 0 || before < 0) return undefined;
  if (before === 0) return {text: t('business:sales_indicators.compare.none')};
  return compare((now - before) / before);
}

const difference = (now: Figure, before: Figure) =>
  typeof now === 'number' && typeof before === 'number' ? now - before : undefined;

/** Growth is good news, and good news is red here. */
const growth = (title: string, ratio: Figure): SaleIndicator => ({
  title,
  value: percent(ratio),
  colorScheme: !ratio ? 'primary' : ratio > 0 ? 'danger' : 'success',
});

/** The nine indicators of a boss (老板), a head of sales or a salesperson, in their order. */
export function toSaleIndicators(
  figures: SaleFigures,
  {roleType, startDate, endDate}: Params,
): SaleIndicator[] {
  const indicators: SaleIndicator[] = [
    {
      title: t('business:sales_indicators.order_customer_count'),
      value: customers(figures.orderCustomerCount),
      comparison: compare(figures.lastOrderCustomerCountRatio),
      details: 'KeHuXiaoShouPaiHang',
      initialParams: {eventType: 'ORDER_CUSTOMER_COUNT'},
    },
    {
      title: t('business:sales_indicators.deal_count'),
      value: documents(figures.dealCount),
      comparison: compare(figures.lastDealCountRatio),
      details: 'YeWuList',
      initialParams: {eventType: 'DEAL_COUNT_DETAIL', examined: 'Y'},
    },
    {
      title: t('business:sales_indicators.new_customer_count'),
      value: customers(figures.addCustomerCount),
      comparison: compare(figures.lastAddCustomerCountRatio),
      details: 'CustomerListXSZB_XZKH',
    },
    roleType === 'LB'
      ? {
          title: t('business:sales_indicators.debt_amount'),
          value: amount(figures.debtAmountSum),
          comparison: compare(figures.lastDebtAmountSumRatio),
          details: 'YeWuList',
          initialParams: {eventType: 'DEBT_AMOUNT_DETAIL', examined: 'Y', collected: 'N'},
        }
      : {
          title: t('business:sales_indicators.quotation_count'),
          value: documents(figures.quotBillCount),
          comparison: compare(figures.lastQuotBillCountRatio),
          details: 'BaoJiaList',
          initialParams: {eventType: 'QUOT_BILL_COUNT_DETAIL', stat: 'QUOT', roleTypeName: undefined},
        },
    {
      title: t('business:sales_indicators.sales_amount'),
      value: amount(figures.saleAmountSum),
      comparison: compare(figures.lastSaleAmountSumRatio),
      details: 'KeHuXiaoShouPaiHang',
      initialParams: {eventType: 'ORDER_CUSTOMER_COUNT'},
    },
    {
      title: t('business:sales_indicators.repayment_amount'),
      value: amount(figures.repaymentAmountSum),
      comparison: compare(figures.lastRepaymentAmountSumRatio),
      details: 'KeHuHuiKuanPaiHang',
    },
    roleType === 'XSY'
      ? {
          title: t('business:sales_indicators.quotation_success_rate'),
          value: percent(figures.quotDoneBillCountRatio),
          comparison: compare(difference(figures.quotDoneBillCountRatio, figures.lastQuotDoneBillCountRatio)),
        }
      : {
          title: t('business:sales_indicators.sales_achievement_rate'),
          value: percent(figures.incomeAchievementRatio),
          comparison: compareRates(figures.incomeAchievementRatio, figures.hisSameIncomeAchievementRatio),
        },
    growth(t('business:sales_indicators.sales_yoy_growth'), figures.incomeSameAddRatio),
    growth(t('business:sales_indicators.sales_mom_growth'), figures.incomeRingAddRatio),
  ];
  // Days that the user picked have no period before them.
  const dates = [startDate, endDate].map((date) => (typeof date === 'string' ? date : undefined));
  const hasPrevious = DateUtils.getDateFlag(DEFAULT_HOME_CHART_DATE_FLAGS, dates[0], dates[1]);
  return hasPrevious ? indicators : indicators.map((each) => ({...each, comparison: undefined}));
}
