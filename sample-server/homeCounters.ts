import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import type {Answers, Call} from './answers';
import {day} from './company/time';
import {anZhuang} from './documents/anZhuang';
import {keHu} from './documents/keHu';
import {yaoZhiZuo} from './documents/yaoZhiZuo';
import {yeWu} from './documents/yeWu';
import {countToExamine} from './homeToExamine';
import {selectStock} from './stock';

/** What awaits the user, counted for the home screen. Each count is that of the list behind it. */

/** Some of these lists begin with what is no older. */
const ofLast30Days = (call: Call): Call => ({...call, sent: {...call.sent, startDate: day(-30)}});

const counters: Record<string, (call: Call) => number> = {
  pendingApprovalCount: (call) => countToExamine(call).reduce((sum, {value}) => sum + value, 0),
  lossWarningCount: (call) => keHu.count(call, 'LOST_WARNING'),
  overdueNotDeliveredCount: (call) => yeWu.count(ofLast30Days(call), 'OVERDUE_NOT_DELIVERY'),
  followUpReminderCount: (call) => keHu.count(call, 'FOLLOW_UP_REMINDER'),
  customerCreditReminderCount: (call) => keHu.count(call, 'CREDIT_REMINDER'),
  setupBillOverdueCount: (call) => anZhuang.count(call, 'SETUP_ALREADY_OVERDUE'),
  completedNotDeliveredCount: (call) => yeWu.count(ofLast30Days(call), 'COMPLETED_NOT_DELIVERY'),
  overdueNotCompletedCount: (call) => yaoZhiZuo.count(ofLast30Days(call), 'LATE'),
  productAlmostOverdueCount: (call) => yaoZhiZuo.count(call, 'PRODUCT_ALMOST_OVERDUE'),
  setupAlmostOverdueCount: (call) => anZhuang.count(call, 'SETUP_ALMOST_OVERDUE'),
  businessBillNotWorkCount: (call) => yaoZhiZuo.count(ofLast30Days(call), 'NOT_WORK'),
  businessBillUrgentCount: (call) => yaoZhiZuo.count(ofLast30Days(call), 'URGENT'),
  businessBillTodayDeliveryCount: (call) => yaoZhiZuo.count(call, 'TODAY_DELIVERY'),
  businessBillTodaySendDeliveryCount: (call) => yeWu.count(call, 'TODAY_SEND_DELIVERY'),
  businessBillTomorrowSendDeliveryCount: (call) => yeWu.count(call, 'TOMORROW_SEND_DELIVERY'),
  setupBillTaskBlueCount: (call) => anZhuang.count(call, 'SETUP_TASK_BLUE'),
  lowerMinStockCount: ({company}) => selectStock(company, {stockType: 'LOWER_MIN'}).length,
  upperMaxStockCount: ({company}) => selectStock(company, {stockType: 'UPPER_MAX'}).length,
};

export const homeCounterAnswers: Answers = {
  [`POST ${ServerEndpoints.InterestModuleStatus}`]: (call) =>
    Object.fromEntries(Object.entries(counters).map(([field, count]) => [field, count(call)])),
};
