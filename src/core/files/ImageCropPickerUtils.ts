import {Image} from 'expo-image';
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
  type ImagePickerAsset,
} from 'expo-image-picker';
import {Platform} from 'react-native';
import {t} from '@/i18n/translate';
import {StringUtils} from '../util/StringUtils';
import {deleteFile, getFileSize} from './deviceFiles';
import {fitPicture, MOST_PIXELS} from './fitPicture';
import {TLImageDataLocal} from './TLImageDataLocal';

/** A picture taken or chosen on the phone: forms hold it as it is. */
export type PickedImage = TLImageDataLocal;

export type PickImageOptions = {
  multiple: boolean;
  /** The user chooses a part of the picture, which then has this width and height. */
  cropping: boolean;
  width: number;
  height: number;
  /** From 0 to 1; with it the picture is made smaller, and never larger than `largest`. */
  quality?: number;
  largest?: {width: number; height: number};
  /** The user has chosen. It may take seconds until the chooser has gone and the pictures have their size. */
  onChosen?: () => void;
};

const LARGEST = {width: 1280, height: 1280};

/** In milliseconds: how long an iPhone's camera and album take to go once they have answered. */
const CLOSING_TIME = 700;

/** A picture could not be taken or read. `images` are those that were chosen with it and are there. */
export class PickingError extends Error {
  constructor(
    cause: unknown,
    readonly images: PickedImage[] = [],
  ) {
    super(t('business:errors.photo_missing'), {cause});
  }
}

/** Camera and album. Both give the pictures in their final size, and none when the user turns back. */
export class ImageCropPickerUtils {
  static getPickImageOptions(
    multiple: boolean,
    compress: boolean,
    cropping: boolean,
    width = LARGEST.width,
    height = LARGEST.height,
  ): PickImageOptions {
    return {multiple, cropping, width, height, ...(compress && {quality: 0.8, largest: LARGEST})};
  }

  /** What holds where a caller says nothing else. */
  static getExtraOptions = (): PickImageOptions => ({multiple: false, cropping: false, ...LARGEST});

  static openCamera = (options: Partial<PickImageOptions>) =>
    pick(launchCameraAsync, {...ImageCropPickerUtils.getExtraOptions(), ...options, multiple: false});

  static openPicker = (options: Partial<PickImageOptions>) =>
    pick(launchImageLibraryAsync, {...ImageCropPickerUtils.getExtraOptions(), ...options});

  static parseImageCropPickerResult(result: ImagePickerAsset | ImagePickerAsset[]): PickedImage[] {
    return [result]
      .flat()
      .filter(({uri}) => uri)
      .map(({uri, mimeType, fileSize, width, height}) => {
        const file = StringUtils.getFileNameWithFilePath(uri);
        const extension = StringUtils.getFileExtensionWithFileName(file);
        const mime = mimeType ?? StringUtils.getFileMimeTypeWithExtension(extension ?? '');
        // The extension tells others that this is a picture; a browser's addresses have none.
        const name = extension || !mime ? file : file + mime.replace('image/', '.');
        return new TLImageDataLocal(uri, name, width, height, fileSize, mime);
      });
  }
}

async function pick(launch: typeof launchImageLibraryAsync, options: PickImageOptions) {
  const {multiple, width, height} = options;
  const cropping = options.cropping && !multiple; // the phones crop one picture only
  const {assets} = await launch({
    mediaTypes: ['images'],
    allowsMultipleSelection: multiple,
    orderedSelection: true,
    allowsEditing: cropping,
    aspect: [width, height],
    // What isn't made smaller, and thereby a JPEG, goes out as it comes: few computers show an iPhone's HEIC.
    preferredAssetRepresentationMode:
      cropping || options.largest ? Representation.Current : Representation.Compatible,
  })
    .then((choice) => {
      if (choice.assets?.length) options.onChosen?.();
      return choice;
    })
    .catch((error) => {
      throw new PickingError(error);
    })
    .finally(untilChooserHasGone);
  const pictures: ImagePickerAsset[] = [];
  const failures: unknown[] = [];
  // One after another: each takes much memory.
  for (const picture of assets ?? []) {
    await fit(picture, {...options, cropping}).then(
      (fitted) => pictures.push(fitted),
      (error) => failures.push(error),
    );
  }
  const images = ImageCropPickerUtils.parseImageCropPickerResult(pictures);
  if (failures.length > 0) throw new PickingError(failures[0], images);
  return images;
}

/** On iOS a window that closes or opens below the chooser, while that still closes, stays for ever. */
async function untilChooserHasGone() {
  if (Platform.OS === 'ios') await new Promise((resolve) => setTimeout(resolve, CLOSING_TIME));
}

/** Brings a picture to the size that was asked for. iOS lets the user crop a square only, and browsers nothing. */
async function fit(picture: ImagePickerAsset, {cropping, width, height, quality, largest}: PickImageOptions) {
  const isReadable = picture.width > 0 && picture.height > 0;
  if (!isReadable || !(cropping || largest)) return picture;
  const {size, part} = fitPicture(picture, cropping ? {width, height} : undefined, largest);
  const isHuge = picture.width * picture.height > MOST_PIXELS;
  const source = isHuge
    ? await Image.loadAsync(picture.uri, {maxWidth: size.width, maxHeight: size.height})
    : picture.uri;
  const context = ImageManipulator.manipulate(source).resize(size).crop(part);
  const image = await context.renderAsync();
  // JPEG would turn the clear parts of a logo black.
  const format = picture.mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const {uri} = await image.saveAsync({compress: quality ?? 1, format});
  context.release();
  image.release();
  const fileSize = await getFileSize(uri);
  await deleteFile(picture.uri).catch(() => {}); // the chooser's own copy, in full size: they would fill the phone
  return {...picture, width: part.width, height: part.height, uri, mimeType: `image/${format}`, fileSize};
}
