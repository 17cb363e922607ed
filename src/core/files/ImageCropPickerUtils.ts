import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {launchCameraAsync, launchImageLibraryAsync, type ImagePickerAsset} from 'expo-image-picker';
import {t} from '@/i18n/translate';
import {StringUtils} from '../util/StringUtils';
import {getFileSize} from './deviceFiles';
import {fitPicture} from './fitPicture';

/** A picture taken or chosen on the phone. */
export type PickedImage = {
  uri: string;
  name: string;
  mime?: string;
  size?: number;
  width: number;
  height: number;
};

export type PickImageOptions = {
  multiple: boolean;
  /** The user chooses a part of the picture, which then has this width and height. */
  cropping: boolean;
  width: number;
  height: number;
  /** From 0 to 1; with it the picture is made smaller, and never larger than `largest`. */
  quality?: number;
  largest?: {width: number; height: number};
};

const LARGEST = {width: 1280, height: 1280};

/** Camera and album. Both give the pictures in their final size, and fail when the user turns back. */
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
        return {uri, name, mime, size: fileSize, width, height};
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
  });
  if (!assets) throw new Error(t('business:errors.cancelled'));
  const pictures: ImagePickerAsset[] = [];
  // One after another: each takes much memory.
  for (const picture of assets) pictures.push(await fit(picture, {...options, cropping}));
  return ImageCropPickerUtils.parseImageCropPickerResult(pictures);
}

/** Brings a picture to the size that was asked for. iOS lets the user crop a square only, and browsers nothing. */
async function fit(picture: ImagePickerAsset, {cropping, width, height, quality, largest}: PickImageOptions) {
  const isReadable = picture.width > 0 && picture.height > 0;
  if (!isReadable || !(cropping || largest)) return picture;
  const {part, size} = fitPicture(picture, cropping ? {width, height} : undefined, largest);
  const context = ImageManipulator.manipulate(picture.uri).crop(part).resize(size);
  const image = await context.renderAsync();
  // JPEG would turn the clear parts of a logo black.
  const format = picture.mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const {uri} = await image.saveAsync({compress: quality ?? 1, format});
  context.release();
  image.release();
  return {...picture, ...size, uri, mimeType: `image/${format}`, fileSize: await getFileSize(uri)};
}
