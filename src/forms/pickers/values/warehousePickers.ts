import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {TreeNode} from '@/core/util/trees';
import {t} from '@/i18n/translate';
import {ServerPicker} from '../ServerPicker';
import {toTreeValue, TreePicker} from '../TreePicker';

/** The warehouses that the user may work with. */
export class StorehouseAuthorizedPicker extends ServerPicker<{id: number; stoName: string}> {
  constructor() {
    super({
      name: t('business:storehouse_authorized_picker.title'),
      endpoint: ServerEndpoints.queryStorehouseAuthorized,
      toValue: ({id, stoName}) => ({label: stoName, value: id}),
      searchHint: t('business:storehouse_authorized_picker.placeholder'),
    });
  }
}

/** What sort of material a product is. */
export class MaterialCategoryPicker extends TreePicker<TreeNode & {typeName: string}> {
  constructor() {
    super({
      name: 'MaterialCategoryPicker',
      endpoint: ServerEndpoints.queryMaterialCategory,
      method: 'get',
      toValue: (row) => toTreeValue(row.typeName, row),
    });
  }
}
