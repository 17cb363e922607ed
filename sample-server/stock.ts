import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {page, search, textOf, type Answers} from './answers';
import {limitsOf, products, storehouses} from './company/catalogue';
import type {Company} from './company/Company';
import {round, sum} from './documents/sums';

/** What the storehouses hold, as the stock query asks for it. */

/** A board counts in square metres, too. */
const BOARD = 2.98;

function stockRow(company: Company, product: (typeof products)[number], places: typeof storehouses) {
  const {id, unit, inPric: unitPrice} = product;
  const amount = places.reduce((total, place) => total + company.stockOf(id, place.id), 0);
  const {minLimit, maxLimit} = limitsOf(id);
  const share = places.length / storehouses.length;
  const [place] = places.length === 1 ? places : [];
  return {
    id: `${place?.id ?? 0}-${id}`,
    materialCode: product.productCode,
    materialName: product.productName,
    materialCategory: product.typeName,
    productTypeId: product.productTypeId,
    amount,
    unit,
    ...(unit === '张' && {subAmount: round(amount * BOARD), subUnit: '平方米', unitConv: BOARD}),
    unitPrice,
    cost: round(amount * unitPrice),
    attachFile: product.attachFile,
    minLimit: minLimit * share,
    maxLimit: maxLimit * share,
    place,
  };
}

type Stock = ReturnType<typeof stockRow>;

const fits: Record<string, (row: Stock) => boolean> = {
  LOWER_MIN: ({amount, minLimit}) => minLimit > 0 && amount <= minLimit,
  UPPER_MAX: ({amount, maxLimit}) => maxLimit > 0 && amount >= maxLimit,
  UPPER_ZERO: ({amount}) => amount > 0,
};

const sorts: Record<string, keyof Stock> = {
  AMOUNT: 'amount',
  MATERIAL_CODE: 'materialCode',
  MATERIAL_NAME: 'materialName',
};

export function selectStock(company: Company, sent: Record<string, unknown>) {
  const wanted = storehouses.filter(({id}) => !sent.storehouseId || id === Number(sent.storehouseId));
  const isSeparate = sent.mergeStockWarehouse === 'N';
  const groups = isSeparate ? wanted.map((place) => [place]) : [wanted];
  const rows = products.flatMap((product) => groups.map((places) => stockRow(company, product, places)));
  const category = textOf(sent.materialCategoryId);
  const sort = sorts[textOf(sent.sortType)];
  const selected = search(rows, ['materialCode', 'materialName'], sent.searchKey)
    .filter((row) => fits[textOf(sent.stockType)]?.(row) ?? true)
    .filter(({productTypeId}) => !category || textOf(productTypeId) === category);
  const order = (one: Stock, other: Stock) => (sort && one[sort]! < other[sort]! ? 1 : -1);
  return (sort ? selected.toSorted(order) : selected).map(({place, ...row}) => ({
    ...row,
    ...(isSeparate && {stoId: place?.id, stoName: place?.stoName}),
  }));
}

export const stockAnswers: Answers = {
  [`POST ${ServerEndpoints.KuCunChaXunList}`]: ({company, sent}) => page(selectStock(company, sent), sent),
  [`POST ${ServerEndpoints.QueryKuCunChaXunListSummary}`]: ({company, sent}) => {
    const rows = selectStock(company, sent);
    return {
      productCount: rows.length,
      costSum: sum(rows, 'cost'),
      countSum: sum(rows, 'amount'),
      subCountSum: sum(rows, 'subAmount'),
    };
  },
};
