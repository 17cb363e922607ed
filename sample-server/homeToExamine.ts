import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {textOf, type Answers, type Call} from './answers';
import {day} from './company/time';
import {kinds} from './documents/kinds';

/** What waits for the user's examination, by kind of document. */
type Waiting = {group: string; code: string; label: string; kind: string; right: string; billType?: string};

const waiting: Waiting[] = [
  {group: 'YWDS', code: 'YWD', label: '业务单', kind: 'yeWu', right: 'BUSI_EXAM'},
  {group: 'YWDS', code: 'SHD', label: '送货单', kind: 'songHuo', right: 'DELI_EXAM'},
  {group: 'YWDS', code: 'AZD', label: '安装单', kind: 'anZhuang', right: 'SETU_EXAM'},
  {group: 'ZZDS', code: 'LLD', label: '领料单', kind: 'lingLiao', right: 'GET_EXAM'},
  {group: 'WXDS', code: 'WXD', label: '外协单', kind: 'waiXie', right: 'COOP_EXAM'},
  {group: 'WXDS', code: 'WXSHD', label: '外协收货单', kind: 'shouHuo', right: 'GATH_EXAM'},
  {group: 'CGDS', code: 'CGD', label: '采购单', kind: 'caiGou', right: 'PURC_BUY_EXAM', billType: 'BUY'},
  {group: 'CGDS', code: 'THD', label: '退货单', kind: 'caiGou', right: 'PURC_BACK_EXAM', billType: 'BACK'},
  {group: 'KCDS', code: 'LKD', label: '入库单', kind: 'ruKu', right: 'IN_EXAM'},
  {group: 'KCDS', code: 'CKD', label: '出库单', kind: 'chuKu', right: 'OUT_EXAM'},
  {group: 'KCDS', code: 'DBD', label: '调拨单', kind: 'diaoBo', right: 'ALLO_EXAM'},
  {group: 'KCDS', code: 'PDD', label: '盘点单', kind: 'panDian', right: 'CHEC_EXAM'},
  {group: 'ZWDS', code: 'SKD', label: '收款单', kind: 'shouKuan', right: 'RECE_EXAM'},
  {group: 'ZWDS', code: 'QTSRD', label: '其他收入单', kind: 'qiTaShouRu', right: 'INCO_EXAM'},
  {group: 'ZWDS', code: 'FKD', label: '付款单', kind: 'fuKuan', right: 'PAY_EXAM'},
  {group: 'ZWDS', code: 'FYD', label: '费用单', kind: 'feiYong', right: 'FEE_EXAM'},
  {group: 'ZWDS', code: 'TZD', label: '调账单', kind: 'tiaoZhang', right: 'ADJU_EXAM'},
  {group: 'ZWDS', code: 'KPD', label: '开票单', kind: 'kaiPiao', right: 'INVO_EXAM'},
  {group: 'ZWDS', code: 'ZZQKD', label: '转账取款单', kind: 'zhuanZhang', right: 'TRAN_EXAM'},
  {group: 'ZWDS', code: 'ZJJRD', label: '资金借入单', kind: 'ziJin', right: 'LOAN_IN_EXAM', billType: 'IN'},
  {group: 'ZWDS', code: 'ZJJCD', label: '资金借出单', kind: 'ziJin', right: 'LOAN_OUT_EXAM', billType: 'OUT'},
  {group: 'JXDS', code: 'CZD', label: '产值单', kind: 'chanZhi', right: 'OV_EXAM'},
];

/** As many of each kind as its list shows at first. */
export function countToExamine(call: Call) {
  const rights = textOf(call.sent.privilegeCode).split(',');
  const {tallySetIds} = call.sent;
  return waiting
    .filter(({right}) => rights.includes(right))
    .map(({group, code, label, kind, billType}) => {
      const sent = {tallySetIds, billType, startDate: day(-30)};
      return {parentCode: group, code, label, value: kinds[kind]?.count({...call, sent}, 'TODO') ?? 0};
    });
}

export const homeToExamineAnswers: Answers = {
  [`POST ${ServerEndpoints.DaiShenHeSummary}`]: countToExamine,
};
