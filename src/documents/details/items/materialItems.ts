import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {detailText, headline, itemRows, money, moneyOrZero, quantity, small} from './itemRows';

type MaterialLine = {
  productName?: string;
  productCode?: string;
  amount?: number;
  unit?: string;
  unitPrice?: number;
  cost?: number;
  remark?: string;
};

/** Materials that enter a warehouse, leave it, or move to another one. */
export const stockMove = itemRows((line: MaterialLine, showCost: boolean) => ({
  title: line.productName,
  subTitle: line.productCode,
  desc: quantity(line.amount, line.unit),
  items: [
    showCost && small('unit_price', moneyOrZero(line.unitPrice)),
    showCost && small('amount', moneyOrZero(line.cost), colorSchemeToColor('primary', 500)),
    small('remark', line.remark),
  ],
}));

export const caiGouTuiHuo = itemRows((line: MaterialLine) => ({
  title: line.productName,
  subTitle: line.productCode,
  desc: headline(detailText('amount'), moneyOrZero(line.cost)),
  items: [
    small('quantity', quantity(line.amount, line.unit)),
    small('unit_price', moneyOrZero(line.unitPrice)),
    small('remark', line.remark),
  ],
}));

export const panDian = itemRows((line: MaterialLine & {materialType?: string}, showCost: boolean) => ({
  title: line.materialType,
  subTitle: line.productCode,
  desc: line.amount
    ? headline(detailText('inventory.actual_quantity'), quantity(line.amount, line.unit))
    : undefined,
  items: [
    small('inventory.product_spec', line.productName),
    showCost &&
      small(
        'inventory.amount',
        money((line.amount || 0) * (line.unitPrice || 0)),
        colorSchemeToColor('primary', 500),
      ),
  ],
  expandItems: [
    showCost && small('inventory.unit_price', money(line.unitPrice)),
    small('inventory.remark', line.remark),
  ],
}));

type RequisitionLine = {
  materialName?: string;
  materialCode?: string;
  amount?: number;
  amountOut?: number;
  unit?: string;
  mark?: string;
};

export const lingLiao = itemRows((line: RequisitionLine) => ({
  title: line.materialName,
  subTitle: line.materialCode,
  desc: quantity(line.amount, line.unit),
  items: [
    small('material_requisition.out_of_stock', quantity(line.amountOut, line.unit)),
    small('material_requisition.remark', line.mark),
  ],
}));
