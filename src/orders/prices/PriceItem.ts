import {StringUtils} from '@/core/util/StringUtils';
import type {YesNo} from '@/documents/Bill';
import type {PriceType} from '@/forms/pickers/values/itemPickers';
import {getPriceUnitWithPriceType} from '../PriceAmountUtils';

/** What something costs: by a price book, or as agreed with a customer or an outsourcing supplier. */
export type PriceItem = {
  id: number;
  makeTypeId?: number;
  makeTypeName?: string;
  productId?: number;
  productName?: string;
  content?: string;
  specification?: string;
  width?: number | string;
  height?: number | string;
  unit?: string;
  price?: number;
  /** What the price counts. "ALL" leaves that to whoever uses it. */
  quotType?: PriceType | 'ALL' | '' | null;
  makeRequire?: string;
  imageSmall?: string;
  imageBig?: string;
  wcId?: number;
  wcName?: string;
  isCooper?: YesNo;
  isDesi?: YesNo;
  isSetup?: YesNo;
  isDeli?: YesNo;
};

/** "¥85/m²" on cards. Only pieces are counted in the row's own unit. */
export function getPriceText({price, quotType, unit}: PriceItem) {
  if (!price) return undefined;
  return withUnit(price, quotType === 'AMOUNT' ? unit : getPriceUnitWithPriceType(quotType));
}

export const withUnit = (price?: number, unit?: string) =>
  StringUtils.join('/', StringUtils.amountToString(price), unit) || undefined;
