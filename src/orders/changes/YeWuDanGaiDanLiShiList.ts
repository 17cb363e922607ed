import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {amountTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DEFAULT_DATE_FLAGS} from '@/documents/filters/TimeIntervalQuickFilter';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice, FormFieldTallySet} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {MyDepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {YeWuDanGaiDanLiShiDetail} from './YeWuDanGaiDanLiShiDetail';

/** One change of a sales order. The texts say what a value was and what it is now; what hasn't changed has none. */
export type OrderChangeLog = {
  id?: number;
  billId?: number;
  billCode?: string;
  customerName?: string;
  orderDate?: string;
  /** Stands where the time of the change is shown. */
  updateName?: string;
  cost?: string;
  favCost?: string;
  opAmouStr?: string;
  areaStr?: string;
  circStr?: string;
  lengStr?: string;
};

const text = textsBelow('business:document_list.ye_wu_dan_gai_dan');

/** What has been changed on sales orders (改单历史). Users who may only query recent data see all of it, too. */
export class YeWuDanGaiDanLiShiList extends DocumentList<OrderChangeLog> {
  override documentName = text('title');
  override card = YeWuDanGaiDanLiShiListItem;
  override documentDetail = new YeWuDanGaiDanLiShiDetail();
  override endPoint = ServerEndpoints.YeWuDanGaiDanLiShiList;
  override summaryEndPoint = ServerEndpoints.QueryYeWuDanGaiDanLiShiListSummary;
  override summaryTiles = [
    amountTile('addCost', text('amount_increase')),
    amountTile('subCost', text('amount_decrease')),
    amountTile('incCost', text('increase_amount')),
  ];
  override searchPlaceholder = text('filter.search_placeholder');
  override filterForm = () => new FilterForm();
  override days = new ListDays({
    title: text('filter.date'),
    flags: DEFAULT_DATE_FLAGS,
    preset: 'today',
    isLimited: false,
  });
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      ORDER_DATE: text('sort.order_date'),
      EST_NAME: text('sort.customer'),
    }),
  ];

  override createDocumentKey({id, billId}: Pick<OrderChangeLog, 'id' | 'billId'>) {
    return `${id}_${billId}_${this.documentUniqueID}`;
  }
}

const cardText = textsBelow('components:document_list.ye_wu_dan_gai_dan_li_shi');

const YeWuDanGaiDanLiShiListItem = createPlainCard<OrderChangeLog>((log) => {
  const changes = [
    log.cost && cardText('change_items.discounted_amount'),
    log.favCost && cardText('change_items.favor_amount'),
    log.opAmouStr && cardText('change_items.piece_count'),
    log.areaStr && cardText('change_items.area'),
    log.circStr && cardText('change_items.circumference'),
    log.lengStr && cardText('change_items.length'),
  ];
  return {
    billCode: log.billCode,
    title: log.customerName,
    infos: [
      {title: cardText('info_labels.change_time'), desc: log.updateName},
      {title: cardText('info_labels.order_date'), desc: log.orderDate},
      {title: cardText('info_labels.change_content'), desc: changes.filter(Boolean).join('、')},
    ],
  };
});

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeInterval({title: text('filter.date')}),
      choice(text('filter.department'), 'deptId', new MyDepartmentPicker()),
      new FormFieldTallySet(),
    ];
  }
}
