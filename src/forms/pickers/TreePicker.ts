import {nodesToTrees, treesToNodes, type TreeNode} from '@/core/util/trees';
import type {PickerValue} from '@/core/util/PickerValue';
import {ServerPicker} from './ServerPicker';

/** Rows that stand below each other: each follows its parent, and its place shows before its name. */
export abstract class TreePicker<Row extends TreeNode> extends ServerPicker<Row> {
  protected override arrange(rows: Row[]) {
    const arranged: Row[] = [];
    treesToNodes(nodesToTrees(rows), arranged);
    return arranged;
  }
}

export function toTreeValue(label: string, {id, level = 0}: TreeNode): PickerValue {
  return {label, value: id, labelWithPrefix: level ? `${' '.repeat(3 * level)}|__${label}` : label};
}
