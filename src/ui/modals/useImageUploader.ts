import {useState} from 'react';
import type {TLImageData} from '@/core/files/TLImageData';
import {TLImageDataLocal} from '@/core/files/TLImageDataLocal';
import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {uploadFile} from '@/core/files/uploadFile';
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
  const uploaded = new Map<TLImageData, UploadSuccessResult>();
  const findResult = (image: TLImageData) =>
    image instanceof TLImageDataRemote ? imageDataToUploadSuccessResult(image) : uploaded.get(image);

  return async (images: readonly TLImageData[], overlay: LoadingModalController) => {
    const results = new Map<TLImageData, UploadSuccessResult>();
    const total = images.filter((image) => !findResult(image)).length;
    let current = 0;
    for (const image of images) {
      let result = findResult(image);
      if (!result) {
        const abort = new AbortController();
        const title = t('business:image_uploader.uploading_photo', {current: ++current, total});
        overlay.showLoading(title, () => abort.abort());
        result = await upload(image, abort);
        uploaded.set(image, result);
      }
      results.set(image, result);
    }
    return results;
  };
}

async function upload(image: TLImageData, abort: AbortController): Promise<UploadSuccessResult> {
  const {uri, name, remark, wcId, wcName, type} = image;
  const mime = (image instanceof TLImageDataLocal && image.mime) || '';
  const {filePath, smallImg = ''} = await uploadFile(uri, name, mime, abort);
  return {fileName: name, filePath, smallImg, fileDesc: remark, wcId, wcName, type};
}
