import {t} from '@/i18n/translate';
import {DateUtils, type DateValue} from '../dates/DateUtils';
import {dayjs} from '../dates/dayjs';
import type {TallySet} from '../state/LoginData';
import {OperationService} from '../state/OperationService';
import {NumberUtils} from '../util/NumberUtils';
import {StringUtils} from '../util/StringUtils';
import {type Badge, badges} from './badges';
import {codeNames} from './codeNames';
import {type Part, withBlank, withParentheses, withSlash} from './joiners';
import {modulesToModuleGroups, modulesToTrees} from './moduleGroups';
import {readPeopleWithShares, type SetupPerson, writePeopleWithShares} from './peopleWithShares';
import {labelWithUnit, outputValueTypeName, registerFigures} from './registerFigures';
import {DEFAULT_DELIVER_TIME_VALUES} from './segmentedValueLists';
import {statusText} from './statusText';
import {summaryToItems} from './summaryItems';

type Text = string | null;
type SetupNeeds = {needCar?: Text; needHigh?: Text; needWeld?: Text; needStee?: Text};

/** How all screens show what documents hold. What there is nothing to say about gives undefined. */
export class DocumentContentUtils {
  static createExaminedBadge = badges.examined;
  static createBusinessBillCompletionBadge = badges.completed;
  static createSetupCompletionBadge = badges.setupCompleted;
  static createBusinessBillDeliverBadge = badges.delivered;
  static createOutedBadge = badges.outed;
  static createBaoJiaStatusBadge = badges.quotation;
  static createSignedBadge = badges.signed;
  static createDeliverPickBadge = badges.picked;
  static createUrgeBadge = badges.urgent;
  static createYeWuDanStopBadge = badges.stopped;
  static createYeWuDanTypeBadge = badges.orderType;
  /** The same types where orders are produced: there they are no warning. */
  static billTypeToBadge = badges.productionOrderType;

  /** Only an examined purchase ("BUY") or purchase return ("BACK") goes to the warehouse. */
  static createCaiGouTuiHuoStockedBadge(billType?: Text, examined?: Text, stocked?: Text): Badge {
    if (examined === 'Y' && billType === 'BUY') return badges.purchaseStocked(stocked);
    if (examined === 'Y' && billType === 'BACK') return badges.purchaseReturnStocked(stocked);
    return {};
  }

  static getPriceTypeName = (code?: Text) => codeNames.priceType(code) ?? statusText('price_type.unknown');
  static getLadiTypeName = codeNames.ladiType;
  static getAdjustTypeName = codeNames.adjustType;
  static getRelTypeName = codeNames.relType;
  static getDesignTypeName = codeNames.designType;
  static getPayTypeName = codeNames.payType;
  static getKaiPiaoBillTypeName = codeNames.invoiceType;
  static getOutputValueTypeName = outputValueTypeName;
  static getAmouMark = labelWithUnit;

  /** The time of day at which a delivery is due. */
  static getDeliverDateExtName(code?: Text) {
    return code ? DEFAULT_DELIVER_TIME_VALUES().find(({value}) => value === code)?.label : undefined;
  }

  static nameWithPhone = withBlank;
  static nameWithDate = withBlank;
  static dateWithName = withBlank;
  static nameWithPosition = withParentheses;
  static bankNameWithAccountName = withParentheses;
  static processWithWorkCenter = withSlash;

  static nameWithLinkman(name?: Part, linkman?: Part) {
    return withParentheses(name, linkman) ?? statusText('unknown_customer');
  }

  static nameWithId(name?: Part, id?: Part) {
    return id && !name ? `id:${id}` : withParentheses(name, id);
  }

  static nameWithDepartment(name?: Part, department?: Part) {
    return withParentheses(department && !name ? statusText('anonymous') : name, department);
  }

  static nameWithCreateDate(name?: Part, date?: Part) {
    return name && date ? t('business:document_status.created_at', {name, date}) : withBlank(name, date);
  }

  static nameWithUploadDate(name?: Part, date?: Part) {
    return name && date ? t('business:document_status.uploaded_at', {name, date}) : withBlank(name, date);
  }

  static examinedInfo(examined?: Text, name?: Part, time?: Part) {
    if (examined === 'N') return statusText('examined.unexamined');
    if (examined !== 'Y') return undefined;
    return name && time
      ? t('business:document_status.examined.examined_by_at', {name, time})
      : statusText('examined.examined');
  }

  static projectDetailInfo(
    count?: unknown,
    cost?: unknown,
    showCost = true,
    name = statusText('project.project_name'),
  ) {
    const amount = showCost ? StringUtils.amountToString(cost) : undefined;
    if (typeof count !== 'number')
      return amount && t('business:document_status.project.total_amount', {amount});
    return amount
      ? t('business:document_status.project.total_count_and_amount', {count, name, amount})
      : t('business:document_status.project.total_count', {count, name});
  }

  /** What an installation needs besides people. */
  static getSetupNeedsInfo({needCar, needHigh, needWeld, needStee}: SetupNeeds) {
    const needs = [
      needCar === 'Y' && statusText('setup_needs.need_car'),
      needHigh === 'Y' && statusText('setup_needs.high_altitude'),
      needWeld === 'Y' && statusText('setup_needs.welding'),
      needStee === 'Y' && statusText('setup_needs.stainless_steel'),
    ];
    return StringUtils.join(',', ...needs) || undefined;
  }

  static getSpecifiction(length?: Part, width?: Part, unit?: Text, count?: Part) {
    if (!length || !width || !unit) return undefined;
    return StringUtils.join('x', `${length}${unit}`, `${width}${unit}`, count);
  }

  /** 0 is an amount. */
  static amountWithUnit(amount?: Part, unit?: Text) {
    const text = `${amount ?? ''}`;
    return text ? `${text}${unit ?? ''}` : undefined;
  }

  static startDateToEndDate(start?: DateValue | null, end?: DateValue | null, format?: string) {
    if (!start || !end) return undefined;
    const dates = format ? [start, end].map((date) => DateUtils.dateToString(date, format)) : [start, end];
    return dates.join(' ~ ');
  }

  /** Without a whole there is no share of it. */
  static getPercentage(part?: unknown, whole?: unknown, fractionDigits = 0) {
    const ratio = typeof part === 'number' && typeof whole === 'number' ? part / whole : NaN;
    return (Number.isFinite(ratio) && NumberUtils.toPercentageString(ratio, fractionDigits)) || '--';
  }

  static getTallySetsInfo(tallySets?: TallySet[] | null) {
    return (tallySets ?? []).map(({name}) => name).join(',');
  }

  static isPhoto(fileName?: Text) {
    return /\.(jpe?g|png|gif|heic)$/i.test(fileName ?? '');
  }

  static defaultListSummaryDataToSummaryItems = summaryToItems;
  static parseRegisterInfo = registerFigures;
  static modulesToTrees = modulesToTrees;
  static modulesToModuleGroups = modulesToModuleGroups;

  /** The first day that the user may query, where there is a limit. */
  static minimumDateOfQueryData() {
    const days = OperationService.earlDataDays ?? 0;
    return days > 0 ? dayjs().startOf('day').subtract(days, 'day').toDate() : undefined;
  }

  static defaultMinimumDateOfQueryData = () => new Date(2002, 0, 1);
  static defaultMaximumDateOfQueryData = () => dayjs().add(1, 'year').endOf('year').toDate();

  static getSetupPersons = readPeopleWithShares;

  static getSetupPersonParams(people?: SetupPerson[] | null) {
    const {idText, nameText} = writePeopleWithShares(people);
    return {setupIdStr: idText, setupNameStr: nameText};
  }
}
