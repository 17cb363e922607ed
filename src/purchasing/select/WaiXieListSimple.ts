import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import type {Form} from '@/forms/Form';
import type {OutsourcingOrder} from '../waiXie/OutsourcingOrder';
import {WaiXieFilterForm} from '../waiXie/WaiXieFilterForm';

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
  override filterForm = (): Form => new WaiXieFilterForm();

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
