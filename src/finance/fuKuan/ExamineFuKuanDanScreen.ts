import {textsBelow} from '@/i18n/textsBelow';
import {ExamineInfoForm} from '../examine/ExamineInfoForm';
import {examineWithAccountScreen} from '../examine/examineWithAccountScreen';
import {FuKuanDetail} from './FuKuanDetail';

const text = textsBelow('screens:workbench.examine_payment');

export const ExamineFuKuanDanScreen = examineWithAccountScreen(() => ({
  module: 'FKGL',
  detail: new FuKuanDetail(),
  getForm: (payment) =>
    new ExamineInfoForm(payment, {
      facts: {
        billCode: text('form.bill_code'),
        payDate: text('form.pay_date'),
        estName: text('form.payee'),
        cost: text('form.cost'),
      },
      account: text('form.bank_account'),
      voucher: text('form.voucher'),
    }),
  title: text('title'),
  submit: text('examine.button'),
  loading: text('examine.examining'),
  success: text('examine.success'),
  fail: text('examine.failed'),
}));
