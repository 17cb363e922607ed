import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {TLCustomDataService, type CustomData} from '@/core/state/TLCustomDataService';
import {textsBelow} from '@/i18n/textsBelow';
import {amountTile, countTile, summaryToItems} from '@/documents/display/summaryItems';
import {DropDownMenuConfig, DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList, type LoadedPages} from '@/documents/lists/DocumentList';
import {choice, status} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {MaterialCategoryPicker, StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {AuthorizedStorehouseDropDownMenuConfig} from '../AuthorizedStorehouseDropDownMenuConfig';
import {KuCunChaXunListItem} from './KuCunChaXunListItem';
import {showCost} from './showCost';
import type {StockRow, StockType} from './StockRow';
import {stockTypes} from './StockTypePicker';

export const stockText = textsBelow('business:ku_cun_cha_xun');

/**
 * What the storehouses hold of each material, for all tally sets of the user. Whether its value shows is a choice that
 * the phone keeps, for all lists of stock.
 */
export abstract class StockList extends DocumentList<StockRow> {
  override documentName = stockText('name');
  override card = KuCunChaXunListItem;
  override endPoint = ServerEndpoints.KuCunChaXunList;
  override summaryEndPoint = ServerEndpoints.QueryKuCunChaXunListSummary;
  override searchPlaceholder = stockText('search_placeholder');
  override filterForm = (): Form => new StockFilterForm();
  override quickFilters = (): DropDownMenuConfig[] => [
    new AuthorizedStorehouseDropDownMenuConfig(),
    ...this.moreQuickFilters(),
    ...(OperationService.showStorageCost ? [new CostDropDown()] : []),
    QuickSortConfig.of(stockText('sort.default'), {
      AMOUNT: stockText('sort.stock_quantity'),
      MATERIAL_CODE: stockText('sort.material_code'),
      MATERIAL_NAME: stockText('sort.material_name_spec'),
    }),
  ];

  constructor(documentUniqueID: string, stockType: StockType, mergeStockWarehouse: 'Y' | 'N' = 'Y') {
    super(documentUniqueID);
    const stockTypeName = stockTypes().find(({value}) => value === stockType)?.label;
    this.defaultParams = {
      ...RequestParamsUtils.getAllQueryTallySetParams(),
      ...(OperationService.showStorageCost && costParams(showCost() ? 'Y' : 'N')),
      stockType,
      stockTypeName,
      mergeStockWarehouse,
    };
  }

  protected moreQuickFilters(): DropDownMenuConfig[] {
    return [];
  }

  /** What of the user's choices holds the next time. */
  protected getChoicesToKeep({costType}: Params): CustomData {
    return {showStockCost: costType as CustomData['showStockCost']};
  }

  /** The cards read the kept choices: a page shows once they are stored. */
  override getListData(params: Params, loaded?: LoadedPages<StockRow>) {
    const {canceler, promise} = super.getListData(params, loaded);
    const choices = {...TLCustomDataService.customData, ...this.getChoicesToKeep(params)};
    const kept = TLCustomDataService.setCustomData(choices);
    return {canceler, promise: Promise.all([promise, kept]).then(([page]) => page)};
  }

  override listSummaryDataToSummaryItems(summary: object) {
    return summaryToItems(summary, [
      countTile('productCount', stockText('summary.material_count')),
      showCost() && amountTile('costSum', stockText('summary.total_amount')),
      countTile('countSum', stockText('summary.quantity_total')),
      countTile('subCountSum', stockText('summary.sub_quantity_total')),
    ]);
  }
}

const costTypes = () => [
  {label: stockText('filter.show_cost'), value: 'Y'},
  {label: stockText('filter.hide_cost'), value: 'N'},
];

const costParams = (costType: string) => ({
  costType,
  costTypeName: costTypes().find(({value}) => value === costType)?.label,
});

class CostDropDown extends DropDownMenuConfig {
  constructor() {
    const toItem = ({label, value}: {label: string; value: string}) =>
      new DropDownMenuItem(label, costParams(value), value === 'N');
    super(stockText('filter.cost'), costTypes().map(toItem));
  }
}

export class StockFilterForm extends Form {
  override getFields() {
    return [
      choice(stockText('filter.storehouse'), 'storehouseId', new StorehouseAuthorizedPicker()),
      ...(OperationService.showStorageCost
        ? [status(stockText('filter.cost'), 'costType', costTypes())]
        : []),
      choice(stockText('filter.material_category'), 'materialCategoryId', new MaterialCategoryPicker()),
      status(stockText('filter.quantity'), 'mergeStockWarehouse', [
        {label: stockText('filter.merge_warehouse'), value: 'Y'},
        {label: stockText('filter.separate_warehouse'), value: 'N'},
      ]),
    ];
  }
}
