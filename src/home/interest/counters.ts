import type {ModuleCode} from '@/modules/ModuleCode';

type Counter = {
  /** Where the server's answer has the count. */
  field: string;
  /** What the server calls the counted documents. It cuts the module's list down to them: that of all will do. */
  eventType?: string;
};

const counters: Partial<Record<ModuleCode, Counter>> = {
  DSH: {field: 'pendingApprovalCount'},
  LSYJ: {field: 'lossWarningCount', eventType: 'LOST_WARNING'},
  CQWSH: {field: 'overdueNotDeliveredCount', eventType: 'OVERDUE_NOT_DELIVERY'},
  GJTX: {field: 'followUpReminderCount', eventType: 'FOLLOW_UP_REMINDER'},
  CEDTX: {field: 'customerCreditReminderCount', eventType: 'CREDIT_REMINDER'},
  AZYCQ: {field: 'setupBillOverdueCount', eventType: 'SETUP_ALREADY_OVERDUE'},
  WGWSH: {field: 'completedNotDeliveredCount', eventType: 'COMPLETED_NOT_DELIVERY'},
  CQWWG: {field: 'overdueNotCompletedCount', eventType: 'OVERDUE_NOT_COMPLETED'},
  SCJJCQ: {field: 'productAlmostOverdueCount', eventType: 'PRODUCT_ALMOST_OVERDUE'},
  AZJJCQ: {field: 'setupAlmostOverdueCount', eventType: 'SETUP_ALMOST_OVERDUE'},
  WKG: {field: 'businessBillNotWorkCount', eventType: 'NOT_WORK'},
  JJ: {field: 'businessBillUrgentCount', eventType: 'URGENT'},
  DTJH: {field: 'businessBillTodayDeliveryCount', eventType: 'TODAY_DELIVERY'},
  JTCH: {field: 'businessBillTodaySendDeliveryCount', eventType: 'TODAY_SEND_DELIVERY'},
  MTCH: {field: 'businessBillTomorrowSendDeliveryCount', eventType: 'TOMORROW_SEND_DELIVERY'},
  AZRWGH: {field: 'setupBillTaskBlueCount', eventType: 'SETUP_TASK_BLUE'},
  DYAQKC: {field: 'lowerMinStockCount', eventType: 'LOWER_MIN_STOCK'},
  GYAQKC: {field: 'upperMaxStockCount', eventType: 'UPPER_MAX_STOCK'},
};

/** The counter of the home screen that a module is; none for one that this version of the app doesn't know. */
export const getCounter = (moduleCode: string): Counter | undefined => counters[moduleCode as ModuleCode];
