import {DateUtils} from '../dates/DateUtils';
import type {DateFlag, TimeInterval} from '../dates/dateFlags';
import {dayjs} from '../dates/dayjs';
import {createHTTPTask} from '../net/createHTTPTask';
import {mergeParams} from '../net/mergeParams';
import {ServerEndpoints} from '../net/ServerEndpoints';
import type {PickerValue} from '../util/PickerValue';
import type {CodeRuleKey} from './CodeRuleKey';
import type {TallySet} from './LoginData';
import {LoginDataServiceUtils} from './LoginDataServiceUtils';
import {OperationService} from './OperationService';
import {getAddresses, getBankAccounts, getLadiTypes, getRows} from './referenceLists';
import {tallySetParams} from './tallySetParams';
import {TLLoginDataService} from './TLLoginDataService';
import {TLMyDepartmentService} from './TLMyDepartmentService';
import {getEnabledTLSetting, getTLSettings, type TLSettingEventType} from './TLSettings';
import {TLTallySetService} from './TLTallySetService';

/** What a list can ask for from the start, by tag. */
const listDefaults = {
  tallyset: () => RequestParamsUtils.getCurrentQueryTallySetParams(),
  /** For lists that cover one tally set at a time. */
  tallyset_single: () => {
    const first = TLTallySetService.activeTallySet[0] ?? TLTallySetService.allTallySet[0];
    return {tallySetIds: first?.id, tallySet: first?.name};
  },
  notExamined: () => ({examined: 'N'}),
  examined: () => ({examined: 'Y'}),
  myDepartment: () => RequestParamsUtils.getMyDepartmentParams(),
};

/** What the user's login, choices and settings put into requests and new forms. Field names are the server's. */
export class RequestParamsUtils {
  static getAllQueryTallySet = () => TLTallySetService.allTallySet;
  static getCurrentQueryTallySet = () => TLTallySetService.activeTallySet;
  static getAllQueryTallySetParams = () => tallySetParams(TLTallySetService.allTallySet);
  static getCurrentQueryTallySetParams = () => tallySetParams(TLTallySetService.activeTallySet);

  static getWorkCenterParams() {
    const workCenters = TLLoginDataService.loginData?.permission.workCenters;
    return {wcIds: workCenters?.map(({id}) => id).join(',')};
  }

  static getStafferParams() {
    const {stafferId, stafferName} = TLLoginDataService.loginData ?? {};
    return {stafferId, stafferName};
  }

  static getDefaultManagerParams() {
    const {stafferId, stafferName} = RequestParamsUtils.getStafferParams();
    return {managerId: stafferId, managerName: stafferName};
  }

  static getDefaultDepartmentParams() {
    const {departmentId, departmentName} = TLLoginDataService.loginData ?? {};
    return {departmentId: departmentId || 0, departmentName: departmentName || ''};
  }

  /** The department that the user looks at, which need not be their own. */
  static getMyDepartmentParams() {
    const chosen = TLMyDepartmentService.department;
    return chosen
      ? {departmentId: chosen.value, departmentName: chosen.label}
      : RequestParamsUtils.getDefaultDepartmentParams();
  }

  static getPCAddressParams() {
    const {host, port} = LoginDataServiceUtils.getServerInfo() ?? {};
    return {loginType: 'OLD_COMMON', host: host && port ? `${host}:${port}` : undefined};
  }

  /** Which kinds of documents the user may examine. */
  static getExaminePrivilegeCodeParams() {
    const codes = LoginDataServiceUtils.getAllEnableOperations().flatMap(({code}) => code ?? []);
    return {privilegeCode: codes.filter((code) => code.includes('EXAM') && !code.includes('_UN_')).join(',')};
  }

  /** Of two tags that set the same field the later one counts. */
  static getDocumentListDefaultParams(...tags: (keyof typeof listDefaults)[]) {
    return mergeParams(...tags.map((tag) => listDefaults[tag]()));
  }

  /**
   * A date range by name, cut to the last days where the user may look back only so far or the list limits it.
   * What lies further back altogether becomes those last days too. A range without an end keeps none.
   */
  static getDocumentListTimeIntervalParams(
    flag: DateFlag,
    startKey = 'startDate',
    endKey = 'endDate',
    useEarliest = true,
    maximumDays?: number,
  ): Record<string, string | undefined> {
    const {startDate, endDate} = DateUtils.dateFlagToTimeInterval(flag);
    const days = Math.min(
      (useEarliest && OperationService.earlDataDays) || Infinity,
      maximumDays || Infinity,
    );
    const now = dayjs();
    if (!startDate || now.diff(startDate, 'day') <= days) return {[startKey]: startDate, [endKey]: endDate};
    return {
      [startKey]: DateUtils.dateToString(now.subtract(days, 'day').toDate()),
      [endKey]: endDate && DateUtils.dateToString(now.toDate()),
    };
  }

  /** Marks the two ranges that the server may answer from sums which it keeps ready: those are not real-time. */
  static getDataParam({startDate, endDate}: TimeInterval = {}) {
    const year = DateUtils.getDateFlag(['this_year', 'last_year'], startDate, endDate);
    return {dataParam: year?.toUpperCase()};
  }

  /** How documents of a kind get their numbers; "MANUAL" means that the user types them. */
  static getCodeRule(key: CodeRuleKey) {
    return createHTTPTask<string>(`${ServerEndpoints.codeRule}/${key}`, undefined, 'get').promise;
  }

  /** All that the company has, also those that the user may not query. */
  static getAllValidQueryTallySet() {
    return getRows<TallySet>(ServerEndpoints.tallySetListAll);
  }

  /** The server's row of the tally set in which new documents are billed. */
  static async getBillTally() {
    return (await getChosenSetting('BILL_TALLY_SET')).extra;
  }

  static async getBillTallyParams() {
    const {id, name} = idAndName(await getChosenSetting('BILL_TALLY_SET'));
    return {tallySetId: id, tallySetName: name};
  }

  static async getDefaultScanCodeStorehouseParams() {
    const {id, name} = idAndName(await getChosenSetting('SCAN_CODE_WAREHOUSE'));
    return {storehouseId: id, storehouseName: name};
  }

  /**
   * The account that money comes into or goes from: the one given, else the user's choice. An account that the
   * tally set doesn't have gives way to the first that it has.
   */
  static async getDefaultCollectionPaymentParams(tallySetId?: number, accountId?: number) {
    const [wanted, accounts] = await Promise.all([
      accountId ? {value: accountId} : getChosenSetting('COLLECTION_PAYMENT_ACCOUNT'),
      tallySetId || accountId ? getBankAccounts(tallySetId) : [],
    ]);
    const listed = accounts.find(({value}) => value === wanted.value);
    // Of an account that was given only the id is known: its name comes from the list.
    const {id, name} = idAndName(listed || !tallySetId ? {...listed, ...wanted} : accounts[0]);
    return {accountId: id, accountName: name};
  }

  static async getDefaultNoteType() {
    const [first] = await getRows<{id: number; typeName: string}>(ServerEndpoints.queryNoteTypes);
    return {ntId: first?.id, ntName: first?.typeName};
  }

  static async getDefaultOutTypeParams() {
    const types = await getRows<{id: number; typeName: string; defa?: string}>(ServerEndpoints.queryOutType);
    const type = types.find(({defa}) => defa === 'Y');
    return {outTypeId: type?.id, outTypeName: type?.typeName};
  }

  static async getDefaultLadiType() {
    const type = (await getLadiTypes()).find(({extra}) => extra?.isDefault === 'Y')?.extra;
    return {ladiType: type?.code, ladiTypeName: type?.name};
  }

  static async getDefaultAddress(customerId: number) {
    return (await getAddresses(customerId)).find(({extra}) => extra?.isDefault === 'Y')?.extra;
  }
}

/** The user's default; who has chosen none gets the first option. A choice that was cleared has the value 0. */
async function getChosenSetting(eventType: TLSettingEventType) {
  const enabled = await getEnabledTLSetting(eventType);
  if (enabled.value) return enabled;
  const [first] = await getTLSettings(eventType);
  return first ?? enabled;
}

const idAndName = ({value, label}: PickerValue = {}) =>
  typeof value === 'number' ? {id: value, name: label} : {id: undefined, name: undefined};
