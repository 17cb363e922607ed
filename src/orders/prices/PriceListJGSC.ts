import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import {createPlainCard} from '@/documents/cards/createCard';
import {getPriceText, type PriceItem} from './PriceItem';
import {PriceList} from './PriceList';
import {getPriceImage} from './PriceListItem';

/** The prices of one make type: its name stands above them. */
export class PriceListJGSC extends PriceList {
  override card = PriceListItemJGSC;
  override quickFilters = () => [];
}

const PriceListItemJGSC = createPlainCard<PriceItem>((price) => ({
  image: getPriceImage(price),
  title: StringUtils.join(' ', price.productName, price.specification),
  infos: [
    {
      title: t('components:price_item_jgsc.unit_price'),
      desc: getPriceText(price),
      descColorScheme: 'primary',
    },
  ],
}));
