import type {Privilege} from '../../src/core/state/LoginData';
import type {Account} from './people';

/** The privileges of the server and which of them each role holds. */

/** The five privileges of one kind of document. */
const kind = (
  code: string,
  name: string,
  search = `${code}_BILL_SEAR`,
  create = `${code}_BILL`,
): Record<string, string> => ({
  [search]: `查询${name}`,
  [create]: `新增${name}`,
  [`${code}_EXAM`]: `审核${name}`,
  [`${code}_UN_EXAM`]: `反审核${name}`,
  [`${code}_CANC`]: `作废${name}`,
});

const groups: Record<string, Record<string, string>> = {
  客户: {
    BASE_CLIE: '全部客户',
    BLUE_CLIE: '公海客户',
    BUSI_CLIE: '新增客户',
    CLIE_MOVE: '转移客户',
    CRED_EDIT: '修改客户信用',
    CLIE_UN_RECE: '客户应收款',
    CLIE_BACK_COUN: '客户回款汇总表',
    CLIE_BUSI_COUN: '客户营业汇总表',
  },
  业务: {
    ...kind('BUSI', '业务单'),
    BUSI_URGE: '业务单加急',
    BUSI_STOP: '暂停生产',
    BUSI_HIST_ITEM: '查看交易历史',
    BUSI_INNE_COST: '查看内部金额',
    BUSI_BACK_SEAR: '销售回款一览表',
    UPDA_LOG: '业务单改单历史',
    CANC_LOG: '单据作废历史',
    MT_BUSI_DATE: '项目营业日报表',
    MT_BUSI_COUN: '项目营业汇总表',
    QUOT_BILL_SEAR: '查询报价单',
    QUOT_BILL: '新增报价单',
  },
  送货安装: {
    ...kind('DELI', '送货单'),
    DELI_NEW: '扫码送货',
    ...kind('SETU', '安装单'),
    SETU_MODI: '修改安装单',
    SETU_ACCE_LIST: '安装完工图列表',
  },
  制作: {
    BUSI_MAKE: '要制作的业务单',
    TASK_CHAN: '自动派单任务管理',
    TASK_STOP: '终止任务',
    BUSI_COMP: '业务单完工',
    BUSI_UN_COMP: '业务单反完工',
    OUTP_NEW_APP: '登记产量',
    TASK_COUN: '生产人员执行管理',
    ...kind('GET', '领料单'),
    ...kind('OV', '产值单'),
    OV_ITEM_SEAR: '员工生产产值统计表',
    SET_OPS: '设置默认产值人员',
  },
  外协采购: {
    BASE_COOP: '外协商',
    COOP_COOP: '新增外协商',
    BUSI_COOP: '要外协的业务单',
    COOP_ITEM_HAND: '手工录入外协项目',
    COOP_PAY_SEAR: '外协付款一览表',
    ...kind('COOP', '外协单'),
    ...kind('GATH', '外协收货单'),
    BASE_PROV: '供应商',
    PURC_PROV: '新增供应商',
    PURC_DETA: '采购明细表',
    PURC_PROV_COUN: '采购汇总表',
    PURC_PAY_SEAR: '采购付款一览表',
    ...kind('PURC_BUY', '采购单', 'PURC_BUY_SEAR', 'PURC_BUY'),
    ...kind('PURC_BACK', '采购退货单', 'PURC_BACK_SEAR', 'PURC_BACK'),
  },
  库存: {
    STOC_SEAR: '查询库存',
    STOR_COST: '查看库存成本',
    ...kind('IN', '入库单'),
    ...kind('OUT', '出库单'),
    ...kind('ALLO', '调拨单'),
    ...kind('CHEC', '盘点单'),
  },
  账务: {
    ...kind('RECE', '收款单'),
    ...kind('PAY', '付款单'),
    ...kind('INVO', '开票单'),
    ...kind('ADJU', '调账单'),
    ...kind('INCO', '其他收入单'),
    ...kind('FEE', '费用单'),
    ...kind('TRAN', '转账取款单'),
    ...kind('LOAN_IN', '资金借入单', 'LOAN_IN_SEAR', 'LOAN_IN'),
    ...kind('LOAN_OUT', '资金借出单', 'LOAN_OUT_SEAR', 'LOAN_OUT'),
    UN_PAY_SEAR: '应付账款',
    BANK_COST: '现金银行',
  },
};

/** These take a right away. They come with accounts, never with roles. */
const limits: Record<string, string> = {
  OUTP_SELF: '只登记自己的产量',
  OUTP_SELF_DEPA: '只登记本部门的产量',
  NO_BUSI_COST: '不能查看业务金额',
  NO_SETU_COST: '不能查看安装金额',
  NO_TOTA: '不能查看合计',
  NO_BILL_DATE: '不能修改单据日期',
  NO_BILL_DEPA: '不能修改单据部门',
  NO_EARL_DATA: '不能查看早期数据',
  NO_CLIE_NAME: '不能查看客户名称',
  NO_CLIE_STAN: '不能查看客户标准价',
  NO_CLIE_PRIC: '不能查看客户价格',
  NO_COOP_STAN: '不能查看外协标准价',
  NO_COOP_PRIC: '不能查看外协价格',
  NO_BP_EDIT: '不能修改单价',
};

/** What a role holds: whole codes, or beginnings followed by "*". */
const roles: Record<string, string> = {
  LB: '*',
  SCFZR:
    'BUSI_MAKE BUSI_URGE BUSI_STOP BUSI_COMP BUSI_UN_COMP OUTP_NEW_APP TASK_* GET_* OV_* SET_OPS FEE_BILL',
  SCY: 'BUSI_MAKE OUTP_NEW_APP GET_BILL OV_BILL',
  SHFZR: 'DELI_* OV_BILL FEE_BILL',
  SHY: 'DELI_NEW OV_BILL FEE_BILL RECE_BILL',
  AZFZR: 'SETU_* GET_BILL OV_BILL FEE_BILL',
  AZY: 'OV_BILL FEE_BILL',
  CGY: 'STOC_SEAR STOR_COST IN_* OUT_* ALLO_* CHEC_* GET_BILL_SEAR FEE_BILL',
  XSFZR: `BASE_CLIE BLUE_CLIE CLIE_* CRED_EDIT BUSI_* QUOT_* DELI_BILL* SETU_BILL* SETU_ACCE_LIST MT_* UPDA_LOG
    OV_BILL FEE_BILL`,
  XSY: 'BLUE_CLIE BUSI_CLIE CLIE_MOVE BUSI_BILL BUSI_HIST_ITEM QUOT_BILL OV_BILL FEE_BILL',
  GDY: 'BUSI_BILL_SEAR BUSI_COOP DELI_BILL* SETU_BILL* BASE_COOP COOP_BILL* GATH_*',
  CGZY: 'BASE_COOP BUSI_COOP COOP_* GATH_* BASE_PROV PURC_* UN_PAY_SEAR STOC_SEAR STOR_COST FEE_BILL',
  CW: `RECE_* PAY_* INVO_* ADJU_* INCO_* FEE_* TRAN_* LOAN_* UN_PAY_SEAR CLIE_UN_RECE BANK_COST STOC_SEAR STOR_COST
    BUSI_BACK_SEAR PURC_PAY_SEAR COOP_PAY_SEAR`,
};

const isHeldBy = (roleCode: string, code: string) =>
  (roles[roleCode] ?? '')
    .split(/\s+/)
    .some((held) => (held.endsWith('*') ? code.startsWith(held.slice(0, -1)) : code === held));

/** All privileges, group by group, with "Y" at those that the roles or the account's own settings grant. */
export function privilegesOf({roles: held, privileges: own}: Pick<Account, 'roles' | 'privileges'>) {
  const list: Privilege[] = [];
  for (const [group, names] of Object.entries({...groups, 限制: limits})) {
    const pid = list.push({id: list.length + 1, pid: 0, code: group, name: group, enabled: 'Y'});
    for (const [code, name] of Object.entries(names)) {
      const granted = !(code in limits) && held.some((role) => isHeldBy(role, code));
      list.push({id: list.length + 1, pid, code, name, enabled: own[code] ?? (granted ? 'Y' : 'N')});
    }
  }
  return list;
}
