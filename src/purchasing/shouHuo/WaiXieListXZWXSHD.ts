import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {DEFAULT_FAVED_VALUES, DEFAULT_PAIED_VALUES} from '@/documents/display/segmentedValueLists';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice, days, FormFieldTallySet, person, status, typed} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {AreaPicker} from '@/forms/pickers/values/customerPickers';
import {PayModePicker} from '@/forms/pickers/values/orderPickers';
import type {OutsourcingOrder} from '../waiXie/OutsourcingOrder';
import {WaiXieDetail} from '../waiXie/WaiXieDetail';

const text = textsBelow('business:document_list.wai_xie');

/** The outsourcing orders of which something is still to come back, by the day on which it is due. */
export class WaiXieListXZWXSHD extends DocumentList<OutsourcingOrder> {
  override documentName = text('title');
  override card = WaiXieListXZWXSHDItem;
  override documentDetail = new WaiXieDetail();
  override endPoint = ServerEndpoints.waiXieListXZWXSHD;
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new FilterForm();
  override days = new ListDays({
    title: text('filter.delivery_date'),
    startField: 'gatherStartDate',
    endField: 'gatherEndDate',
    isLimited: false,
  }).ofWhatWaits();
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      EST_NAME: text('sort.company'),
      COOPER_DATE: text('sort.date'),
    }),
  ];

  constructor() {
    super('WaiXieListXZWXSHD');
  }
}

const cardText = textsBelow('components:document_list.xzwxshd_item');

const WaiXieListXZWXSHDItem = createPlainCard<OutsourcingOrder>((order) => ({
  billCode: order.cooperBillCode,
  title: order.cooperator,
  infos: [
    {title: cardText('delivery_date'), desc: order.gatherDate},
    {title: cardText('delivery_require'), desc: order.gatherRequire},
    {title: cardText('summary'), desc: order.description},
  ],
}));

class FilterForm extends Form {
  override getFields() {
    return [
      days(text('filter.delivery_date'), 'gather'),
      status(text('filter.payment_status'), 'paied', DEFAULT_PAIED_VALUES()),
      status(text('filter.discount_status'), 'faved', DEFAULT_FAVED_VALUES()),
      choice(text('filter.area'), 'areaId', new AreaPicker()),
      choice(text('filter.payment_method'), 'payModeId', new PayModePicker()),
      person(text('filter.salesman'), 'managerId'),
      person(text('filter.creator'), 'createrId'),
      typed(text('filter.summary'), 'content'),
      new FormFieldTallySet(),
    ];
  }
}
