import type {AppNavigation} from '@/core/navigation/routes';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {countTile} from '@/documents/display/summaryItems';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {FormFieldTallySet, typed} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {moduleName} from '@/modules/moduleGroups';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {YeWuDetail} from '@/orders/yeWu/YeWuDetail';

const text = textsBelow('business:yewu_list');

/** The sales orders with items that others are to make, whatever their age. */
export class YeWuListYWXDYWD extends DocumentList<BusinessOrder> {
  override documentName = text('document_name');
  override documentListName = moduleName('YWXDYWD');
  override card = YeWuListYWXDYWDItem;
  override documentDetail = new YeWuDetail();
  override endPoint = ServerEndpoints.yeWuListYWXDYWD;
  override summaryEndPoint = ServerEndpoints.yeWuListSummaryYWXDYWD;
  override summaryTiles = [countTile('billCount', text('total_count'))];
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new FilterForm();
  override operations = () => (this.hideOperations ? [] : [new YeWuWaiXieOperation(true)]);
  override days = new ListDays({title: text('order_date'), isLimited: false}).ofWhatWaits();
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      ORDER_DATE_A: text('sort.order_date_asc'),
      ORDER_DATE_D: text('sort.order_date_desc'),
      DELIVER_DATE_A: text('sort.delivery_date_asc'),
      DELIVER_DATE_D: text('sort.delivery_date_desc'),
      EXAMINE_DATE_A: text('sort.review_date_asc'),
    }),
  ];

  constructor(private readonly hideOperations = false) {
    super('YeWuListYWXDYWD');
  }

  /**
   * An order is here until an outsourcing order counts, and again once that is taken back. Who only chooses an order is done
   * with the list by then.
   */
  override restsOnOthers() {
    return !this.hideOperations;
  }
}

export class YeWuGuanLiModuleYWXDYWD extends DocumentManageModule {
  override getDocumentList() {
    return new YeWuListYWXDYWD();
  }
}

/** Gives items of the order to a supplier. */
export class YeWuWaiXieOperation extends DocumentOperationRouter<BusinessOrder> {
  override readonly name = t('business:document_operation.create_outsource_order');
  override readonly type = 'none';
  override readonly colorScheme = 'gray';
  override readonly privilege = 'COOP_BILL';

  override isValid() {
    return true;
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<BusinessOrder>[]) {
    if (target) navigation.navigate('CreateWaiXieDan', {bindedBusinessBill: target});
  }
}

const cardText = textsBelow('components:document_list.business_order');

const YeWuListYWXDYWDItem = createDocumentCard<BusinessOrder>((order) => ({
  code: order.billCode,
  heading: DocumentContentUtils.nameWithLinkman(order.customerName, order.linkman),
  rows: [
    {title: cardText('order_date'), desc: order.orderDate},
    {title: cardText('delivery_date'), desc: order.deliverDate},
    {title: cardText('summary'), desc: order.description},
  ],
}));

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeInterval({title: text('order_date')}),
      typed(text('summary'), 'description'),
      new FormFieldTallySet(),
    ];
  }
}
