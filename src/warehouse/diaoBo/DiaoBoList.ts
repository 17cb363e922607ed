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
import {DiaoBoDetail} from './DiaoBoDetail';
import {DiaoBoListItem} from './DiaoBoListItem';
import {diaoBoOperations} from './diaoBoOperations';
import type {StockTransferBill} from './StockTransferBill';

const text = textsBelow('business:documents.diaobo_dan');

/** Stock transfers (调拨单). */
export class DiaoBoList extends DocumentList<StockTransferBill> {
  override documentName = text('title');
  override card = DiaoBoListItem;
  override documentDetail = new DiaoBoDetail();
  override endPoint = ServerEndpoints.DiaoBoDanList;
  override summaryEndPoint = ServerEndpoints.queryDiaoBoDanListSummary;
  override summaryTiles = billTiles(OperationService.showStorageCost);
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new FilterForm();
  override operations = diaoBoOperations;
  override createModuleCode = 'XZDBD';
  override days = new ListDays({title: text('filter.date')});
  override quickFilters = () => [
    new AuthorizedStorehouseDropDownMenuConfig(text('filter.from_storehouse'), 'fromStoId', 'fromStoName'),
    new AuthorizedStorehouseDropDownMenuConfig(text('filter.to_storehouse'), 'toStoId', 'toStoName'),
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      ALLO_DATE: text('sort.allo_date'),
    }),
  ];
}

class FilterForm extends Form {
  getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('filter.date')}),
      new FormFieldExamined(),
      choice(text('filter.from_storehouse'), 'fromStoId', new StorehouseAuthorizedPicker()),
      choice(text('filter.to_storehouse'), 'toStoId', new StorehouseAuthorizedPicker()),
      person(text('filter.manager'), 'managerId'),
      typed(text('filter.description'), 'description'),
      new FormFieldTallySet(),
    ];
  }
}
