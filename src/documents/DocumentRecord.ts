/** A row as the server sent it, and the key by which lists, details and operations know the document again. */
export type DocumentRecord<Row extends object = object> = Row & {documentKey: string};

/** The key alone tells: the other fields may have changed. */
export const isSameDocument = (one: DocumentRecord, other: DocumentRecord) =>
  one.documentKey === other.documentKey;

/** What an operation means for those who show its documents: replace, drop, or leave them as they are. */
export type OperationType = 'update' | 'delete' | 'none';
