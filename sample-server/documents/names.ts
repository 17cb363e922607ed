import * as catalogue from '../company/catalogue';
import {createStaff, departments} from '../company/people';

const staff = createStaff();
const account = {bankName: 'bankName', accountName: 'accountName'};

/** By field that holds an id: the list that it points into, and what a document tells of the chosen row. */
export type References = Record<string, [rows: readonly {id: number}[], names: Record<string, string>]>;

/** What documents of any kind refer to. */
const shared: References = {
  tallySetId: [catalogue.tallySets, {tallySetName: 'name'}],
  departmentId: [departments, {departmentName: 'departmentName'}],
  managerId: [staff, {managerName: 'stafferName'}],
  sendId: [staff, {sendName: 'stafferName'}],
  wcId: [catalogue.workCenters, {wcName: 'wcName'}],
  makeTypeId: [catalogue.makeTypes, {makeTypeName: 'typeName'}],
  productId: [catalogue.products, {productName: 'productName', productCode: 'productCode'}],
  areaId: [catalogue.areas, {areaName: 'areaName'}],
  deliverAreaId: [catalogue.deliveryAreas, {deliverAreaName: 'areaName'}],
  deliAreaId: [catalogue.deliveryAreas, {deliAreaName: 'areaName'}],
  storehouseId: [catalogue.storehouses, {storehouseName: 'stoName'}],
  ntId: [catalogue.noteTypes, {ntName: 'typeName', noteTypeName: 'typeName', taxRate: 'taxRate'}],
  payModeId: [catalogue.payModes, {payModeName: 'modeName', payModeDays: 'days', payModeType: 'type'}],
  accountId: [catalogue.bankAccounts, account],
  bankId: [catalogue.bankAccounts, account],
  bankAccountId: [catalogue.bankAccounts, account],
};

const tell = (row: object, sources: Record<string, string>) => {
  const values = new Map<string, unknown>(Object.entries(row));
  return Object.fromEntries(
    Object.entries(sources).map(([name, source]) => [name, values.get(source) ?? '']),
  );
};

/**
 * A save sends the ids of what was chosen; the stored document tells the names, too. Names that were sent stay, and an
 * id that is none blanks them.
 */
export function createNaming(references: References = {}) {
  const names = new Map(
    Object.entries({...shared, ...references}).map(([field, [rows, sources]]) => [
      field,
      {
        byId: new Map<unknown, object>(rows.map((row) => [row.id, tell(row, sources)])),
        none: tell({}, sources),
      },
    ]),
  );
  return (fields: Record<string, unknown>): Record<string, unknown> => {
    const told = {};
    for (const field in fields) {
      const known = names.get(field);
      if (known) Object.assign(told, known.byId.get(fields[field]) ?? known.none);
    }
    return Object.assign(told, fields);
  };
}
