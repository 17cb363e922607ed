import {TLImageData} from '@/core/files/TLImageData';
import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import type {LoadingModalController} from '@/ui/modals/useLoadingModal';
import {uploadFormImages} from './uploadFormImages';
import {useImageUploader} from './useImageUploader';

/** For screens that hand a record on to others: `then` receives it when all its pictures are on the server. */
export function useUploadFormImages(overlay: LoadingModalController) {
  const upload = useImageUploader();
  return <Values extends object>(values: Values, then: (values: Values) => void) => {
    const isNew = (image: unknown) => image instanceof TLImageData && !(image instanceof TLImageDataRemote);
    if (!Object.values(values).some((value) => Array.isArray(value) && value.some(isNew))) {
      return then(values);
    }
    runWithOverlay(overlay, {
      run: () => uploadFormImages(values, (images) => upload(images, overlay)),
      fail: (error) => overlay.showFail(undefined, error),
      then,
    });
  };
}
