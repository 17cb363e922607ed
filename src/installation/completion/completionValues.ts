import {accessoriesToImageDatas} from '@/core/files/toImageData';
import {mergeFiles} from '@/core/files/UploadSuccessResultUtils';
import type {UploadSuccessResult} from '@/core/files/UploadSuccessResult';
import {DateUtils} from '@/core/dates/DateUtils';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import type {CompletionValues} from './AnZhuangWanGongForm';
import type {PhotographedItem} from './CompletionPhotos';

/** A photo of an installed item, as a completion sends it. */
export type SetupCompletionImage = UploadSuccessResult & {extId: number; uploadTime: string};

export const getNow = () => DateUtils.dateToString(new Date(), 'YYYY-MM-DD HH:mm');

/** The form offers all that isn't completed yet. */
export const toCompletionValues = (order: InstallationOrder): CompletionValues => ({
  setupBillCode: order.setupBillCode,
  businessBillCode: order.businessBillCode,
  customerName: order.customerName,
  setupIdStr: order.setupIdStr,
  setupNameStr: order.setupNameStr,
  realDate: getNow(),
  items: toPhotographedItems(order)
    .filter(({comp}) => comp !== 'Y')
    .map((item) => ({...item, switchValue: true})),
});

/**
 * What every way to store a completion sends: a filled form on top of what its order has become while it was open, as
 * the server keeps just the installers and photos that are sent. The photos are uploaded by now.
 */
export function toCompletionBody(
  values: CompletionValues,
  before: InstallationOrder,
  current: InstallationOrder,
) {
  const {setupIdStr, setupNameStr} = values.setupIdStr === before.setupIdStr ? current : values;
  return {setupIdStr, setupNameStr, ...toPhotosBody(values.items, before, current)};
}

/** The photos of the given items, which replace those that the server has of them. */
export function toPhotosBody(
  photographed: PhotographedItem[],
  before: InstallationOrder,
  current: InstallationOrder,
) {
  const now = getNow();
  // By its path, as an edited remark makes another picture of it.
  const times = new Map(getStoredPhotos(current).map(({filePath, uploadTime}) => [filePath, uploadTime]));
  return {
    id: current.id,
    itemIdStr: photographed.map(({id}) => id).join(';'),
    completionImages: photographed.flatMap(({id, completionImages}) =>
      mergeFiles(completionImages, getPhotosOf(id, before), getPhotosOf(id, current)).map(
        (photo): SetupCompletionImage => ({
          ...photo,
          extId: id,
          uploadTime: times.get(photo.filePath) || now,
        }),
      ),
    ),
  };
}

export const getPhotosOf = (itemId: number, {items}: InstallationOrder) =>
  items?.find(({id}) => id === itemId)?.completionImages;

/** The items of an order with their photos as forms hold them. */
export const toPhotographedItems = ({items}: InstallationOrder) =>
  (items ?? []).map((item): PhotographedItem => ({
    ...item,
    completionImages: accessoriesToImageDatas(item.completionImages),
  }));

/** All that the server has of an installation. */
export const getStoredPhotos = ({items}: InstallationOrder) =>
  (items ?? []).flatMap(({completionImages}) => completionImages ?? []);
