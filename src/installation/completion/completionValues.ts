import {accessoriesToImageDatas} from '@/core/files/toImageData';
import {addLaterFiles, imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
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

/** What every way to store a completion sends. The photos are on the server by now. */
export const toCompletionBody = (order: InstallationOrder, values: CompletionValues) => ({
  setupIdStr: values.setupIdStr,
  setupNameStr: values.setupNameStr,
  ...toPhotosBody(order, values.items),
});

/** The photos of the given items, which replace those that the server has of them. */
export function toPhotosBody(order: InstallationOrder, photographed: PhotographedItem[]) {
  const now = getNow();
  // By its path, as an edited remark makes another picture of it.
  const times = new Map(getStoredPhotos(order).map(({filePath, uploadTime}) => [filePath, uploadTime]));
  return {
    id: order.id,
    itemIdStr: photographed.map((item) => item.id).join(';'),
    completionImages: photographed.flatMap((item) =>
      imageDatasToUploadSuccessResults(item.completionImages).map((photo): SetupCompletionImage => ({
        ...photo,
        extId: item.id,
        uploadTime: times.get(photo.filePath) || now,
      })),
    ),
  };
}

/**
 * A filled form on top of what its order has become while it was open: the server keeps just the photos and installers
 * that are sent, and colleagues may have changed them since.
 */
export function bringUpToDate(
  values: CompletionValues,
  before: InstallationOrder,
  current: InstallationOrder,
): CompletionValues {
  const {setupIdStr, setupNameStr} = values.setupIdStr === before.setupIdStr ? current : values;
  return {...values, setupIdStr, setupNameStr, items: addLaterPhotos(values.items, before, current)};
}

/** The photographed items, also with the photos that were stored since the order was read. */
export function addLaterPhotos<Item extends PhotographedItem>(
  photographed: Item[],
  before: InstallationOrder,
  current: InstallationOrder,
) {
  const photosOf = ({items}: InstallationOrder, itemId: number) =>
    items?.find(({id}) => id === itemId)?.completionImages;
  return photographed.map((item) => ({
    ...item,
    completionImages: addLaterFiles(
      item.completionImages,
      photosOf(before, item.id),
      photosOf(current, item.id),
    ),
  }));
}

/** The items of an order with their photos as forms hold them. */
export const toPhotographedItems = ({items}: InstallationOrder) =>
  (items ?? []).map((item): PhotographedItem => ({
    ...item,
    completionImages: accessoriesToImageDatas(item.completionImages),
  }));

/** All that the server has of an installation. */
export const getStoredPhotos = ({items}: InstallationOrder) =>
  (items ?? []).flatMap(({completionImages}) => completionImages ?? []);
