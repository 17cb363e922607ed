import type {Params} from '@/core/net/SimpleHTTPService';
import {t} from '@/i18n/translate';
import {ListPicker} from '@/forms/pickers/ListPicker';
import {getPriceHandbooks, type PriceHandbook} from './priceHandbooks';
import {PriceHandbookPickerItem} from './PriceHandbookPickerItem';

/** The price books of the company. */
export class PriceHandbookPicker extends ListPicker<PriceHandbook> {
  readonly name = t('business:picker.price_handbook.name');

  constructor() {
    super({searchConfig: {placeholder: t('business:picker.price_handbook.search_placeholder')}});
  }

  protected async getAll(params?: Params) {
    const handbooks = await getPriceHandbooks(params);
    return handbooks.map((extra) => ({label: extra.guideName, value: extra.id, extra}));
  }

  override getPickerViewItem() {
    return PriceHandbookPickerItem;
  }
}
