import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {cardSection} from '@/documents/details/cardSection';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import {GenericDetailItemUtils} from '@/documents/details/GenericDetailItemUtils';
import {withUnit, type PriceItem} from './PriceItem';

const {BaseInfo, Photos} = GenericDetailItemUtils;
const text = textsBelow('business:price_detail');

/** One price. The list knows all of it. */
export class PriceDetail extends DocumentDetail<PriceItem> {
  protected override getSections(price: PriceItem) {
    const photo = LoginDataServiceUtils.getFileUri(price.imageBig);
    return [
      cardSection([Photos(photo ? [{url: photo}] : undefined)]),
      cardSection([
        BaseInfo(
          undefined,
          price.makeTypeName,
          [{value: withUnit(price.price, price.unit), colorScheme: 'primary'}],
          undefined,
          [
            {title: text('material'), desc: price.productName},
            {title: text('specification'), desc: price.specification},
          ],
        ),
      ]),
    ];
  }
}
