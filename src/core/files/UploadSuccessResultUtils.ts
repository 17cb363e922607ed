import {isMerged, mergeLists} from '../util/mergeLists';
import type {AccessoryModel} from './AccessoryModel';
import {accessoryTypeToName} from './AccessoryTypeUtils';
import type {TLImageData} from './TLImageData';
import {TLImageDataRemote} from './TLImageDataRemote';
import {accessoriesToImageDatas, type EditedFiles} from './toImageData';
import type {UploadSuccessResult} from './UploadSuccessResult';

/** What the server is told of a document's files when the document is saved. */

export function imageDataToUploadSuccessResult(image: TLImageDataRemote): UploadSuccessResult {
  const {name, relativePath, previewRelativePath, remark, wcId, wcName, type} = image;
  return {
    fileName: name,
    filePath: relativePath,
    smallImg: previewRelativePath || '',
    fileDesc: remark,
    wcId,
    wcName,
    type,
  };
}

/** Pictures that are still on the phone are left out: upload them first. */
export function imageDatasToUploadSuccessResults(images: readonly TLImageData[] = []) {
  return images
    .filter((image) => image instanceof TLImageDataRemote)
    .map((image) => imageDataToUploadSuccessResult(image));
}

/** Those of a document: servers write null for none. */
type StoredFiles = AccessoryModel[] | null | undefined;

const fromStored = (files: StoredFiles) => imageDatasToUploadSuccessResults(accessoriesToImageDatas(files));
const pathOf = ({filePath}: UploadSuccessResult) => filePath;

/** The files of a form for a save after which the server keeps no others. */
export const mergeFiles = (
  images: readonly TLImageData[] | undefined,
  before: StoredFiles,
  current: StoredFiles,
) => mergeLists(imageDatasToUploadSuccessResults(images), fromStored(before), fromStored(current), pathOf);

/** Whether such a save has come through. Each upload gets a path of its own, so nobody else can have sent it. */
export const areFilesSaved = (
  images: readonly TLImageData[] | undefined,
  before: StoredFiles,
  current: StoredFiles,
) => isMerged(imageDatasToUploadSuccessResults(images), fromStored(before), fromStored(current), pathOf);

/**
 * What an edit has changed: the new files, then the removed ones, then those with another remark, work centre or
 * type, which are deleted and added again. The path tells which file is which.
 */
export function getUploadSuccessResultWithOperType(
  results: readonly UploadSuccessResult[],
  accessories: readonly AccessoryModel[] = [],
): UploadSuccessResult[] {
  const findAccessory = ({filePath}: UploadSuccessResult) =>
    accessories.find((accessory) => accessory.filePath === filePath);
  const kept = new Set(results.map(({filePath}) => filePath));
  return [
    ...results.filter((result) => !findAccessory(result)).map(toAdd),
    ...accessories.filter(({filePath}) => !kept.has(filePath)).map(toDelete),
    ...results.flatMap((result) => {
      const accessory = findAccessory(result);
      return accessory && isChanged(result, accessory) ? [toDelete(accessory), toAdd(result)] : [];
    }),
  ];
}

/** The same for a form that holds `EditedFiles`. */
export const getFileChanges = ({accessories, currentAccessories}: EditedFiles) =>
  getUploadSuccessResultWithOperType(imageDatasToUploadSuccessResults(accessories), currentAccessories);

function isChanged(result: UploadSuccessResult, {extId, accType, fileDesc}: AccessoryModel) {
  return (
    !isSame(result.wcId, extId) ||
    !isSame(result.type, accType && accessoryTypeToName(accType)) ||
    !isSame(result.fileDesc, fileDesc)
  );
}

/** Servers write nothing, null, 0 or an empty text where there is no value. */
const isSame = (first: unknown, second: unknown) => (first || undefined) === (second || undefined);

const toAdd = (result: UploadSuccessResult): UploadSuccessResult => ({...result, operType: 'NEW'});

function toDelete(accessory: AccessoryModel): UploadSuccessResult {
  const {id, fileName, filePath, smallImg, fileDesc, extId, wcName, accType} = accessory;
  return {
    fileName,
    filePath,
    smallImg: smallImg || '',
    fileDesc,
    wcId: extId,
    wcName,
    type: accType ?? undefined,
    id,
    operType: 'DELETE',
  };
}
