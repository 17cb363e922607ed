/** What the server calls the counters of the home screen, in the lists behind them. */
const eventTypes: Record<string, string> = {
  WGWSH: 'COMPLETED_NOT_DELIVERY',
  CQWSH: 'OVERDUE_NOT_DELIVERY',
  AZYCQ: 'SETUP_ALREADY_OVERDUE',
  AZJJCQ: 'SETUP_ALMOST_OVERDUE',
  SCJJCQ: 'PRODUCT_ALMOST_OVERDUE',
  GJTX: 'FOLLOW_UP_REMINDER',
  LSYJ: 'LOST_WARNING',
  DTJH: 'TODAY_DELIVERY',
  CQWWG: 'OVERDUE_NOT_COMPLETED',
  CEDTX: 'CREDIT_REMINDER',
  JTCH: 'TODAY_SEND_DELIVERY',
  MTCH: 'TOMORROW_SEND_DELIVERY',
  DYAQKC: 'LOWER_MIN_STOCK',
  GYAQKC: 'UPPER_MAX_STOCK',
  JJ: 'URGENT',
  AZRWGH: 'SETUP_TASK_BLUE',
  WKG: 'NOT_WORK',
};

export const getEventType = (moduleCode: string) => eventTypes[moduleCode];
