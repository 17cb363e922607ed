import {DateUtils, type DateValue} from '@/core/dates/DateUtils';
import type {TallySet} from '@/core/state/LoginData';
import {bankNameWithAccountName, joiner, nameWithDepartment, type Part} from '@/core/util/joinedTexts';
import {NumberUtils} from '@/core/util/NumberUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import {documentBadges} from './badges';
import {codeNames} from './codeNames';
import {DEFAULT_DELIVER_TIME_VALUES} from './segmentedValueLists';
import {statusText} from './statusText';

type Text = string | null;
type SetupNeeds = {needCar?: Text; needHigh?: Text; needWeld?: Text; needStee?: Text};

const withParentheses = joiner('(', ')');

/** How all screens show what documents hold. What there is nothing to say about gives undefined. */
export const DocumentContentUtils = {
  ...documentBadges,
  ...codeNames,

  /** The time of day at which a delivery is due. */
  getDeliverDateExtName(code?: Text) {
    return code ? DEFAULT_DELIVER_TIME_VALUES().find(({value}) => value === code)?.label : undefined;
  },

  nameWithPhone: joiner(' '),
  nameWithDate: joiner(' '),
  nameWithPosition: withParentheses,
  nameWithDepartment,
  bankNameWithAccountName,
  processWithWorkCenter: joiner(' / '),

  nameWithLinkman(name?: Part, linkman?: Part) {
    return withParentheses(name, linkman) ?? statusText('unknown_customer');
  },

  nameWithId(name?: Part, id?: Part) {
    return id && !name ? `id:${id}` : withParentheses(name, id);
  },

  projectDetailInfo(
    count?: unknown,
    cost?: unknown,
    showCost = true,
    name = statusText('project.project_name'),
  ) {
    const amount = showCost ? StringUtils.amountToString(cost) : undefined;
    if (typeof count !== 'number') {
      return amount && t('business:document_status.project.total_amount', {amount});
    }
    return amount
      ? t('business:document_status.project.total_count_and_amount', {count, name, amount})
      : t('business:document_status.project.total_count', {count, name});
  },

  /** What an installation needs besides people. */
  getSetupNeedsInfo({needCar, needHigh, needWeld, needStee}: SetupNeeds) {
    const needs = [
      needCar === 'Y' && statusText('setup_needs.need_car'),
      needHigh === 'Y' && statusText('setup_needs.high_altitude'),
      needWeld === 'Y' && statusText('setup_needs.welding'),
      needStee === 'Y' && statusText('setup_needs.stainless_steel'),
    ];
    return StringUtils.join(',', ...needs) || undefined;
  },

  getSpecifiction(length?: Part, width?: Part, unit?: Text, count?: Part) {
    if (!length || !width || !unit) return undefined;
    return StringUtils.join('x', `${length}${unit}`, `${width}${unit}`, count);
  },

  /** For texts with an {{amount}} of money: `t('components:document_list.debt_amount', amountOf(order.debtCost))`. */
  amountOf: (amount?: number | null) => ({amount: StringUtils.amountToString(amount || 0) ?? ''}),

  /** 0 is an amount. */
  amountWithUnit(amount?: Part, unit?: Text) {
    const text = `${amount ?? ''}`;
    return text ? `${text}${unit ?? ''}` : undefined;
  },

  startDateToEndDate(start?: DateValue | null, end?: DateValue | null, format?: string) {
    if (!start || !end) return undefined;
    const dates = format ? [start, end].map((date) => DateUtils.dateToString(date, format)) : [start, end];
    return dates.join(' ~ ');
  },

  /** Without a whole there is no share of it. */
  getPercentage(part?: unknown, whole?: unknown, fractionDigits = 0) {
    const ratio = typeof part === 'number' && typeof whole === 'number' ? part / whole : NaN;
    return (Number.isFinite(ratio) && NumberUtils.toPercentageString(ratio, fractionDigits)) || '--';
  },

  getTallySetsInfo(tallySets?: TallySet[] | null) {
    return (tallySets ?? []).map(({name}) => name).join(',');
  },
};
