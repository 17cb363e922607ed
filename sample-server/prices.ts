/*
 * Answers requests about price books from rows computed once, when the module loads, out of the
 * jobs of the seeded orders. Each job becomes three rows of different size with a base price. A
 * request filters these rows, multiplies the price by the share for its price type and id, and
 * passes the result to `page`. The base rows are shared between requests, so prices change only on
 * copies.
 */
import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {page, search, textOf, type Answers} from './answers';
import {makeTypes, products} from './company/catalogue';
import {jobs} from './documents/seedOrders';

/** Price books, and the prices agreed with customers and outsourcing suppliers. */

const handbooks = [
  {id: 1, guideName: '标准价格手册', mark: '未另行约定时适用', sys: 'Y'},
  {id: 2, guideName: '会员价格手册', mark: '', sys: 'N'},
  {id: 3, guideName: 'Trade fairs 2026', mark: 'Without installation', sys: 'N'},
];

/** What a book asks of its standard prices, and what was agreed with everybody else. */
const shares: Record<string, number> = {'STA 1': 1, 'STA 2': 0.92, 'STA 3': 1.1};
/**
 * Applies to any pair of type and id that `shares` lacks: a base price of 100 becomes 88.
 */
const AGREED_SHARE = 0.88;

const round = (price: number) => Math.round(price * 100) / 100;

/** The larger the cheaper. The plain price of an area or a length goes without a size. */
const prices = jobs.flatMap(([makeTypeId, productId, width, height, price, content], job) => {
  // Each job must name a known make type, or the next line throws while the module loads.
  const type = makeTypes.find(({id}) => id === makeTypeId)!;
  // Size 0 marks the row without measures. A price of 100 gives 100, 150 and 200 by amount,
  // otherwise 100, 95 and 90.
  const sizes = type.pt === 'AMOUNT' ? [1, 1.5, 2] : [0, 1, 2];
  return sizes.map((size, place) => ({
    id: job * 10 + place + 1,
    makeTypeId,
    makeTypeName: type.typeName,
    parentId: type.parentId,
    productId,
    productName: products.find(({id}) => id === productId)?.productName ?? '',
    content,
    specification: size ? `${width * size}×${height * size}cm` : '',
    width: size ? round((width * size) / (type.pt === 'AREA' ? 100 : 1)) : '',
    height: size ? round((height * size) / (type.pt === 'AREA' ? 100 : 1)) : '',
    unit: type.unit,
    price: type.pt === 'AMOUNT' ? price * size : price * (1 - size * 0.05),
    quotType: makeTypeId === 11 && !size ? 'ALL' : type.pt,
    makeRequire: '',
    imageSmall: `/pictures/work-${makeTypeId}.png`,
    imageBig: `/pictures/work-${makeTypeId}.png`,
    wcId: type.wcId,
    wcName: type.wcName,
    isCooper: type.coop,
    isDesi: type.desi,
    isSetup: type.setu,
    isDeli: type.deli,
  }));
});

export const priceAnswers: Answers = {
  [`POST ${ServerEndpoints.priceHandbookList}`]: ({sent}) => search(handbooks, ['guideName'], sent.searchKey),
  // Without a usable parentId, the types whose parent is 0 are given.
  [`GET ${ServerEndpoints.makeTypeList}/:handbookId`]: ({sent}) =>
    makeTypes
      .filter(({parentId}) => parentId === (Number(sent.parentId) || 0))
      .map(({id, typeName}) => ({id, name: typeName})),
  [`POST ${ServerEndpoints.priceListPage}`]: ({sent}) => {
    const share = shares[`${textOf(sent.priceType)} ${textOf(sent.estId)}`] ?? AGREED_SHARE;
    const wanted = Number(sent.makeTypeId);
    // A wanted type brings its own rows and those of its direct children; 0 or no number brings
    // all.
    const rows = prices.filter(
      ({makeTypeId, parentId}) => !wanted || [makeTypeId, parentId].includes(wanted),
    );
    const found = search(rows, ['makeTypeName', 'productName', 'content'], sent.searchKey);
    return page(
      found.map((row) => ({...row, price: round(row.price * share)})),
      sent,
    );
  },
};
