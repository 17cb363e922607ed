import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import type {LoadingModalController} from '@/ui/modals/useLoadingModal';
import {findImages, uploadFormImages} from './uploadFormImages';
import {useImageUploader} from './useImageUploader';

/** For screens that hand a record on to others: `then` receives it when all its pictures are on the server. */
export function useUploadFormImages(overlay: LoadingModalController) {
  const upload = useImageUploader();
  return <Values extends object>(values: Values, then: (values: Values) => void) => {
    if (findImages(values).every((image) => image instanceof TLImageDataRemote)) return then(values);
    runWithOverlay(overlay, {
      run: () => uploadFormImages(values, (images) => upload(images, overlay)),
      fail: (error) => overlay.showFail(undefined, error),
      then,
    });
  };
}
