import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {t} from '@/i18n/translate';
import {ServerPicker} from '../ServerPicker';
import {PickerViewItemProduct} from './PickerViewItemProduct';

/** A material of the company's catalogue. */
export type ProductRow = {
  id: number;
  productCode?: string;
  productName: string;
  unit?: string;
  /** What was last paid for it. */
  inPric?: number;
  /** The path of its picture. */
  attachFile?: string;
  /** What is in stock in the storehouse asked for. */
  amount?: number | null;
};

/** Materials and goods. */
export class ProductPicker extends ServerPicker<ProductRow> {
  constructor() {
    super({
      name: 'ProductPicker',
      endpoint: ServerEndpoints.queryProduct,
      toValue: ({id, productName}) => ({label: productName, value: id}),
      searchHint: t('business:product_picker.search_placeholder'),
    });
  }

  override getPickerViewItem() {
    return PickerViewItemProduct;
  }

  /** Without a storehouse, the server's amounts are those of no place that the user knows of. */
  protected override arrange(rows: ProductRow[], params?: Params) {
    if (params && 'storehouseId' in params) return rows;
    return rows.map((row) => ({...row, amount: undefined}));
  }
}
