import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';

/**
 * What the server calls the kinds of documents, wherever rows of several kinds meet, and the rights that a user needs
 * to see them: all of those listed.
 */
const viewRights = {
  ADJUST_BILL: ['ADJU_BILL_SEAR'],
  ALLO_BILL: ['ALLO_BILL_SEAR'],
  BUSINESS_BILL: ['BUSI_BILL_SEAR'],
  CHEC_BILL: ['CHEC_BILL_SEAR'],
  COOPER_BILL: ['COOP_BILL_SEAR'],
  DELIVER_BILL: ['DELI_BILL_SEAR'],
  FEE_BILL: ['FEE_BILL_SEAR'],
  GATHER_BILL: ['GATH_BILL_SEAR'],
  GET_BILL: ['GET_BILL_SEAR'],
  INCOME_BILL: ['INCO_BILL_SEAR'],
  INVO_BILL: ['INVO_BILL_SEAR'],
  IN_BILL: ['IN_BILL_SEAR'],
  LOAN_IN: ['LOAN_IN_SEAR'],
  LOAN_OUT: ['LOAN_OUT_SEAR'],
  LOAN_BILL: ['LOAN_IN_SEAR', 'LOAN_OUT_SEAR'],
  OUT_BILL: ['OUT_BILL_SEAR'],
  OV_BILL: ['OV_BILL_SEAR'],
  PAY_BILL: ['PAY_BILL_SEAR'],
  PURCHASE_BACK: ['PURC_BACK_SEAR'],
  PURCHASE_BUY: ['PURC_BUY_SEAR'],
  PURCHASE_BILL: ['PURC_BACK_SEAR', 'PURC_BUY_SEAR'],
  QUOT_BILL: ['QUOT_BILL_SEAR'],
  RECEIVE_BILL: ['RECE_BILL_SEAR'],
  SETU_BILL: ['SETU_BILL_SEAR'],
  TRANSFER_BILL: ['TRAN_BILL_SEAR'],
  /** Customers and suppliers: anybody may see them. */
  EST: [],
} satisfies Record<string, string[]>;

export type DocumentType = keyof typeof viewRights;

/** Rows come with any text as their type: newer servers know kinds that this version of the app doesn't. */
export const isDocumentType = (type: string): type is DocumentType => Object.hasOwn(viewRights, type);

export function getDocumentNameWithDocumentType(type: string) {
  if (!isDocumentType(type)) return undefined;
  return t(`business:document_type.${type.toLowerCase() as Lowercase<DocumentType>}`);
}

export function checkPermissionToViewDocuments(type: string) {
  if (OperationService.isAdmin) return true;
  return isDocumentType(type) && viewRights[type].every((code) => OperationService.hasOperation(code));
}
