/*
 * Checks that the toolbar builds its drop-downs once per configuration object, not once per
 * render, and vanishes when a new configuration has none.
 */
import {render, screen} from '@testing-library/react-native';
import {DropDownMenuConfig, DropDownMenuItem} from '../filters/DropDownMenuConfig';
import {DocumentListQuickFilterConfig} from '../lists/listConfigs';
import {TLDocumentListTopToolbar} from './TLDocumentListTopToolbar';

/**
 * Numbers its titles by call, so a menu that was built again would give itself away as "Sort 2".
 */
class NewMenusEachTime extends DocumentListQuickFilterConfig {
  calls = 0;
  override getDropDownMenuConfig() {
    this.calls += 1;
    return [
      new DropDownMenuConfig(`Sort ${this.calls}`, [new DropDownMenuItem('Amount', {sortType: 'COST'})]),
    ];
  }
}

test('keeps its drop-downs while the parameters change, until the list has others', () => {
  const ignore = () => {};
  const toolbar = (quickFilterConfig: DocumentListQuickFilterConfig, sortType?: string) => (
    <TLDocumentListTopToolbar
      params={{sortType}}
      quickFilterConfig={quickFilterConfig}
      onChangeParams={ignore}
      onPressFilter={ignore}
    />
  );
  const menus = new NewMenusEachTime([]);
  const {rerender} = render(toolbar(menus));
  // Same configuration, other parameters: the title must stay while the chosen entry follows.
  rerender(toolbar(menus, 'COST'));
  expect(screen.getByRole('combobox')).toHaveAccessibleName('Sort 1: Amount');
  // Neither drop-downs nor a filter button are left, so nothing is drawn.
  rerender(toolbar(new DocumentListQuickFilterConfig([])));
  expect(screen.toJSON()).toBeNull();
});
