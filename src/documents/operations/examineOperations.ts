import type {HTTPMethod} from '@/core/net/SimpleHTTPService';
import type {ModuleCode} from '@/modules/ModuleCode';
import type {DocumentType} from '../details/DocumentType';
import type {RequestParams} from '../lists/DocumentList';

type ModuleRow = {
  /** Begins the codes of the rights: IN_EXAM, IN_UN_EXAM, IN_CANC. */
  right: string;
  /** The server's word for the kind in its paths. */
  path: string;
  /** Examining changes more of these documents than the app can tell: they are read again. */
  readAgainAs?: DocumentType;
  /** Of the request to examine; mostly "get". */
  method?: HTTPMethod;
};

/** The modules whose documents are examined and voided in the same way. */
const modules = {
  AZGL: {right: 'SETU', path: 'setup'}, // installation orders
  CGDGL: {right: 'PURC_BUY', path: 'purchase'}, // purchase orders
  CKGL: {right: 'OUT', path: 'out', readAgainAs: 'OUT_BILL'}, // stock-out
  CZGL: {right: 'OV', path: 'ov'}, // output records
  DBGL: {right: 'ALLO', path: 'allocate', readAgainAs: 'ALLO_BILL'}, // stock transfers
  FKGL: {right: 'PAY', path: 'pay', method: 'post'}, // payments
  FYGL: {right: 'FEE', path: 'fee', method: 'post'}, // expenses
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
  YWGL: {right: 'BUSI', path: 'business'}, // business orders
  ZJJCGL: {right: 'LOAN_OUT', path: 'loan'}, // loans out
  ZJJRGL: {right: 'LOAN_IN', path: 'loan'}, // loans in
  ZZQKGL: {right: 'TRAN', path: 'transfer'}, // transfers and withdrawals
} satisfies Partial<Record<ModuleCode, ModuleRow>>;

export type DocumentModule = keyof typeof modules;

/** Payments, expenses and business orders are examined on screens of their own, which ask for more. */
export type PlainlyExaminedModule = Exclude<DocumentModule, 'FKGL' | 'FYGL' | 'YWGL'>;

export type ExamineEvent = 'EXAM' | 'UNEXAM';

export function getExamineOperationInfo(moduleCode: DocumentModule) {
  const {right, path, method = 'get', readAgainAs}: ModuleRow = modules[moduleCode];
  return {
    examineCode: `${right}_EXAM`,
    unexamineCode: `${right}_UN_EXAM`,
    endPoint: `/v1/api/${path}/bill/to/examine`,
    method,
    readAgainAs,
  };
}

/** Asks the server to examine a document, or to take its examination back. */
export function getExamineRequest(
  moduleCode: DocumentModule,
  eventType: ExamineEvent,
  billId?: number,
): RequestParams {
  const {endPoint, method} = getExamineOperationInfo(moduleCode);
  return {endPoint, params: {loginType: 'OLD_BILL_EXAMINE', billId, eventType}, method};
}

/** Whether somebody has to examine the documents that are saved under this path. */
export const isToBeExamined = (savePath: string) =>
  Object.values(modules).some(({path}) => savePath.startsWith(`/v1/api/${path}/bill/`));

export function getCancelOperationInfo(moduleCode: DocumentModule) {
  const {right, path} = modules[moduleCode];
  return {operationCode: `${right}_CANC`, endPoint: `/v1/api/${path}/bill/to/cancel`};
}
