import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {buildHierarchy, itemsWithChildrenToItemsWithLevel} from '@/core/util/trees';
import {t} from '@/i18n/translate';
import type {YesNo} from '@/documents/Bill';
import {Picker, type PickerPage} from '@/forms/pickers/Picker';
import type {PriceType} from '@/forms/pickers/values/itemPickers';
import {MakeTypePickerItem} from './MakeTypePickerItem';

/** A kind of thing that the company makes (项目类型), and what new items of it begin with. */
export type MakeType = {
  id: number;
  typeName: string;
  parentId?: number | null;
  /** How items are priced. Empty where each item is asked for it. */
  pt?: PriceType | '' | null;
  /** The unit of a price per piece. */
  unit?: string;
  wcId?: number;
  wcName?: string;
  /** Whether items are made by others, designed, installed and delivered. */
  coop?: YesNo;
  desi?: YesNo;
  setu?: YesNo;
  deli?: YesNo;
  /** The tally set that makes such items for the others, and what it gets for that, in percent. */
  innerTsId?: number;
  innerTsName?: string;
  innerRate?: number;
};

/** Where a make type stands. One whose parent is missing stands nowhere, and can be chosen all the same. */
export type MakeTypeInTree = MakeType & {_level?: number; _hasChildren?: boolean};

type MakeTypePage = {searchKey?: string; pageNum?: number; pageSize?: number};

/** The make types as a tree, of which one leaf can be chosen. The server sends all of them at once. */
export class MakeTypePicker extends Picker<MakeTypeInTree> {
  readonly name = 'MakeTypePicker';
  private loaded: {searchKey?: string; rows: MakeTypeInTree[]} = {rows: []};

  constructor() {
    super({searchConfig: {placeholder: t('business:picker.make_type_placeholder')}, pageSize: 50});
  }

  override async getValues(params: Params = {}): Promise<PickerPage<MakeTypeInTree>> {
    const {searchKey, pageNum = 1, pageSize = 20} = params as MakeTypePage;
    const rows = await this.getRows(searchKey);
    const end = pageNum * pageSize;
    const data = rows
      .slice(end - pageSize, end)
      .map((extra) => ({label: extra.typeName, value: extra.id, extra}));
    return {data, hasNextPage: end < rows.length};
  }

  /** What is kept belongs to one search: a late answer to another never gives pages to this one. */
  private async getRows(searchKey?: string) {
    if (this.loaded.searchKey === searchKey && this.loaded.rows.length) return this.loaded.rows;
    const answer = await createHTTPTask<MakeType[] | null>(ServerEndpoints.makeTypeList, {searchKey}).promise;
    const rows = arrangeAsTree(answer ?? []);
    this.loaded = {searchKey, rows};
    return rows;
  }

  override getPickerViewItem() {
    return MakeTypePickerItem;
  }
}

/** Each before those below it. Those that hang from nothing come last. */
function arrangeAsTree(makeTypes: MakeType[]): MakeTypeInTree[] {
  const rest = new Map(makeTypes.map((makeType) => [makeType.id, makeType]));
  const nodes = makeTypes.map(({id, parentId}) => ({_id: id, _parentId: parentId || 0}));
  const inTree = itemsWithChildrenToItemsWithLevel(buildHierarchy(nodes)).flatMap(
    ({_id, _level, _hasChildren}) => {
      const makeType = rest.get(Number(_id));
      rest.delete(Number(_id));
      return makeType ? [{...makeType, _level, _hasChildren}] : [];
    },
  );
  return [...inTree, ...rest.values()];
}
