import {LoginDataServiceUtils} from '../state/LoginDataServiceUtils';
import type {AccessoryModel} from './AccessoryModel';
import {accessoryTypeToName} from './AccessoryTypeUtils';
import type {TLImageData} from './TLImageData';
import {TLImageDataRemote} from './TLImageDataRemote';
import type {UploadSuccessResult} from './UploadSuccessResult';

/** Files that the server knows, as forms hold them. */

/** Makes an image in any case; the others leave out a file without an address, which would show as broken. */
export function uploadSuccessResultToImageData(
  result: Omit<UploadSuccessResult, 'smallImg'> & {smallImg?: string | null},
) {
  const {fileName, filePath, fileDesc, wcId, wcName, type} = result;
  const smallImg = result.smallImg ?? undefined;
  const uri = LoginDataServiceUtils.getFileUri(filePath) ?? '';
  const previewUri = LoginDataServiceUtils.getFileUri(smallImg);
  return new TLImageDataRemote(
    uri,
    filePath,
    fileName,
    previewUri,
    smallImg,
    undefined,
    fileDesc,
    wcId,
    wcName,
    type,
  );
}

export function accessoryToImageData({accType, extId, ...file}: AccessoryModel) {
  if (!LoginDataServiceUtils.getFileUri(file.filePath)) return undefined;
  const type = accType ? accessoryTypeToName(accType) : undefined;
  return uploadSuccessResultToImageData({...file, wcId: extId, type});
}

/** Servers also send null for no files. */
export function accessoriesToImageDatas(accessories?: readonly AccessoryModel[] | null) {
  return (accessories ?? []).map(accessoryToImageData).filter((image) => image !== undefined);
}

/** The files of a document in the form that edits it. */
export type EditedFiles = {
  accessories?: TLImageData[];
  /** As they are stored. A `hidden` field carries them through the form: else a save would send them all as new ones. */
  currentAccessories?: AccessoryModel[];
};

/** A file without an address can't be shown. Left out of the stored ones too, it is not taken for a deleted one. */
export function toEditedFiles(accessories?: readonly AccessoryModel[] | null) {
  const files = (accessories ?? []).filter(({filePath}) => LoginDataServiceUtils.getFileUri(filePath));
  return {accessories: accessoriesToImageDatas(files), currentAccessories: files};
}

/** Some records hold a picture as two paths; the first one serves as its name. */
export function imageBigImageSmallToImageDataRemote(path?: string, previewPath?: string) {
  if (!path || !LoginDataServiceUtils.getFileUri(path)) return undefined;
  return uploadSuccessResultToImageData({fileName: path, filePath: path, smallImg: previewPath});
}

/** The paths of up to three pictures, each with its preview. */
export type ImgABC = {
  imgBig?: string;
  imgSmall?: string;
  imgBigB?: string;
  imgSmallB?: string;
  imgBigC?: string;
  imgSmallC?: string;
};

/** Some records have room for three pictures. */
export function imgABCToImageDatasRemote(record: ImgABC) {
  return [
    imageBigImageSmallToImageDataRemote(record.imgBig, record.imgSmall),
    imageBigImageSmallToImageDataRemote(record.imgBigB, record.imgSmallB),
    imageBigImageSmallToImageDataRemote(record.imgBigC, record.imgSmallC),
  ].filter((image) => image !== undefined);
}
