import type {DocumentType} from '../details/DocumentType';

type ModuleRow = {
  /** Begins the codes of the rights: IN_EXAM, IN_UN_EXAM, IN_CANC. */
  right: string;
  /** The server's word for the kind in its paths. */
  path: string;
  /** Examining changes more of these documents than the app can tell: they are read again. */
  readAgainAs?: DocumentType;
  /** Examined on a screen of its own, which asks for more. */
  hasExamineScreen?: boolean;
};

/** The modules whose documents are examined and voided in the same way. */
const modules = {
  AZGL: {right: 'SETU', path: 'setup'}, // installation orders
  CGDGL: {right: 'PURC_BUY', path: 'purchase'}, // purchase orders
  CKGL: {right: 'OUT', path: 'out', readAgainAs: 'OUT_BILL'}, // stock-out
  CZGL: {right: 'OV', path: 'ov'}, // output records
  DBGL: {right: 'ALLO', path: 'allocate', readAgainAs: 'ALLO_BILL'}, // stock transfers
  FKGL: {right: 'PAY', path: 'pay', hasExamineScreen: true}, // payments
  FYGL: {right: 'FEE', path: 'fee', hasExamineScreen: true}, // expenses
  KPGL: {right: 'INVO', path: 'invo', readAgainAs: 'INVO_BILL'}, // invoices
  LLGL: {right: 'GET', path: 'getstuff'}, // material requisitions
  PDGL: {right: 'CHEC', path: 'check'}, // stock counts
  QTSLGL: {right: 'INCO', path: 'income'}, // other income
  RKGL: {right: 'IN', path: 'in'}, // stock-in
  SKGL: {right: 'RECE', path: 'receive'}, // receipts
  THGL: {right: 'PURC_BACK', path: 'purchase'}, // purchase returns
  TZGL: {right: 'ADJU', path: 'adjust'}, // adjustments
  WHGL: {right: 'DELI', path: 'delivery'}, // delivery orders
  WXGL: {right: 'COOP', path: 'cooper'}, // outsourcing orders
  WXSHGL: {right: 'GATH', path: 'gather'}, // outsourcing receipts
  YWGL: {right: 'BUSI', path: 'business', hasExamineScreen: true}, // business orders
  ZJJCGL: {right: 'LOAN_OUT', path: 'loan'}, // loans out
  ZJJRGL: {right: 'LOAN_IN', path: 'loan'}, // loans in
  ZZQKGL: {right: 'TRAN', path: 'transfer'}, // transfers and withdrawals
} satisfies Record<string, ModuleRow>;

export type DocumentModule = keyof typeof modules;

/** None for a module whose documents aren't examined in the common way. */
export function getExamineOperationInfo(moduleCode: string) {
  const module = (modules as Partial<Record<string, ModuleRow>>)[moduleCode];
  if (!module || module.hasExamineScreen) return undefined;
  const {right, path, readAgainAs} = module;
  return {
    examineCode: `${right}_EXAM`,
    unexamineCode: `${right}_UN_EXAM`,
    endPoint: `/v1/api/${path}/bill/to/examine`,
    readAgainAs,
  };
}

export function getCancelOperationInfo(moduleCode: DocumentModule) {
  const {right, path} = modules[moduleCode];
  return {operationCode: `${right}_CANC`, endPoint: `/v1/api/${path}/bill/to/cancel`};
}
