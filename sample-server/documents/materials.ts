import type {Chance} from '../company/Chance';
import {products} from '../company/catalogue';
import type {Fields} from './KindData';
import {round} from './sums';

/** Some materials that a document begins with. */
export const pickMaterials = (chance: Chance) =>
  Array.from({length: chance.whole(1, 4)}, () => ({
    productId: chance.pick(products).id,
    amount: chance.whole(1, 20),
    remark: '',
  }));

/** Lines of materials that leave a storehouse: at what they have cost, for the phone sends no prices. */
export const priceMaterials = (lines: unknown) =>
  (lines as Fields[]).map((line) => {
    const {unit, inPric: unitPrice = 0} = products.find(({id}) => id === line.productId) ?? {};
    return {...line, unit, unitPrice, cost: round(Number(line.amount) * unitPrice)};
  });
