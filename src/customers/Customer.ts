import type {YesNo} from '@/documents/Bill';
import type {ContactRow} from '@/forms/pickers/values/customerPickers';

/** The server keeps customers, suppliers and outsourcing suppliers in one table and tells them apart by this. */
export type CustomerType = 'CLIENT' | 'PROVIDER' | 'COOPERATOR';

/** A customer as forms and other documents hold it. `CustomerDetail` loads all that is known of them. */
export type CustomerRef = {id: number; customerName: string; documentKey: string};

export type CustomerContact = ContactRow;

/** A customer, a supplier or an outsourcing supplier as the server sends it. Rows of lists have no contacts. */
export type Customer = {
  id: number;
  estType?: CustomerType;
  customerCode?: string;
  customerName?: string;
  estTypeId?: number;
  estTypeName?: string;
  estLevelId?: number;
  estLevelName?: string;
  status?: YesNo;
  superiorName?: string;

  /** Name and phone of the main contact. */
  linkman?: string;
  linkmanPhone?: string;
  contacts?: CustomerContact[];
  phone?: string;
  email?: string;
  webSite?: string;
  areaId?: number;
  areaName?: string;
  postcode?: string;
  address?: string;
  lat?: number | string;
  lng?: number | string;
  deliAreaId?: number;
  deliAreaName?: string;

  /** Ids and names, each joined by ",", in the same order. */
  labelIdStr?: string;
  labelNameStr?: string;

  lastCommunicateTime?: string;
  lastTransactionTime?: string;
  firsBusiTime?: string;

  /** The credit limit. */
  creditCost?: number;
  /** Paid in advance, and not yet used up. */
  imprestCost?: number;

  ntId?: number;
  noteTypeName?: string;
  taxRate?: number;
  invoName?: string;
  invoCode?: string;
  invoAddr?: string;
  invoBankName?: string;
  invoBankCode?: string;
  /** Its own bank accounts. */
  bankName1?: string;
  bankAccCode1?: string;
  bankAccName1?: string;
  bankName2?: string;
  bankAccCode2?: string;
  bankAccName2?: string;

  /** Who designs its orders: "SELF" is our company. */
  designType?: string;
  payModeId?: number;
  payModeName?: string;
  payModeDays?: number;
  payModeType?: string;
  /** The account of our company over which both settle. */
  bankId?: number;
  bankName?: string;
  accountName?: string;
  intrName?: string;
  /** How the goods reach the customer. */
  ladiType?: string;
  remark?: string;

  /** Its owner in our company, and with whom they share it. */
  managerId?: number;
  managerName?: string;
  shareStr?: string;
  tallySetId?: number;
  tallySetName?: string;
  createrName?: string;
  createTime?: string;
  /** A save sends it back: the server refuses it if somebody else has saved in between. */
  timestamp?: number;
};

/** The contact and phone that a new document for a customer begins with, and the main contact if there is one. */
export function getContactOf({id, contacts, linkman, linkmanPhone}: Customer) {
  const mainContact = contacts?.find(({isMain}) => isMain === 'Y');
  const {contactName, mobile} = mainContact ?? {contactName: linkman, mobile: linkmanPhone};
  return {contact: {estId: id, contactName}, phone: mobile, mainContact};
}
