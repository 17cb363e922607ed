import {createHTTPTask} from '../net/createHTTPTask';
import {ServerEndpoints} from '../net/ServerEndpoints';
import type {HTTPMethod, Params} from '../net/SimpleHTTPService';
import type {Page} from '../query/usePages';
import {bankNameWithAccountName} from '../util/joinedTexts';
import type {PickerValue} from '../util/PickerValue';
import {tallySetParams} from './tallySetParams';
import {TLTallySetService} from './TLTallySetService';

/** Short lists that forms offer and that defaults are taken from. Each comes whole in one answer. */

/** A place of a customer. "Y" marks the one that deliveries go to unless told otherwise. */
export type AddressRow = {
  address?: string;
  lng?: number;
  lat?: number;
  deliAreaId?: number;
  deliAreaName?: string;
  isDefault?: string;
};
/** How goods reach the customer: delivered, fetched, installed and so on. */
export type LadiTypeRow = {code: string; name: string; isDefault?: string};
/** A department; one at the top has no parent. */
export type DepartmentRecord = {id: number; parentId?: number | null; departmentName: string};
/** A staff member as the staff list gives it; further fields travel along. */
export type StafferRecord = {id: number; stafferName: string; departmentName?: string};
type BankAccountRow = {id: number; bankName?: string; accountName?: string};

/** The rows of a list; a server that has none may send nothing. */
export async function getRows<Row>(path: string, params?: Params) {
  return (await createHTTPTask<Row[] | null>(path, params, 'get').promise) ?? [];
}

/** The same for longer lists, which come in pages. Some servers send the short ones among them whole. */
export async function getPage<Row>(path: string, params?: Params, method?: HTTPMethod): Promise<Page<Row>> {
  type Answer = Row[] | {rows?: Row[] | null; hasNextPage?: boolean} | null;
  const answer = await createHTTPTask<Answer>(path, params, method).promise;
  if (Array.isArray(answer)) return {data: answer, hasNextPage: false};
  return {data: answer?.rows ?? [], hasNextPage: answer?.hasNextPage === true};
}

export async function getAddresses(customerId: number): Promise<PickerValue<AddressRow>[]> {
  const rows = await getRows<AddressRow>(`${ServerEndpoints.addressList}/${customerId}`);
  return rows.map((row) => ({label: row.address ?? '', value: row.address, extra: row}));
}

export async function getLadiTypes(): Promise<PickerValue<LadiTypeRow>[]> {
  const rows = await getRows<LadiTypeRow>(ServerEndpoints.pickGoodsModeListAll);
  return rows.map((row) => ({label: row.name, value: row.code, extra: row}));
}

/** The accounts of one tally set, or of all that the user has. */
export async function getBankAccounts(tallySetId?: number, eventType?: string): Promise<PickerValue[]> {
  const {tallySetIds} = tallySetId
    ? {tallySetIds: `${tallySetId}`}
    : tallySetParams(TLTallySetService.allTallySet);
  const rows = await getRows<BankAccountRow>(ServerEndpoints.queryBankAccount, {eventType, tallySetIds});
  return rows.map(({id, bankName, accountName}) => ({
    label: bankNameWithAccountName(bankName, accountName),
    value: id,
  }));
}
