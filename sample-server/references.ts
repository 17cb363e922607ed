/*
 * Serves the lists behind forms, many of them straight from the catalogue through `whole`, which
 * turns an array into an answer. Lists that depend on the company, such as staff and stock, have
 * functions of their own that filter first and page last. The users' defaults work as a pair:
 * saving puts an id into `company.choices`, and `settings` reads it back under the same key to
 * mark the chosen option.
 */
import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {page, Refusal, search, textOf, type Answers, type Call} from './answers';
import * as catalogue from './company/catalogue';
import {departments} from './company/people';

/** What forms and filters choose from, the numbering rules and the users' own defaults. */

/** A list sent whole. `fields` are those in which a search text is looked for. */
const whole =
  <Row extends object>(rows: Row[], ...fields: (keyof Row)[]) =>
  ({sent}: Call) =>
    fields.length ? search(rows, fields, sent.searchKey) : rows;

/** The departments at and below one. */
export function departmentsUnder(root: number): typeof departments {
  // Goes through the full list once for each department found. With 2 under 1 and 5 under 2, root
  // 1 gives 1, 2 and 5. Parents must not form a loop, or the calls would never end.
  return departments.flatMap((department) => {
    if (department.id === root) return [department];
    return department.parentId === root ? departmentsUnder(department.id) : [];
  });
}

/** Whether the people of a department may do a process: those of its work centre do. */
function mayDo(procId: unknown, departmentId: number) {
  // An unknown process has no work centre, so nobody may do it.
  const process = catalogue.processes.find(({id}) => id === Number(procId));
  return catalogue.workCenters.some(
    (center) => center.id === process?.wcId && center.departmentId === departmentId,
  );
}

function staff({company, sent}: Call) {
  const id = Number(sent.departmentId);
  // Without a department the id is NaN, and the filter below then ignores this set.
  const wanted = new Set(
    sent.includeSub === 'N' ? [id] : departmentsUnder(id).map((department) => department.id),
  );
  const rows = company.staff.filter(
    ({departmentId}) =>
      (!id || wanted.has(departmentId)) && (!sent.procId || mayDo(sent.procId, departmentId)),
  );
  return page(search(rows, ['stafferName'], sent.searchKey), sent);
}

function products({company, sent}: Call) {
  const storehouseId = Number(sent.storehouseId);
  // The amount is added to a copy of each product, and before the filter, which needs it.
  const rows = search(catalogue.products, ['productName', 'productCode'], sent.searchKey)
    .map((product) => ({...product, amount: company.stockOf(product.id, storehouseId)}))
    .filter(({amount}) => sent.stockType !== 'UPPER_ZERO' || amount > 0);
  return page(rows, sent);
}

function productByCode({sent}: Call) {
  // The code has to match in full; a miss is refused instead of answered with nothing.
  const product = catalogue.products.find(({productCode}) => productCode === textOf(sent.productCode));
  if (!product) throw new Refusal('没有找到材料', 'There is no such material');
  return product;
}

function accounts({sent}: Call) {
  // Whole ids are compared as text: "1,12" finds the sets 1 and 12 but not 2.
  const tallySetIds = textOf(sent.tallySetIds).split(',');
  return catalogue.bankAccounts.filter(({tallySetId}) => tallySetIds.includes(String(tallySetId)));
}

/** What each of the user's own defaults may be. */
const options: Record<string, (call: Call) => {id: number; name: string; extra?: string}[]> = {
  BILL_TALLY_SET: () => catalogue.tallySets,
  SCAN_CODE_WAREHOUSE: () => catalogue.storehouses.map(({id, stoName}) => ({id, name: stoName})),
  COLLECTION_PAYMENT_ACCOUNT: () =>
    catalogue.bankAccounts.map(({id, bankName, accountName}) => ({id, name: bankName, extra: accountName})),
  OUTPUT_PERSON: ({company}) => company.staff.map(({id, stafferName}) => ({id, name: stafferName})),
};

/**
 * One choice for each user and kind of setting. Reading and saving both go through this key, so
 * they can't drift apart.
 */
const choiceKey = ({account, sent}: Call) => `${account.userId} ${textOf(sent.eventType)}`;

function settings(call: Call) {
  const {company, sent} = call;
  // Nothing saved yet gives undefined, and then each option is marked N.
  const chosen = company.choices.get(choiceKey(call));
  const rows = (options[textOf(sent.eventType)]?.(call) ?? []).map((option) => ({
    ...option,
    enabled: option.id === chosen ? 'Y' : 'N',
  }));
  // Has to follow the marking above, since it filters by that mark.
  const asked = sent.enabled ? rows.filter(({enabled}) => enabled === sent.enabled) : rows;
  return page(search(asked, ['name'], sent.searchKey), sent);
}

export const referenceAnswers: Answers = {
  [`GET ${ServerEndpoints.querySystemConfig}`]: ({company}) => company.config,
  // A kind without a rule of its own counts as AUTO.
  [`GET ${ServerEndpoints.codeRule}/:kind`]: ({company, sent}) =>
    company.codeRules[textOf(sent.kind)] ?? 'AUTO',
  [`POST ${ServerEndpoints.TarselSettingListPage}`]: settings,
  // A new choice replaces the former one under its key. The id is stored as a number because
  // `settings` compares it strictly with the ids of the options.
  [`POST ${ServerEndpoints.TarselSettingSave}`]: (call) => {
    call.company.choices.set(choiceKey(call), Number(call.sent.poId));
  },
  [`GET ${ServerEndpoints.queryAllDepartment}`]: whole(departments),
  [`GET ${ServerEndpoints.queryMyDepartment}/:id`]: ({sent}) => departmentsUnder(Number(sent.id)),
  [`POST ${ServerEndpoints.stafferList}`]: staff,
  [`GET ${ServerEndpoints.tallySetListAll}`]: whole(catalogue.tallySets),
  [`POST ${ServerEndpoints.tallySetSelectList}`]: whole(catalogue.tallySets),
  [`POST ${ServerEndpoints.queryStorehouseAuthorized}`]: whole(catalogue.storehouses, 'stoName'),
  [`POST ${ServerEndpoints.queryProduct}`]: products,
  [`GET ${ServerEndpoints.getProductDetailWithProductCode}`]: productByCode,
  [`GET ${ServerEndpoints.queryMaterialCategory}`]: whole(catalogue.productTypes),
  [`POST ${ServerEndpoints.queryWorkCenterAll}`]: whole(catalogue.workCenters, 'wcName'),
  [`POST ${ServerEndpoints.makeTypeList}`]: whole(catalogue.makeTypes, 'typeName'),
  [`POST ${ServerEndpoints.unitList}`]: whole(catalogue.units, 'unitName'),
  [`POST ${ServerEndpoints.queryAreaList}`]: whole(catalogue.areas, 'areaName'),
  // Goes out in pages, unlike the lists made with `whole`.
  [`POST ${ServerEndpoints.deliverAreaList}`]: ({sent}) =>
    page(search(catalogue.deliveryAreas, ['areaName'], sent.searchKey), sent),
  [`POST ${ServerEndpoints.queryPayMode}`]: whole(catalogue.payModes),
  [`GET ${ServerEndpoints.queryNoteTypes}`]: whole(catalogue.noteTypes),
  [`GET ${ServerEndpoints.lostTypeList}`]: whole(catalogue.lostTypes),
  [`GET ${ServerEndpoints.queryInType}`]: whole(catalogue.inTypes),
  [`POST ${ServerEndpoints.feeTypeList}`]: whole(catalogue.feeTypes, 'typeName'),
  [`GET ${ServerEndpoints.queryIncomeType}`]: whole(catalogue.incomeTypes),
  [`GET ${ServerEndpoints.queryOutType}`]: whole(catalogue.outTypes),
  [`GET ${ServerEndpoints.pickGoodsModeListAll}`]: whole(catalogue.pickUpModes),
  [`GET ${ServerEndpoints.queryBankAccount}`]: accounts,
  [`GET ${ServerEndpoints.queryCustomerLevelValues}`]: whole(catalogue.customerLevels),
  [`GET ${ServerEndpoints.queryCustomerTypeValues}`]: whole(catalogue.customerTypes),
  [`GET ${ServerEndpoints.queryCustomerLabel}`]: whole(catalogue.customerLabels),
};
