import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {imageBigImageSmallToImageModel} from '@/documents/details/ImageModelUtils';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice, FormFieldTallySet, FormFieldTimeIntervalLimited, typed} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {getTotalAmount} from '../PriceAmountUtils';
import type {BusinessOrderItem} from '../yeWu/BusinessOrder';
import {MakeTypePicker} from './MakeTypePicker';

/** An item that was ordered before, with the day of its order. */
export type TradedItem = BusinessOrderItem & {orderDate?: string};

const text = textsBelow('business:transaction_history');

/** What one customer has ordered before (交易历史), to be ordered again. */
export class YeWuItemsListJYLS extends DocumentList<TradedItem> {
  override documentName = text('document_name');
  override card = JiaoYiLiShiListItem;
  override endPoint = ServerEndpoints.yeWuItemListJYLS;
  override searchPlaceholder = text('summary');
  override filterForm = () => new FilterForm();
  override days = new ListDays({title: text('order_date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      ORDER_DATE_D: text('sort.order_date'),
      BILL_CODE_D: text('sort.bill_code'),
    }),
  ];

  constructor(initialParams: {estId?: number; originType: 'SELECT'}) {
    super('YeWuItemListJYLS', initialParams);
  }
}

const cardText = textsBelow('components:business_item');

const JiaoYiLiShiListItem = createPlainCard<TradedItem>((item) => {
  const {width, height, lengthType, priceType, amount, unit} = item;
  const total = getTotalAmount(width, height, lengthType, priceType, amount) || undefined;
  return {
    image: imageBigImageSmallToImageModel(item.imageBig, item.imageSmall),
    title: item.makeTypeName,
    subTitle: StringUtils.join('/', StringUtils.amountToString(item.unitPrice), unit),
    infos: [
      {title: cardText('order_date'), desc: item.orderDate},
      {title: cardText('content'), desc: item.finishedContent},
      {title: cardText('material'), desc: item.productName},
      {title: cardText('specification'), desc: item.specification},
      {title: cardText('total_amount'), desc: DocumentContentUtils.amountWithUnit(total, unit)},
      {title: cardText('make_requirements'), desc: item.makeRequire},
    ].filter(({desc}) => desc),
  };
});

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('order_date')}),
      choice(text('filter.project_type'), 'makeTypeId', new MakeTypePicker()),
      typed(text('filter.content'), 'content'),
      typed(text('filter.material'), 'productName'),
      typed(text('filter.specification'), 'specification'),
      typed(text('filter.make_requirements'), 'makeRequire'),
      new FormFieldTallySet(),
    ];
  }
}
