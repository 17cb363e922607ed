import {Registry} from '@/core/util/Registry';
import type {DocumentList} from './DocumentList';

/** What the home screen can search for. */
export type SearchType =
  | 'customer'
  | 'business_bill'
  | 'pending_business_bill'
  | 'production_task'
  | 'delivery_bill'
  | 'installation_bill';

type CreateList = (roleCode?: string) => DocumentList | undefined;

const lists = new Registry<CreateList>('The list behind the search for');

/**
 * Each room tells which list of a role a found record belongs to, so that it opens as it does from there:
 * `{customer: (roleCode) => (roleCode === 'LB' ? new CustomerList('KHGL') : new CustomerListWDKH('WDKH'))}`.
 */
export function registerSearchLists(entries: Partial<Record<SearchType, CreateList>>) {
  lists.add(entries);
}

/** A new list at each call; none for a kind that this version of the app doesn't have. */
export const getDocumentListWithSearchType = (type: string, roleCode?: string) => lists.get(type)?.(roleCode);

/** The boss (老板) and the head of sales (销售负责人) find the customers and orders of everybody, others their own. */
export const findsAll = (roleCode?: string) => roleCode === 'LB' || roleCode === 'XSFZR';
