import {isSameSet} from '../util/isSameSet';
import type {AccessoryModel} from './AccessoryModel';
import {accessoryTypeToName} from './AccessoryTypeUtils';
import type {TLImageData} from './TLImageData';
import {TLImageDataRemote} from './TLImageDataRemote';
import {accessoriesToImageDatas} from './toImageData';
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
type StoredFiles = readonly AccessoryModel[] | null | undefined;

const pathsOf = (files: readonly {filePath?: string}[] | null | undefined) =>
  new Set(files?.map(({filePath}) => filePath));

/**
 * The files of a form for a save after which the server keeps no others: with those that colleagues have stored since
 * the form was opened, and without those that they have removed.
 */
export function mergeFiles(
  images: readonly TLImageData[] | undefined,
  before: StoredFiles,
  current: StoredFiles,
): UploadSuccessResult[] {
  const [known, stored] = [pathsOf(before), pathsOf(current)];
  const own = imageDatasToUploadSuccessResults(images).filter(
    ({filePath}) => stored.has(filePath) || !known.has(filePath),
  );
  const sent = pathsOf(own);
  const later = current?.filter(({filePath}) => !known.has(filePath) && !sent.has(filePath));
  return [...own, ...imageDatasToUploadSuccessResults(accessoriesToImageDatas(later))];
}

/** Whether such a save has come through. Each upload gets a path of its own, so nobody else can have sent it. */
export function areFilesSaved(
  images: readonly TLImageData[] | undefined,
  before: StoredFiles,
  current: StoredFiles,
) {
  return isSameSet(pathsOf(mergeFiles(images, before, current)), pathsOf(current));
}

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
