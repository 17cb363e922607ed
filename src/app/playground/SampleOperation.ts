import {DocumentOperation, type OperationColorScheme} from '@/documents/operations/DocumentOperation';

/** An operation to look at: it can be done to every document, and does nothing. */
export class SampleOperation extends DocumentOperation {
  type = 'none' as const;

  constructor(
    readonly name: string,
    override readonly colorScheme: OperationColorScheme,
  ) {
    super();
  }

  isValid() {
    return true;
  }

  getDocumentOperationView() {
    return () => null;
  }
}
