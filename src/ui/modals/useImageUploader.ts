import {useState} from 'react';
import type {TLImageData} from '@/core/files/TLImageData';
import {TLImageDataLocal} from '@/core/files/TLImageDataLocal';
import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {uploadFile} from '@/core/files/uploadFile';
import type {UploadSuccessResult} from '@/core/files/UploadSuccessResult';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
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
  const uploaded = new Map<TLImageData, TLImageDataRemote>();
  const findRemote = (image: TLImageData) =>
    image instanceof TLImageDataRemote ? image : uploaded.get(image);

  return async (images: readonly TLImageData[], overlay: LoadingModalController) => {
    const results = new Map<TLImageData, UploadSuccessResult>();
    const total = images.filter((image) => !findRemote(image)).length;
    let current = 0;
    for (const image of images) {
      let remote = findRemote(image);
      if (!remote) {
        const abort = new AbortController();
        const title = t('business:image_uploader.uploading_photo', {current: ++current, total});
        overlay.showLoading(title, () => abort.abort());
        remote = await upload(image, abort);
        uploaded.set(image, remote);
      }
      results.set(image, toUploadSuccessResult(remote));
    }
    return results;
  };
}

async function upload(image: TLImageData, abort: AbortController) {
  const {uri, name, remark, wcId, wcName, type} = image;
  const mime = (image instanceof TLImageDataLocal && image.mime) || '';
  const {filePath, smallImg} = await uploadFile(uri, name, mime, abort);
  return new TLImageDataRemote(
    LoginDataServiceUtils.getFileUri(filePath) ?? '',
    filePath,
    name,
    LoginDataServiceUtils.getFileUri(smallImg),
    smallImg,
    undefined,
    remark,
    wcId,
    wcName,
    type,
  );
}

function toUploadSuccessResult(image: TLImageDataRemote): UploadSuccessResult {
  const {name, relativePath, previewRelativePath = '', remark, wcId, wcName, type} = image;
  return {
    fileName: name,
    filePath: relativePath,
    smallImg: previewRelativePath,
    fileDesc: remark,
    wcId,
    wcName,
    type,
  };
}
