import type {TallySet} from '@/core/state/LoginData';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {TLRoleService} from '@/core/state/TLRoleService';
import type {ChanZhiDanFormValues} from './chanZhiDanValues';
import type {NewItemDefaults} from './FormFieldChanZhiItems';
import {getOutputTypeValue, type OutputType} from './outputTypes';

/** What the company's settings and the user's role decide about the form of an output record. */
export type ChanZhiDanFormParams = {
  /** "BI": it is linked to an item of an order. "BB": to the whole order. */
  ovBillRela: 'BB' | 'BI';
  /** "Y": the customer is that of the order, and can't be chosen. */
  ovBillEstBb: string;
  newItems: NewItemDefaults;
  /** Where the company lets its orders be found in all tally sets. */
  allTallySets?: TallySet[];
};

/** A stored record keeps the kind of link that it has, whatever the company has decided since. */
export function getChanZhiDanFormParams(stored?: ChanZhiDanFormValues): ChanZhiDanFormParams {
  const {ovBillRela = 'BB', ovBillEstBb = 'N', ovBusi} = SystemConfigService.data ?? {};
  const {departmentId, departmentName} = stored
    ? RequestParamsUtils.getMyDepartmentParams()
    : RequestParamsUtils.getDefaultDepartmentParams();
  return {
    ovBillRela: stored?.businessBill ? 'BB' : stored?.businessBillItem ? 'BI' : ovBillRela,
    ovBillEstBb,
    newItems: getNewItemDefaults({id: Number(departmentId), departmentName}),
    allTallySets: ovBusi === 'ALL' ? RequestParamsUtils.getAllQueryTallySet() : undefined,
  };
}

/** Whose work is of one kind. */
const roles: Record<string, {type: OutputType; isHead?: boolean}> = {
  SCFZR: {type: 'production', isHead: true},
  SHFZR: {type: 'delivery', isHead: true},
  AZFZR: {type: 'installation', isHead: true},
  SCY: {type: 'production'},
  SHY: {type: 'delivery'},
  AZY: {type: 'installation'},
};

/** Staff record their own work, heads that of their department. */
function getNewItemDefaults(initialDepartment: NewItemDefaults['initialDepartment']): NewItemDefaults {
  const role = roles[TLRoleService.activeRole?.code ?? ''];
  if (!role) return {};
  const {label, value} = getOutputTypeValue(role.type);
  const initialData = {ovType: value, ovTypeName: label};
  return role.isHead
    ? {initialData, initialDepartment}
    : {initialData: {...initialData, ...RequestParamsUtils.getStafferParams()}};
}
