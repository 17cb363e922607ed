import {NumberUtils} from '@/core/util/NumberUtils';
import {measureUnits} from '@/documents/display/measureUnits';
import type {LengthType, PriceType} from '@/forms/pickers/values/itemPickers';

/** How much of an item its price counts: pieces, square metres, or centimetres of its sides. */

type Measure = {kind: 'area' | 'length'; ofOne: (width: number, height: number) => number};

const measures: Partial<Record<string, Measure>> = {
  AREA: {kind: 'area', ofOne: (width, height) => width * height},
  LENG_M: {kind: 'length', ofOne: Math.max},
  LENG_W: {kind: 'length', ofOne: (width) => width},
  LENG_H: {kind: 'length', ofOne: (_width, height) => height},
  LENG_C: {kind: 'length', ofOne: (width, height) => (width + height) * 2},
} satisfies Record<Exclude<PriceType, 'AMOUNT'>, Measure>;

/**
 * The total in the unit of the price type. Sizes and quantity may be the texts of a form: there "0" is a row that nobody
 * has filled in. Without both sides there is no total, even where the price counts only one.
 */
export function getTotalAmount(
  width: unknown,
  height: unknown,
  lengthType: string | null | undefined,
  priceType: string | null | undefined,
  quantity: unknown,
): number | undefined {
  const count = NumberUtils.convertToNumber(quantity);
  if (!priceType || count === undefined) return undefined;
  if (priceType === 'AMOUNT') return count;
  const [across, up] = [NumberUtils.convertToNumber(width), NumberUtils.convertToNumber(height)];
  const measure = measures[priceType];
  if (!measure || across === undefined || up === undefined || lengthType === undefined) return undefined;
  return convertByLengthType(measure.ofOne(across, up) * count, lengthType, measure.kind);
}

/** None for pieces: an item priced by piece has a unit of its own. */
export function getPriceUnitWithPriceType(priceType?: string | null) {
  const measure = measures[priceType ?? ''];
  return measure && measureUnits[measure.kind];
}

/** The unit in which the sides of a new item are measured. */
export function getDefaultSpecificationLengthTypeWithPriceType(priceType?: string | null): LengthType {
  return priceType === 'AREA' ? 'm' : 'cm';
}

/** To square metres or centimetres. The smaller the unit it was measured in, the more decimals count. */
function convertByLengthType(value: number, lengthType: string | null, kind: Measure['kind']) {
  if (kind === 'area') {
    if (lengthType === 'cm') return NumberUtils.truncateNumber(value / 10_000, 6);
    if (lengthType === 'mm') return NumberUtils.truncateNumber(value / 1_000_000, 8);
  } else {
    if (lengthType === 'm') return NumberUtils.truncateNumber(value * 100, 2);
    if (lengthType === 'mm') return NumberUtils.truncateNumber(value / 10, 3);
  }
  return NumberUtils.truncateNumber(value, 2);
}
