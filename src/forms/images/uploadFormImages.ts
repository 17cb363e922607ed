import {TLImageData} from '@/core/files/TLImageData';

type Uploaded = ReadonlyMap<TLImageData, TLImageData>;
type Upload = (images: TLImageData[]) => Promise<Uploaded>;

/** A copy of a form's record in which all pictures are on the server, wherever it holds them. `upload` is called once. */
export async function uploadFormImages<Values extends object>(values: Values, upload: Upload) {
  return replaceImages(values, await upload(findImages(values))) as Values;
}

export function findImages(value: unknown): TLImageData[] {
  if (value instanceof TLImageData) return [value];
  return Array.isArray(value) || isRecord(value) ? Object.values(value).flatMap(findImages) : [];
}

function replaceImages(value: unknown, uploaded: Uploaded): unknown {
  if (value instanceof TLImageData) return uploaded.get(value);
  if (Array.isArray(value)) return value.map((one) => replaceImages(one, uploaded));
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, one]) => [key, replaceImages(one, uploaded)]));
}

const isRecord = (value: unknown): value is object =>
  Boolean(value) && Object.getPrototypeOf(value) === Object.prototype;
