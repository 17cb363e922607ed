/** Trees from the server's flat lists (departments, material categories, make types), and back. */

export type TreeNode = {id: number | string; pid?: number | string | null; level?: number};
export type Tree<Node> = {node: Node; childs: Tree<Node>[]};

/**
 * The trees of a flat list; a node whose parent is not in the list is a root. Each node learns its `level`.
 * Nodes that are each other's parents hang from no root and are left out.
 */
export function nodesToTrees<Node extends TreeNode>(nodes: Node[]): Tree<Node>[] {
  const ids = new Set(nodes.map(({id}) => id));
  const isRoot = ({pid}: Node) => pid === undefined || pid === null || !ids.has(pid);
  const childrenOf = new Map<Node['pid'], Node[]>(nodes.map(({id}) => [id, []]));
  for (const node of nodes) if (!isRoot(node)) childrenOf.get(node.pid)?.push(node);
  const toTree =
    (level: number) =>
    (node: Node): Tree<Node> => {
      node.level = level;
      const children = childrenOf.get(node.id) ?? [];
      childrenOf.delete(node.id); // of two nodes with one id, the first has the children
      return {node, childs: children.map(toTree(level + 1))};
    };
  return nodes.filter(isRoot).map(toTree(0));
}

/** Appends the nodes of the trees to `output`, each before its children. */
export function treesToNodes<Node>(trees: Tree<Node>[], output: Node[]) {
  for (const {node, childs} of trees) {
    output.push(node);
    treesToNodes(childs, output);
  }
}

type Id = number | string;
export type HierarchyItem = {_id: Id; _parentId: Id};
export type HierarchyBranch<Item> = Item & {_children: HierarchyBranch<Item>[]};
export type LevelItem = HierarchyItem & {_level: number; _hasChildren: boolean};

/** The items below a parent, each with its own below it. An item never stands below itself. */
export function buildHierarchy<Item extends HierarchyItem>(
  items: Item[],
  parentId: Id = 0,
): HierarchyBranch<Item>[] {
  const below = (parent: Id, above: ReadonlySet<Id>): HierarchyBranch<Item>[] =>
    items
      .filter((item) => item._parentId === parent && !above.has(item._id))
      .map((item) => ({...item, _children: below(item._id, new Set([...above, item._id]))}));
  return below(parentId, new Set([parentId]));
}

export function itemsWithChildrenToItemsWithLevel<Item extends HierarchyItem>(
  branches: HierarchyBranch<Item>[],
  level = 0,
): LevelItem[] {
  return branches.flatMap(({_id, _parentId, _children}) => [
    {_id, _parentId, _level: level, _hasChildren: _children.length > 0},
    ...itemsWithChildrenToItemsWithLevel(_children, level + 1),
  ]);
}
