import {DateUtils} from '@/core/dates/DateUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {ExamineInfoForm} from '../examine/ExamineInfoForm';
import {examineWithAccountScreen} from '../examine/examineWithAccountScreen';
import type {ExpenseBill} from './ExpenseBill';
import {FeiYongDetail} from './FeiYongDetail';

const text = textsBelow('screens:workbench.examine_fei_yong_dan');

export const ExamineFeiYongDanScreen = examineWithAccountScreen(() => ({
  module: 'FYGL',
  detail: new FeiYongDetail(),
  getForm: ({feeDate, ...expense}: ExpenseBill) =>
    new ExamineInfoForm(
      {...expense, feeDate: DateUtils.millisecondsToDateString(feeDate)},
      {
        facts: {
          billCode: text('expense_bill_number'),
          feeDate: text('expense_date'),
          receiverName: text('payee'),
          cost: text('amount'),
        },
        account: text('payment_account'),
        voucher: text('expense_voucher'),
      },
    ),
  title: text('examine_expense_bill'),
  submit: text('examine'),
  loading: text('examining'),
  success: text('examine_success'),
  fail: text('examine_failed'),
}));
