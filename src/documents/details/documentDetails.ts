import type {DocumentDetail} from './DocumentDetail';
import type {DocumentType} from './DocumentType';

type DetailClass = new () => DocumentDetail;

const classes = new Map<DocumentType, () => DetailClass>();

/** Each room tells how its documents are loaded and shown: `{IN_BILL: () => RuKuDetail}`. */
export function registerDocumentDetails(entries: Partial<Record<DocumentType, () => DetailClass>>) {
  for (const [type, getClass] of Object.entries(entries) as [DocumentType, () => DetailClass][]) {
    if (classes.has(type)) throw new Error(`The details of ${type} are registered twice`);
    classes.set(type, getClass);
  }
}

/** None for a kind that this version of the app doesn't show. */
export function createDocumentDetail(type: DocumentType): DocumentDetail | undefined {
  const Class = classes.get(type)?.();
  return Class && new Class();
}
