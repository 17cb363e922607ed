import type {listToExamineTextsEnUS} from '../../en-US/business/listsToExamine';
import type {Translation} from '../../TextKey';

/** Documents that wait to be examined, by group. */
export const listToExamineTextsZhCN: Translation<typeof listToExamineTextsEnUS> = {
  'audit_summary.group_labels.business_pending': '业务待审核',
  'audit_summary.group_labels.finance_pending': '账务待审核',
  'audit_summary.group_labels.inventory_pending': '库存待审核',
  'audit_summary.group_labels.outsourcing_pending': '外协待审核',
  'audit_summary.group_labels.performance_pending': '绩效待审核',
  'audit_summary.group_labels.production_pending': '生产待审核',
  'audit_summary.group_labels.purchase_pending': '采购待审核',
};
