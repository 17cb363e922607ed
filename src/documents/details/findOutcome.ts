import {outcomeOf} from '@/core/net/OneWrite';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentDetail} from './DocumentDetail';

/** Reads a document to learn what has become of a request. `isDone` gives undefined where the document doesn't tell. */
export async function findOutcome<Row extends object>(
  detail: DocumentDetail<Row> | undefined,
  document: DocumentRecord<Row>,
  isDone: (current: DocumentRecord<Row>) => boolean | undefined,
) {
  const current = await detail?.getDocumentDetail(document);
  // A kind that the server doesn't give one by one comes back as it was asked for.
  return outcomeOf(current && current !== document ? isDone(current) : undefined);
}
