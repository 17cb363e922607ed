import {TLImageData} from '@/core/files/TLImageData';

type Uploaded = ReadonlyMap<TLImageData, TLImageData>;
type Upload = (images: TLImageData[]) => Promise<Uploaded>;

/** A form's record in which all pictures are on the server, wherever it holds them. `upload` is called once. */
export async function uploadFormImages<Values extends object>(values: Values, upload: Upload) {
  return replaceImages(values, await upload(findImages(values))) as Values;
}

/** An order of many lines holds thousands of values: only lists and plain records are looked into. */
export function findImages(value: object): TLImageData[] {
  if (value instanceof TLImageData) return [value];
  const isHolder = Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
  return isHolder ? Object.values(value).filter(isObject).flatMap(findImages) : [];
}

/** What holds no pictures stays the same object. */
function replaceImages(value: unknown, uploaded: Uploaded): unknown {
  if (value instanceof TLImageData) return uploaded.get(value);
  if (!isObject(value) || findImages(value).length === 0) return value;
  if (Array.isArray(value)) return value.map((one) => replaceImages(one, uploaded));
  return Object.fromEntries(Object.entries(value).map(([key, one]) => [key, replaceImages(one, uploaded)]));
}

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;
