import {TLImageData} from '@/core/files/TLImageData';
import {uploadSuccessResultToImageData} from '@/core/files/toImageData';
import type {UploadSuccessResult} from '@/core/files/UploadSuccessResult';

type Upload = (images: TLImageData[]) => Promise<ReadonlyMap<TLImageData, UploadSuccessResult>>;

/** A copy of a form's record in which all pictures are on the server. `upload` is called once, with all of them. */
export async function uploadFormImages<Values extends object>(values: Values, upload: Upload) {
  const results = await upload(Object.values(values).filter(isImageList).flat());
  const uploaded = Object.entries(values).map(([key, value]: [string, unknown]) => [
    key,
    isImageList(value) ? value.flatMap((image) => toUploaded(results.get(image))) : value,
  ]);
  return Object.fromEntries(uploaded) as Values;
}

function isImageList(value: unknown): value is TLImageData[] {
  return Array.isArray(value) && value[0] instanceof TLImageData;
}

const toUploaded = (result?: UploadSuccessResult) => (result ? [uploadSuccessResultToImageData(result)] : []);
