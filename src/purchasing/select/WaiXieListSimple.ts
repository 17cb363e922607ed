import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {createPlainCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {
  DEFAULT_CHECKED_VALUES,
  DEFAULT_FAVED_VALUES,
  DEFAULT_GATHERED_VALUES,
  DEFAULT_PAIED_VALUES,
} from '@/documents/display/segmentedValueLists';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {
  choice,
  days,
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  status,
  typed,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {AreaPicker} from '@/forms/pickers/values/customerPickers';
import {PayModePicker} from '@/forms/pickers/values/orderPickers';
import type {OutsourcingOrder} from '../waiXie/OutsourcingOrder';

const text = textsBelow('business:wai_xie_list');

/** Outsourcing orders of any date, where another document refers to some. */
export class WaiXieListSimple extends DocumentList<OutsourcingOrder> {
  override documentName = text('document_name');
  override card = WaiXieListSimpleItem;
  override endPoint = ServerEndpoints.WaiXieDanList;
  override searchPlaceholder = text('search_placeholder');
  override quickFilters = () => [
    new ListDays({title: text('filter.date')}).createDropDown(),
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.code'),
      EST_NAME: text('sort.cooperator'),
      COOPER_DATE: text('sort.date'),
    }),
  ];
  override filterForm = (): Form => new FilterForm();

  constructor(code = 'WXD_SIMPLE', initialParams?: Params) {
    super(code, initialParams);
  }
}

const {amountOf} = DocumentContentUtils;
const cardText = textsBelow('components:document_list.wai_xie_item');

const WaiXieListSimpleItem = createPlainCard<OutsourcingOrder>((order) => ({
  billCode: order.cooperBillCode,
  title: order.cooperator,
  debt: order.debtCost ? cardText('debt_amount', amountOf(order.debtCost)) : undefined,
  infos: [
    {title: cardText('coop_date'), desc: order.cooperDate},
    {title: cardText('description'), desc: order.description},
  ],
}));

const filterText = textsBelow('business:wai_xie_list.filter');

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: filterText('date')}),
      days(filterText('examine_date'), 'examine'),
      new FormFieldExamined(),
      new FormFieldFilterCustomer({title: filterText('cooperator'), customerType: 'COOPERATOR'}),
      status(filterText('gather_status'), 'gathered', DEFAULT_GATHERED_VALUES()),
      status(filterText('check_status'), 'checked', DEFAULT_CHECKED_VALUES()),
      status(filterText('payment_status'), 'paied', DEFAULT_PAIED_VALUES()),
      status(filterText('discount_status'), 'faved', DEFAULT_FAVED_VALUES()),
      choice(filterText('area'), 'areaId', new AreaPicker()),
      choice(filterText('payment_method'), 'payModeId', new PayModePicker()),
      person(filterText('sales_staff'), 'managerId'),
      person(filterText('creator'), 'createrId'),
      typed(filterText('summary'), 'content'),
      new FormFieldTallySet(),
    ];
  }
}
