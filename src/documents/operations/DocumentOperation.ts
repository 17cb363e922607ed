import {OperationService} from '@/core/state/OperationService';
import type {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord, OperationType} from '../DocumentRecord';
import type {RowView} from '../RowView';

export type OperationColorScheme = 'primary' | 'green' | 'red' | 'gray';

/** What the view of a running operation receives. It starts its work when it is first shown. */
export type DocumentOperationViewProps<Row extends object = object> = {
  documentName: string;
  /** Reads one of the documents, where the kind can. */
  documentDetail?: DocumentDetail<Row>;
  /** The screen shows one document, and closes when that leaves its list. */
  isInDetail?: boolean;
  operation: DocumentOperation<Row>;
  targets: DocumentRecord<Row>[];
  /** Every view ends with it: a notification may speak of another operation. For `settled` nothing is left to do. */
  onRequestClose: (settled?: DocumentRecord[]) => void;
};

/**
 * Something that a user can do to documents: examine, edit, cancel. Lists and details offer it where it is allowed
 * and valid, and show its view once it is pressed; the view announces what has changed.
 */
export abstract class DocumentOperation<Row extends object = object> {
  abstract readonly name: string;
  /** What a success means for those who show the document. */
  abstract readonly type: OperationType;
  readonly colorScheme: OperationColorScheme = 'primary';
  /** Whether it can be done to a selection. */
  readonly allowBatch: boolean = false;
  /** Whether it is for selections alone: then no card has a button for it. */
  readonly isBatchOnly: boolean = false;
  /** An extra warning before it starts. */
  readonly alert?: string;
  /** The right that it takes. Without one everybody may do it. */
  readonly privilege?: string;
  /** Mostly administrators may do what they have no right for. */
  readonly adminsNeedPrivilege: boolean = false;

  constructor(private readonly _isFrequent = false) {}

  /** A frequent operation has a button on every card for which it is valid. */
  get isFrequent() {
    return this._isFrequent;
  }

  /** Whether the user may do it at all. */
  get isHavePermission() {
    const {privilege, adminsNeedPrivilege} = this;
    if (!privilege || (OperationService.isAdmin && !adminsNeedPrivilege)) return true;
    return OperationService.hasOperation(privilege);
  }

  /** Said when none of several chosen documents is valid. */
  get noValidTargetsMessage(): string | undefined {
    return undefined;
  }

  /** Whether it can be done to this document as it is now. */
  abstract isValid(document: Row): boolean;

  abstract getDocumentOperationView(): RowView<DocumentOperationViewProps<Row>>;
}
