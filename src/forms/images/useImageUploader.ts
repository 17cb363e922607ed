import {useState} from 'react';
import type {TLImageData} from '@/core/files/TLImageData';
import {TLImageDataLocal} from '@/core/files/TLImageDataLocal';
import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {uploadSuccessResultToImageData} from '@/core/files/toImageData';
import {uploadFile} from '@/core/files/uploadFile';
import {t} from '@/i18n/translate';
import type {LoadingModalController} from '@/ui/modals/useLoadingModal';

/**
 * The uploader of a screen. It sends the pictures that are not on the server yet, one at a time behind the overlay, and
 * gives each picture as it is there, in the given order. A failure ends it; the next try sends only the rest.
 */
export function useImageUploader() {
  const [uploader] = useState(createImageUploader);
  return uploader;
}

function createImageUploader() {
  /** What was sent, by the id that a picture keeps when its remark changes. */
  const sent = new Map<string, TLImageDataRemote>();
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
      const uploaded = await uploadFile(image.uri, image.name, mime, abort);
      sent.set(image.uniqueId, uploadSuccessResultToImageData({...uploaded, fileName: image.name}));
    }
    return new Map(images.map((image) => [image, toRemote(image)]));
  };

  function toRemote(image: TLImageData) {
    if (image instanceof TLImageDataRemote) return image;
    // What the user tells of the picture may have changed since it was sent.
    const {remark, wcId, wcName, type} = image;
    return sent.get(image.uniqueId)!.with({remark, wcId, wcName, type});
  }
}
