import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {textsBelow} from '@/i18n/textsBelow';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {
  choice,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  status,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {AuthorizedStorehouseDropDownMenuConfig} from '../AuthorizedStorehouseDropDownMenuConfig';
import {PanDianDetail} from './PanDianDetail';
import {PanDianListItem} from './PanDianListItem';
import {panDianOperations} from './panDianOperations';
import type {StockCountBill} from './StockCountBill';

const text = textsBelow('business:pan_dian_list');

/** Stock counts (盘点单). */
export class PanDianList extends DocumentList<StockCountBill> {
  override documentName = text('document_name');
  override card = PanDianListItem;
  override documentDetail = new PanDianDetail();
  override endPoint = ServerEndpoints.PanDianDanList;
  override summaryEndPoint = ServerEndpoints.queryPanDianDanListSummary;
  override summaryTiles = billTiles(OperationService.showStorageCost);
  override searchPlaceholder = text('search_bill_code');
  override filterForm = () => new FilterForm();
  override operations = panDianOperations;
  override createModuleCode = 'XZPDD';
  override days = new ListDays({title: text('date')});
  override quickFilters = () => [
    new AuthorizedStorehouseDropDownMenuConfig(text('storehouse')),
    QuickSortConfig.of(text('sort_default'), {
      BILL_CODE: text('sort_bill_code'),
      CHEC_DATE: text('sort_check_date'),
    }),
  ];
}

class FilterForm extends Form {
  getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('date')}),
      status(text('status'), 'stat', [
        {label: text('no_limit')},
        {label: text('unexamined'), value: 'UN_EXAM'},
        {label: text('examined'), value: 'EXAM'},
        {label: text('imported'), value: 'IMPO'},
        {label: text('completed'), value: 'COMP'},
      ]),
      choice(text('storehouse'), 'storehouseId', new StorehouseAuthorizedPicker()),
      person(text('manager'), 'managerId'),
      new FormFieldTallySet(),
    ];
  }
}
