import {useState} from 'react';
import type {PickedImage} from '@/core/files/ImageCropPickerUtils';
import {textsBelow} from '@/i18n/textsBelow';
import type {DocumentOperationViewProps} from '@/documents/operations/DocumentOperation';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {TLImagePickerModal} from '@/forms/images/TLImagePickerModal';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {finishWithPhotos} from './finishTask';
import type {RenWuModel} from './RenWuModel';

const text = textsBelow('business:take_photo_finish');

/** Camera or album open at once; with the photo the task is completed, without one nothing has happened. */
export function TakePhotoFinishView({
  operation,
  targets: [target],
  onRequestClose,
}: DocumentOperationViewProps<RenWuModel>) {
  const {overlay, changeDocument} = useChangeDocument();
  const [isPicking, setIsPicking] = useState(true);
  const [picked, setPicked] = useState<PickedImage>();

  const finish = () => {
    if (!picked || !target) return onRequestClose();
    changeDocument({
      ...finishWithPhotos(target, {images: [picked]}),
      type: operation.type,
      then: () => {}, // the list stays
      loading: text('completing_work'),
      success: text('completion_success'),
      fail: text('completion_failed'),
    });
    void overlay.whenClosed().then(() => onRequestClose());
  };

  return (
    <>
      <TLImagePickerModal
        visible={isPicking}
        useCompress
        onRequestClose={() => setIsPicking(false)}
        onPickedImages={([image]) => setPicked(image)}
        onDismiss={finish}
      />
      <TLLoadingModal controller={overlay} />
    </>
  );
}
