import {useMemo} from 'react';
import {OperationService} from '@/core/state/OperationService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {useMyDepartment} from '@/core/state/TLMyDepartmentService';
import {useRole} from '@/core/state/TLRoleService';
import {useLanguage} from '@/i18n/Localization';
import {t} from '@/i18n/translate';
import {checkPermissionToViewDocuments} from '@/documents/details/DocumentType';
import type {SearchType} from '@/documents/lists/searchLists';

type Keyword =
  | 'customer_name'
  | 'customer_contact'
  | 'business_code'
  | 'business_contact'
  | 'delivery_code'
  | 'installation_code'
  | 'installation_address';
type Searches = [type: SearchType, ...keywords: Keyword[]][];

const tasks: Searches = [['production_task', 'customer_name', 'business_code']];
const deliveries: Searches = [['delivery_bill', 'customer_name', 'delivery_code', 'customer_contact']];
const installations: Searches = [
  ['installation_bill', 'customer_name', 'installation_code', 'customer_contact', 'installation_address'],
];
const sales: Searches = [
  ['customer', 'customer_name'],
  ['business_bill', 'customer_name', 'business_contact', 'business_code'],
];

/** What each role may search for, and by what. Roles that aren't listed have no search. */
const searches: Record<string, Searches> = {
  LB: [
    ['customer', 'customer_name'],
    ['business_bill', 'business_contact', 'business_code'],
  ],
  SCFZR: [['pending_business_bill', 'customer_name', 'business_code', 'business_contact'], ...tasks],
  SCY: tasks,
  SHFZR: deliveries,
  SHY: deliveries,
  AZFZR: installations,
  AZY: installations,
  XSFZR: sales,
  XSY: sales,
};

const mayView: Record<SearchType, () => boolean> = {
  customer: () => checkPermissionToViewDocuments('EST'),
  business_bill: () => checkPermissionToViewDocuments('BUSINESS_BILL'),
  // Administrators need these two like everybody else.
  production_task: () => OperationService.hasOperation('TASK_CHAN'),
  pending_business_bill: () => OperationService.hasOperation('BUSI_MAKE'),
  delivery_bill: () => checkPermissionToViewDocuments('DELIVER_BILL'),
  installation_bill: () => checkPermissionToViewDocuments('SETU_BILL'),
};

export function getHomeSearchKeywords(roleCode = '') {
  const granted = (searches[roleCode] ?? []).filter(([type]) => mayView[type]());
  return new Map(
    granted.map(([type, ...keywords]) => [type, keywords.map((word) => t(`business:home_search.${word}`))]),
  );
}

/** They look through the department that they have chosen; everybody else finds what is their own. */
const heads = new Set(['SCFZR', 'SHFZR', 'AZFZR', 'XSFZR']);

export const getHomeSearchParams = (roleCode = '') => ({
  roleType: roleCode,
  ...(heads.has(roleCode) && RequestParamsUtils.getMyDepartmentParams()),
});

/** What the active role can search for on the home screen, and what every search sends along. */
export function useHomeSearchParams() {
  const role = useRole();
  const department = useMyDepartment();
  const language = useLanguage();
  return useMemo(
    () => ({
      searchKeywords: getHomeSearchKeywords(role?.code),
      searchParams: getHomeSearchParams(role?.code),
    }),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the keywords are in the language, the head's department in the parameters
    [role, department, language],
  );
}
