import type {AccessoryModel} from '@/core/files/AccessoryModel';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {t} from '@/i18n/translate';
import type {ImageModel} from './GenericDetail';

/** Pictures of server records, as details and cards show them. One without an address would show as broken. */

export function imageBigImageSmallToImageModel(
  path?: string,
  previewPath?: string,
  desc?: string,
  name?: string,
): ImageModel | undefined {
  const uri = LoginDataServiceUtils.getFileUri(path);
  if (!uri) return undefined;
  return {uri, path, previewUri: LoginDataServiceUtils.getFileUri(previewPath), previewPath, desc, name};
}

/** Where nobody has described the file, it says who uploaded it. */
export function accessoryToImageModel(accessory: AccessoryModel) {
  const {fileName, filePath, smallImg, fileDesc, createrName, uploadTime} = accessory;
  const desc =
    !fileDesc && createrName && uploadTime
      ? t('business:image_model.upload_info', {createrName, uploadTime})
      : fileDesc;
  return imageBigImageSmallToImageModel(filePath, smallImg, desc, fileName);
}

export function accessoriesToImageModels(accessories?: readonly AccessoryModel[] | null) {
  return (accessories ?? []).map(accessoryToImageModel).filter((image) => image !== undefined);
}

type ImageABC = {
  imageBig?: string;
  imageSmall?: string;
  imageBigB?: string;
  imageSmallB?: string;
  imageBigC?: string;
  imageSmallC?: string;
};

/** Some records have room for three pictures. */
export function imageABCToImageModels(record: ImageABC) {
  return [
    imageBigImageSmallToImageModel(record.imageBig, record.imageSmall),
    imageBigImageSmallToImageModel(record.imageBigB, record.imageSmallB),
    imageBigImageSmallToImageModel(record.imageBigC, record.imageSmallC),
  ].filter((image) => image !== undefined);
}
