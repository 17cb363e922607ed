import {t} from '@/i18n/translate';
import {DropDownMenuConfig, DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';
import {getHandbookMakeTypes} from './priceHandbooks';

/** The make types that a price book has prices for, asked for when the menu first opens. */
export class PriceHandbookProjectTypeDropDownMenuConfig extends DropDownMenuConfig {
  override readonly haveToGetDataAsync = true;

  constructor(private readonly handbookId: number) {
    const all = {makeTypeId: undefined, makeTypeName: undefined};
    super(t('business:price_handbook.project_type'), [
      new DropDownMenuItem(t('business:common.all'), all, true),
    ]);
  }

  override async getDataAsync() {
    const makeTypes = await getHandbookMakeTypes(this.handbookId);
    const toItem = ({id, name}: (typeof makeTypes)[number]) =>
      new DropDownMenuItem(name, {makeTypeId: id, makeTypeName: name});
    return [...this.data, ...makeTypes.map(toItem)];
  }
}
