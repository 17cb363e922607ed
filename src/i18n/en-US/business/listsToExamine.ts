/** Documents that wait to be examined, by group. */
export const listToExamineTextsEnUS = {
  'audit_summary.group_labels.business_pending': 'Business to Examine',
  'audit_summary.group_labels.finance_pending': 'Accounting to Examine',
  'audit_summary.group_labels.inventory_pending': 'Stock to Examine',
  'audit_summary.group_labels.outsourcing_pending': 'Outsourcing to Examine',
  'audit_summary.group_labels.performance_pending': 'Performance to Examine',
  'audit_summary.group_labels.production_pending': 'Production to Examine',
  'audit_summary.group_labels.purchase_pending': 'Purchases to Examine',
} as const;
