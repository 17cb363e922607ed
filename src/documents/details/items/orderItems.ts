import {StringUtils} from '@/core/util/StringUtils';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {
  detailText,
  headline,
  itemRows,
  money,
  moneyOrZero,
  picture,
  quantity,
  small,
  titled,
} from './itemRows';

/** A product with its price: what a customer orders, and what a supplier makes for us. */
type PricedLine = {
  makeTypeName?: string;
  imageSmall?: string;
  imageBig?: string;
  cost?: number;
  /** What the price counts; the quantity in that measure is `squareNum`. */
  priceType?: string;
  squareNum?: number;
  unit?: string;
  unitPrice?: number;
  makeRequire?: string;
  finishedContent?: string;
  productName?: string;
  specification?: string;
  amount?: number;
};

/** "2mx1mx4": how large it is and, where that has a price, how many there are. Pieces are counted elsewhere. */
export const getSizeAndCount = ({specification, priceType, amount}: PricedLine) =>
  specification && StringUtils.join('x', specification, priceType !== 'AMOUNT' && amount);

/** The texts of outsourcing orders have names of their own. */
const pricedLines = (line: PricedLine, area: '' | 'outsource.', showCost = true, quantityColor?: string) => [
  titled(
    line.priceType ? DocumentContentUtils.getPriceTypeName(line.priceType) : detailText(`${area}quantity`),
    quantity(line.squareNum, line.unit),
    quantityColor,
  ),
  showCost && small(`${area}unit_price`, money(line.unitPrice)),
  small(`${area}requirement`, line.makeRequire),
  small(`${area}content`, line.finishedContent),
  small(`${area}material`, line.productName),
  small(`${area}specification`, getSizeAndCount(line)),
];

/** A free product shows no amount. */
export const yeWu = itemRows((line: PricedLine, showCost: boolean) => ({
  ...picture(line),
  title: line.makeTypeName,
  desc: showCost && line.cost ? headline(detailText('amount'), money(line.cost)) : undefined,
  items: pricedLines(line, '', showCost, colorSchemeToColor('primary', 500)),
}));

export const yaoZhiZuoDeYeWuDan = itemRows((line: PricedLine, showCost: boolean) => ({
  ...picture(line),
  title: line.makeTypeName,
  desc: showCost ? headline(detailText('amount'), moneyOrZero(line.cost)) : undefined,
  items: pricedLines(line, '', showCost, colorSchemeToColor('primary', 500)),
}));

export const waiXie = itemRows((line: PricedLine) => ({
  ...picture(line),
  title: line.makeTypeName,
  desc: headline(detailText('outsource.amount'), moneyOrZero(line.cost)),
  items: pricedLines(line, 'outsource.'),
}));
