import {Registry} from '@/core/util/Registry';
import type {DocumentDetail} from './DocumentDetail';
import {checkPermissionToViewDocuments, type DocumentType} from './DocumentType';

type DetailClass = new () => DocumentDetail;

const classes = new Registry<() => DetailClass>('The detail of');

/** Each room tells how its documents are loaded and shown: `{IN_BILL: () => RuKuDetail}`. */
export function registerDocumentDetails(entries: Partial<Record<DocumentType, () => DetailClass>>) {
  classes.add(entries);
}

/** None for a kind that this version of the app doesn't show. */
export function createDocumentDetail(type: string): DocumentDetail | undefined {
  const Class = classes.get(type)?.();
  return Class && new Class();
}

/** What opens a document of any kind; none where the user may not see such documents. */
export function getDocumentDetialWithDocumentType(type: string) {
  return checkPermissionToViewDocuments(type) ? createDocumentDetail(type) : undefined;
}
