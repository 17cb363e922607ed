import {
  buildHierarchy,
  itemsWithChildrenToItemsWithLevel,
  nodesToTrees,
  treesToNodes,
  type TreeNode,
} from './trees';

test('departments come out in order, each below its parent; a circle of parents is left out', () => {
  const departments = [
    {id: 3, pid: 2},
    {id: 1, pid: 99}, // its parent is not in the list
    {id: 2, pid: 1},
    {id: 4},
    {id: 5, pid: 6},
    {id: 6, pid: 5},
  ];
  const inOrder: TreeNode[] = [];
  treesToNodes(nodesToTrees<TreeNode>(departments), inOrder);
  expect(inOrder.map(({id, level}) => [id, level])).toEqual([
    [1, 0],
    [2, 1],
    [3, 2],
    [4, 0],
  ]);
});

test('make types keep their level, also when one names itself as its parent', () => {
  const items = [
    {_id: 1, _parentId: 0},
    {_id: 2, _parentId: 1},
    {_id: 2, _parentId: 2},
  ];
  expect(itemsWithChildrenToItemsWithLevel(buildHierarchy(items))).toEqual([
    {_id: 1, _parentId: 0, _level: 0, _hasChildren: true},
    {_id: 2, _parentId: 1, _level: 1, _hasChildren: false},
  ]);
});
