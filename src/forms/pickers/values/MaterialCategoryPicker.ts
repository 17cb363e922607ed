import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {TreeNode} from '@/core/util/trees';
import {toTreeValue, TreePicker} from '../TreePicker';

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
