import {useState} from 'react';
import type {TLImageData} from '@/core/files/TLImageData';
import {TLImageDataLocal} from '@/core/files/TLImageDataLocal';
import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {uploadFile, type UploadedFile} from '@/core/files/uploadFile';
import type {UploadSuccessResult} from '@/core/files/UploadSuccessResult';
import {imageDataToUploadSuccessResult} from '@/core/files/UploadSuccessResultUtils';
import {t} from '@/i18n/translate';
import type {LoadingModalController} from './useLoadingModal';

/**
 * The uploader of a screen. It sends the pictures that are not on the server yet, one at a time behind the overlay, and
 * gives the result of every picture in the given order. A failure ends it; the next try sends only the rest.
 */
export function useImageUploader() {
  const [uploader] = useState(createImageUploader);
  return uploader;
}

function createImageUploader() {
  /** The addresses of what was sent, by the id that a picture keeps when its remark changes. */
  const sent = new Map<string, UploadedFile>();
  const isNew = (image: TLImageData) => !(image instanceof TLImageDataRemote) && !sent.has(image.uniqueId);

  /** `counted` are the pictures among which the overlay counts: those that are sent, unless told otherwise. */
  return async (
    images: readonly TLImageData[],
    overlay: LoadingModalController,
    counted = images.filter(isNew),
  ) => {
    for (const image of images.filter(isNew)) {
      const abort = new AbortController();
      const count = {current: counted.indexOf(image) + 1, total: counted.length};
      overlay.showLoading(t('business:image_uploader.uploading_photo', count), () => abort.abort());
      const mime = (image instanceof TLImageDataLocal && image.mime) || '';
      sent.set(image.uniqueId, await uploadFile(image.uri, image.name, mime, abort));
    }
    const toResult = (image: TLImageData) =>
      image instanceof TLImageDataRemote
        ? imageDataToUploadSuccessResult(image)
        : describe(image, sent.get(image.uniqueId)!);
    return new Map(images.map((image) => [image, toResult(image)]));
  };
}

/** With what the user tells of the picture now: that may have changed since it was sent. */
function describe(image: TLImageData, {filePath, smallImg}: UploadedFile): UploadSuccessResult {
  const {name, remark, wcId, wcName, type} = image;
  return {fileName: name, filePath, smallImg: smallImg || '', fileDesc: remark, wcId, wcName, type};
}
