import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {getPage} from '@/core/state/referenceLists';
import {t} from '@/i18n/translate';
import {DropDownMenuConfig, DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';

/** The storehouses that the user may use, asked for when the menu first opens. */
export class AuthorizedStorehouseDropDownMenuConfig extends DropDownMenuConfig {
  override readonly haveToGetDataAsync = true;

  constructor(
    title = t('business:dropdown_menu.storehouse.title'),
    private readonly idFieldName = 'storehouseId',
    private readonly nameFieldName = 'storehouseName',
  ) {
    const unlimited = {[idFieldName]: undefined, [nameFieldName]: undefined};
    super(title, [new DropDownMenuItem(t('business:dropdown_menu.storehouse.unlimited'), unlimited, true)]);
  }

  override async getDataAsync() {
    const {data} = await getPage<{id: number; stoName: string}>(ServerEndpoints.queryStorehouseAuthorized);
    const toItem = ({id, stoName}: {id: number; stoName: string}) =>
      new DropDownMenuItem(stoName, {[this.idFieldName]: id, [this.nameFieldName]: stoName});
    return [...this.data, ...data.map(toItem)];
  }
}
