/*
 * Takes photos from the picker or camera, uploads them and saves pictures to the phone's album.
 * Picked photos collect in one list, and the upload fills a second list from its results; both are
 * shown as rows. Uploading and saving go through runWithOverlay and share one overlay, while
 * picking runs without it.
 */
import {useState} from 'react';
import {Text, View} from 'react-native';
import {ImageCropPickerUtils, type PickedImage, type PickingError} from '@/core/files/ImageCropPickerUtils';
import {getStaticImagePath} from '@/core/files/getStaticImagePath';
import {NumberRef} from '@/core/files/NumberRef';
import {TLFileManager} from '@/core/files/TLFileManager';
import type {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useImageUploader} from '@/forms/images/useImageUploader';
import {TLButtonSolid} from '@/ui/buttons/TLButtonSolid';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {TLImage} from '@/ui/images/TLImage';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/**
 * The calls are wrapped in functions for two reasons: nothing may open before a press, and
 * chooseWith is a const defined further down, which can't be used until the module has run past
 * it.
 */
const sources: Record<string, () => Promise<PickedImage[]>> = {
  'Choose one': () => chooseWith(false, true, false),
  'Choose several': () => chooseWith(true, true, false),
  'Crop one to 320 × 160': () => chooseWith(false, false, true, 320, 160),
  'Take one': () =>
    ImageCropPickerUtils.openCamera(ImageCropPickerUtils.getPickImageOptions(false, true, false)),
};

/**
 * Takes exactly the arguments of getPickImageOptions, so a change to that signature shows up as a
 * type error in the entries above.
 */
const chooseWith = (...wishes: Parameters<typeof ImageCropPickerUtils.getPickImageOptions>) =>
  ImageCropPickerUtils.openPicker(ImageCropPickerUtils.getPickImageOptions(...wishes));

/** Photos on their way from the phone to the server, and back into the album. */
export function PhotosSection() {
  const overlay = useLoadingModal();
  const upload = useImageUploader();
  const [photos, setPhotos] = useState<PickedImage[]>([]);
  const [uploaded, setUploaded] = useState<TLImageDataRemote[]>([]);

  const add = async (pick: () => Promise<PickedImage[]>) => {
    // A failed pick still delivers the images it carries, so photos that were obtained before the
    // error are kept. The rejection must hold an images array, because the next step spreads it.
    const images = await pick().catch(({images}: PickingError) => images);
    // Uses the updater form because picking can take long; the photos captured when the button was
    // pressed may be out of date by then.
    setPhotos((before) => [...before, ...images]);
  };

  const uploadAll = () =>
    runWithOverlay(overlay, {
      loading: 'Uploading',
      success: 'Uploaded',
      fail: 'Not uploaded',
      // Hands over the complete list of picked photos. The list isn't emptied afterwards, so
      // another press passes the earlier photos again.
      run: () => upload(photos, overlay),
      // Replaces the previous results instead of adding to them.
      then: (results) => setUploaded([...results.values()]),
    });

  const save = (run: () => Promise<string>, canceler?: () => void) =>
    runWithOverlay(overlay, {
      loading: 'Saving',
      success: 'Saved',
      fail: 'Not saved',
      canceler,
      run,
    });
  const saveUploaded = (url: string) => {
    // Links the download to its canceler. The value is read when the canceler runs, not when it is
    // created, so it sees the number the ref holds at that moment; -1 is the value until something
    // changes it.
    const job = new NumberRef(-1);
    save(
      () => TLFileManager.downloadPhotoToLocalAlbum(url, job),
      () => TLFileManager.stopDownload(job.getValue()),
    );
  };
  // The path is awaited inside the job, so a failure to find the picture rejects the same promise
  // as a failure to save it.
  const savePackaged = async () =>
    TLFileManager.savePhotoToLocalAlbum(await getStaticImagePath('customer_service_qrcode.jpg'));

  // Sizes are rounded up to whole KB: 1500 bytes read as 2 KB, and a missing size as 0 KB.
  // Uploaded rows display previewUri but save uri.
  return (
    <View style={{gap: DEFAULT_MARGIN}}>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_MARGIN}}>
        {Object.entries(sources).map(([name, pick]) => (
          <TLButtonSubtle key={name} title={name} onPress={() => void add(pick)} />
        ))}
        <TLButtonSubtle title="Save a packaged one" onPress={() => save(savePackaged)} />
      </View>
      {photos.map((photo) => (
        <Photo
          key={photo.uniqueId}
          uri={photo.uri}
          text={`${photo.width} × ${photo.height}, ${Math.ceil((photo.size ?? 0) / 1024)} KB`}
        />
      ))}
      <TLButtonSolid title="Upload" disabled={photos.length === 0} onPress={uploadAll} />
      {uploaded.map(({uri, relativePath, previewUri}) => (
        <Photo key={uri} uri={previewUri} text={relativePath}>
          <TLButtonSubtle title="Save to album" onPress={() => saveUploaded(uri)} />
        </Photo>
      ))}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}

function Photo({uri, text, children}: {uri?: string; text: string; children?: React.ReactNode}) {
  const {colors} = useAppTheme();
  return (
    <View style={{flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SPACE}}>
      <TLImage source={{uri}} />
      <Text style={{flex: 1, color: colors.LabelColor}}>{text}</Text>
      {children}
    </View>
  );
}
