import {NumberUtils} from '@/core/util/NumberUtils';
import type {ImageModel} from '@/documents/details/GenericDetail';
import {imageABCToImageModels} from '@/documents/details/ImageModelUtils';

/** One process of an order at a work centre, and how far it is. */
export type TaskProgress = {
  procId: number;
  sequCode?: string;
  processName?: string;
  departmentName?: string;
  opType?: string;
  /** The per cent of all its parts together. */
  percent?: number;
  totalProcCount?: number;
  /** -1 before anybody has begun. */
  finishProcCount?: number;
  executors?: TaskProgressExecutor[] | null;
  /** The photos of all executors, where they are the same. */
  sharedImages?: ImageModel[];
};

/** Somebody who has completed the process, with up to three photos. */
export type TaskProgressExecutor = {
  makerName?: string;
  createTime?: string;
  imageBig?: string;
  imageSmall?: string;
  imageBigB?: string;
  imageSmallB?: string;
  imageBigC?: string;
  imageSmallC?: string;
  images?: ImageModel[];
};

const photoFields = ['imageBig', 'imageBigB', 'imageBigC'] as const;

/** Gives the photos to the executors, or to the process where several people share them. */
export function addMoreProgressInfo(row: TaskProgress): TaskProgress {
  const executors = row.executors ?? [];
  const [first, ...others] = executors;
  const isShared = (field: (typeof photoFields)[number]) =>
    others.every((executor) => (executor[field] || '') === (first?.[field] || ''));
  if (first && others.length && photoFields.every(isShared)) {
    return {...row, sharedImages: imageABCToImageModels(first)};
  }
  return {
    ...row,
    executors: executors.map((executor) => ({...executor, images: imageABCToImageModels(executor)})),
  };
}

/** In per cent; 100 means completed. A process without parts has nothing done. */
export const getCompletion = ({percent = 0, totalProcCount}: TaskProgress) =>
  totalProcCount ? NumberUtils.truncateNumber(percent / totalProcCount) : 0;
