import {TLImageData} from '@/core/files/TLImageData';

type Uploaded = ReadonlyMap<TLImageData, TLImageData>;
type Upload = (images: TLImageData[]) => Promise<Uploaded>;

/** A copy of a form's record in which all pictures are on the server, those of its items, too. `upload` is called once. */
export async function uploadFormImages<Values extends object>(values: Values, upload: Upload) {
  return replaceImages(values, await upload(findImages(values)));
}

const findImages = (record: object): TLImageData[] =>
  Object.values(record).flatMap((value: unknown) => {
    if (isImageList(value)) return value;
    return isItemList(value) ? value.flatMap(findImages) : [];
  });

function replaceImages<Values extends object>(record: Values, uploaded: Uploaded): Values {
  const replaced = Object.entries(record).map(([key, value]: [string, unknown]) => {
    if (isImageList(value)) return [key, value.map((image) => uploaded.get(image))];
    const hasImages = isItemList(value) && value.some((item) => findImages(item).length);
    return [key, hasImages ? value.map((item) => replaceImages(item, uploaded)) : value];
  });
  return Object.fromEntries(replaced) as Values;
}

const isImageList = (value: unknown): value is TLImageData[] =>
  Array.isArray(value) && value[0] instanceof TLImageData;

const isItemList = (value: unknown): value is object[] =>
  Array.isArray(value) && value.every((item) => item && typeof item === 'object');
