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
import {MakeTypePicker} from '@/orders/items/MakeTypePicker';
import {getTotalAmount} from '@/orders/PriceAmountUtils';
import type {OutsourcingOrderItem} from './OutsourcingItem';

/** An item that was outsourced before, with the day of its order. */
type EarlierItem = OutsourcingOrderItem & {cooperDate?: string};

const text = textsBelow('business:document_list.wai_xie_item');

/** What one supplier has made before, to be made again. */
export class WaiXieItemList extends DocumentList<EarlierItem> {
  override documentName = text('title');
  override card = WaiXieItemListItem;
  override endPoint = ServerEndpoints.cooperItemList;
  override searchPlaceholder = text('search.placeholder');
  override filterForm = () => new FilterForm();
  override days = new ListDays({title: text('filter.date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      COOPER_DATE_D: text('sort.date_desc'),
      COOPER_DATE_A: text('sort.date_asc'),
      BILL_CODE_D: text('sort.bill_code_desc'),
      BILL_CODE_A: text('sort.bill_code_asc'),
    }),
  ];

  constructor(initialParams: {cooperatorId: number}) {
    super('WaiXieItemList', initialParams);
  }
}

const cardText = textsBelow('components:document_list.waixie_item');

const WaiXieItemListItem = createPlainCard<EarlierItem>((item) => {
  const {width, height, lengthType, priceType, amount, unit} = item;
  const total = getTotalAmount(width, height, lengthType, priceType, amount);
  return {
    image: imageBigImageSmallToImageModel(item.imageBig, item.imageSmall),
    title: item.makeTypeName,
    subTitle: StringUtils.join('/', StringUtils.amountToString(item.unitPrice), unit),
    infos: [
      {title: cardText('coop_date'), desc: item.cooperDate},
      {title: cardText('content'), desc: item.finishedContent},
      {title: cardText('material'), desc: item.productName},
      {title: cardText('specification'), desc: item.specification},
      {title: cardText('total_amount'), desc: DocumentContentUtils.amountWithUnit(total, unit)},
      {title: cardText('make_require'), desc: item.makeRequire},
    ].filter(({desc}) => desc),
  };
});

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('filter.date')}),
      choice(text('filter.project_type'), 'makeTypeId', new MakeTypePicker()),
      typed(text('filter.content'), 'content'),
      typed(text('filter.material'), 'productName'),
      typed(text('filter.specification'), 'specification'),
      typed(text('filter.make_requirements'), 'makeRequire'),
      new FormFieldTallySet(),
    ];
  }
}
