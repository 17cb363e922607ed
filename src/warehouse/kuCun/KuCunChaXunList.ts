import type {Params} from '@/core/net/SimpleHTTPService';
import {TLCustomDataService, type CustomData} from '@/core/state/TLCustomDataService';
import {toText} from '@/core/util/recordValues';
import {DropDownMenuConfig, DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';
import {choice} from '@/forms/fields/commonFields';
import {KuCunChuKuOperation} from './KuCunChuKuOperation';
import {StockFilterForm, StockList, stockText} from './StockList';
import type {StockRow} from './StockRow';
import {StockTypePicker, stockTypes} from './StockTypePicker';

/** The stock query (库存查询), from which materials can be issued at once. */
export class KuCunChaXunList extends StockList {
  override filterForm = () => new FilterForm();
  override operations = () => [new KuCunChuKuOperation(true)];

  constructor(documentUniqueID: string) {
    const isSeparate = TLCustomDataService.customData?.mergeStockWarehouse === 'N';
    super(documentUniqueID, 'UPPER_ZERO', isSeparate ? 'N' : 'Y');
  }

  protected override moreQuickFilters() {
    return [new StockTypeDropDown()];
  }

  protected override getChoicesToKeep(params: Params) {
    const mergeStockWarehouse = params.mergeStockWarehouse as CustomData['mergeStockWarehouse'];
    return {...super.getChoicesToKeep(params), mergeStockWarehouse};
  }

  /** Sums over all storehouses name none. With one chosen they are its own: materials are issued from there. */
  override listDataToDocuments(rows: StockRow[], params: Params = {}) {
    const {mergeStockWarehouse, storehouseId, storehouseName} = params;
    const storehouse =
      mergeStockWarehouse === 'Y' && storehouseId
        ? {stoId: Number(storehouseId), stoName: toText(storehouseName)}
        : undefined;
    return super.listDataToDocuments(rows.map((row) => ({...row, ...storehouse})));
  }
}

class StockTypeDropDown extends DropDownMenuConfig {
  constructor() {
    const all = {label: stockText('filter.all_stock'), value: undefined};
    super(
      stockText('filter.stock_type'),
      [all, ...stockTypes()].map(({label, value: stockType}) => {
        const params = {stockType, stockTypeName: stockType && label};
        return new DropDownMenuItem(label, params, stockType === 'UPPER_ZERO');
      }),
    );
  }
}

class FilterForm extends StockFilterForm {
  override getFields() {
    return [choice(stockText('filter.stock_type'), 'stockType', new StockTypePicker()), ...super.getFields()];
  }
}
