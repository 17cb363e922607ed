import {textsBelow} from '@/i18n/textsBelow';
import {createPlainCard} from '@/documents/cards/createCard';
import {imageBigImageSmallToImageModel} from '@/documents/details/ImageModelUtils';
import {getPriceText, type PriceItem} from './PriceItem';

const text = textsBelow('components:price_item');

/** The small picture is all that prices need: a press shows the same one. */
export const getPriceImage = ({imageSmall}: PriceItem) =>
  imageBigImageSmallToImageModel(imageSmall, imageSmall);

export const PriceListItem = createPlainCard<PriceItem>((price) => ({
  image: getPriceImage(price),
  title: price.makeTypeName,
  subTitle: getPriceText(price),
  infos: [
    {title: text('material'), desc: price.productName},
    {title: text('specification'), desc: price.specification},
  ],
}));
