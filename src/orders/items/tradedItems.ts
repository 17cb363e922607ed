import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {imageBigImageSmallToImageModel} from '@/documents/details/ImageModelUtils';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {choice, FormFieldTallySet, FormFieldTimeIntervalLimited, typed} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {getTotalAmount} from '../PriceAmountUtils';
import type {BusinessOrderItem} from '../yeWu/BusinessOrder';
import {MakeTypePicker} from './MakeTypePicker';

/** Items of earlier documents, to be ordered again: from the company by a customer, or by the company from a supplier. */

const cardText = textsBelow('components:business_item');

type TradedItem = Partial<BusinessOrderItem>;

/** `getDate` gives the row with the day of the item's document. Not everybody may see what was paid there. */
export const tradedItemCard = <Item extends TradedItem>(
  getDate: (item: Item) => {title: string; desc?: string},
  showsPrice = () => true,
) =>
  createPlainCard<Item>((item) => {
    const {width, height, lengthType, priceType, amount, unit} = item;
    const total = getTotalAmount(width, height, lengthType, priceType, amount) || undefined;
    return {
      image: imageBigImageSmallToImageModel(item.imageBig, item.imageSmall),
      title: item.makeTypeName,
      subTitle: StringUtils.join('/', showsPrice() && StringUtils.amountToString(item.unitPrice), unit),
      infos: [
        getDate(item),
        {title: cardText('content'), desc: item.finishedContent},
        {title: cardText('material'), desc: item.productName},
        {title: cardText('specification'), desc: item.specification},
        {title: cardText('total_amount'), desc: DocumentContentUtils.amountWithUnit(total, unit)},
        {title: cardText('make_requirements'), desc: item.makeRequire},
      ].filter(({desc}) => desc),
    };
  });

const text = textsBelow('business:transaction_history.filter');

export class TradedItemFilterForm extends Form {
  constructor(private readonly dateTitle: string) {
    super();
  }

  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: this.dateTitle}),
      choice(text('project_type'), 'makeTypeId', new MakeTypePicker()),
      typed(text('content'), 'content'),
      typed(text('material'), 'productName'),
      typed(text('specification'), 'specification'),
      typed(text('make_requirements'), 'makeRequire'),
      new FormFieldTallySet(),
    ];
  }
}
