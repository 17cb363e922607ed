import type {Chance} from '../company/Chance';
import {products} from '../company/catalogue';
import type {Fields} from './KindData';
import {round} from './sums';

/** Some materials that a document begins with, each in one line. */
export function pickMaterials(chance: Chance) {
  const picked = new Set(Array.from({length: chance.whole(1, 4)}, () => chance.pick(products).id));
  return Array.from(picked, (productId) => ({productId, amount: chance.whole(1, 20), remark: ''}));
}

/** Lines of materials that leave a storehouse: at what they have cost, for the phone sends no prices. */
export const priceMaterials = (lines: unknown) =>
  (lines as Fields[]).map((line) => {
    const {unit, inPric: unitPrice = 0} = products.find(({id}) => id === line.productId) ?? {};
    return {...line, unit, unitPrice, cost: round(Number(line.amount) * unitPrice)};
  });
