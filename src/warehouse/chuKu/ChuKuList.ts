import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {textsBelow} from '@/i18n/textsBelow';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {
  choice,
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  typed,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {AuthorizedStorehouseDropDownMenuConfig} from '../AuthorizedStorehouseDropDownMenuConfig';
import {ChuKuDetail} from './ChuKuDetail';
import {ChuKuListItem} from './ChuKuListItem';
import {chuKuOperations} from './chuKuOperations';
import {OutTypePicker} from './OutTypePicker';
import type {StockOutBill} from './StockOutBill';

const text = textsBelow('business:document_list.stock_out');

/** Stock-out documents (出库单). */
export class ChuKuList extends DocumentList<StockOutBill> {
  override documentName = text('document_name');
  override card = ChuKuListItem;
  override documentDetail = new ChuKuDetail();
  override endPoint = ServerEndpoints.ChuKuDanList;
  override summaryEndPoint = ServerEndpoints.queryChuKuDanListSummary;
  override summaryTiles = billTiles(OperationService.showStorageCost);
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new FilterForm();
  override operations = chuKuOperations;
  override createModuleCode = 'XZCKD';
  override days = new ListDays({title: text('date')});
  override quickFilters = () => [
    new AuthorizedStorehouseDropDownMenuConfig(text('warehouse')),
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      OUT_DATE: text('sort.out_date'),
      COST: text('sort.amount'),
    }),
  ];
}

class FilterForm extends Form {
  getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('date')}),
      new FormFieldExamined(),
      choice(text('out_type'), 'outTypeId', new OutTypePicker()),
      choice(text('warehouse'), 'storehouseId', new StorehouseAuthorizedPicker()),
      person(text('manager'), 'managerId'),
      typed(text('remark'), 'remark'),
      new FormFieldTallySet(),
    ];
  }
}
