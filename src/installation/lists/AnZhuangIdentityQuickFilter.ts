import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {DropDownMenuConfig, DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';

const text = textsBelow('business:quick_filter');

type Person = {stafferId?: number; stafferName?: string};

/** Each entry sets both roles: so the choice of one takes the other away. */
const inRole = (manager: Person = {}, installer: Person = {}) => ({
  managerId: manager.stafferId,
  managerName: manager.stafferName,
  setupId: installer.stafferId,
  setupName: installer.stafferName,
});

/** Narrows a list to the orders that the user manages, or installs. */
export class AnZhuangIdentityQuickFilter extends DropDownMenuConfig {
  /** Orders that wait for installers have none. */
  constructor(withoutInstaller = false) {
    const me = LoginDataServiceUtils.getStaffer();
    const items = [
      new DropDownMenuItem(text('all'), inRole(), true),
      new DropDownMenuItem(text('i_am_manager'), inRole(me)),
      new DropDownMenuItem(text('i_am_installer'), inRole(undefined, me)),
    ];
    super(text('title'), withoutInstaller ? items.slice(0, 2) : items);
  }
}
