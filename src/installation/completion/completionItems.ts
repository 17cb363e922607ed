import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {textsBelow} from '@/i18n/textsBelow';
import type {YesNo} from '@/documents/Bill';
import type {InstallationItem, InstallationOrder} from '../anZhuang/InstallationOrder';
import type {PhotographedItem} from './CompletionPhotos';

/** An item that is completed, or no longer counts as completed, while it is switched on. */
export type Switched<Item> = Item & {switchValue: boolean};

export const switchedOn = <Item>(items: Switched<Item>[]) => items.filter(({switchValue}) => switchValue);

/** Also what is only begun, if it was photographed: nobody can take such photos later. */
export const isToStore = ({switchValue, completionImages}: Switched<PhotographedItem>) =>
  switchValue || completionImages.some((photo) => !(photo instanceof TLImageDataRemote));

/** How far an order is once the items with these ids are completed ("Y"), or open again. */
export function getProgress(
  order: InstallationOrder,
  changed: ReadonlySet<number>,
  comp: YesNo,
): Pick<InstallationOrder, 'comp' | 'items'> {
  const items = (order.items ?? []).map((item) => (changed.has(item.id) ? {...item, comp} : item));
  const isDone = (item: InstallationItem) => item.comp === 'Y';
  return {items, comp: items.every(isDone) ? 'Y' : items.some(isDone) ? 'P' : 'N'};
}

export const itemText = textsBelow('components:form_view_item_setup_projects');

type ShownItem = Omit<InstallationItem, 'completionImages'>;

/** How an item reads where it is completed. */
export const getItemText = (item: ShownItem) => ({
  heading: item.projectName,
  picture: getPicture(item),
  lines: [
    {title: itemText('content'), desc: item.content},
    {title: itemText('material'), desc: item.productName},
    {title: itemText('specification'), desc: item.specification},
    {title: itemText('make_requirements'), desc: item.makeRequire},
    {title: itemText('current_setup'), desc: item.currentSetupQuantity},
    {title: itemText('remark'), desc: item.remark},
  ],
});

/** Photos have less room beside a picture of the item. */
export const getPhotoColumns = (item: ShownItem) => (getPicture(item) ? 3 : 4);

function getPicture({imageBig, imageSmall}: ShownItem) {
  const uri = LoginDataServiceUtils.getFileUri(imageBig);
  const previewUri = LoginDataServiceUtils.getFileUri(imageSmall);
  return uri || previewUri ? {uri, previewUri} : undefined;
}
