import type {DocumentRecord, OperationType} from '@/documents/DocumentRecord';

/** What travels on the channel. Listeners tell the kinds apart by class and pass over those they don't know. */
export abstract class Notification {}

/** One document was changed; `updatedDocument` is its state afterwards, as far as it is known where it is outdated. */
export class NotificationDocumentOperationSuccess extends Notification {
  constructor(
    readonly type: OperationType,
    readonly updatedDocument: DocumentRecord,
    readonly isOutdated = false,
  ) {
    super();
  }
}

/** An operation over one or more documents has ended, also when it changed none. */
export class NotificationDocumentOperationFinish extends Notification {
  constructor(
    readonly type: OperationType,
    readonly successTargets: DocumentRecord[],
    readonly failTargets: DocumentRecord[],
  ) {
    super();
  }
}

/** A new document is on its way to the server. `end` settles with all that is done to it at once. */
export class NotificationDocumentCreation extends Notification {
  constructor(readonly end: Promise<unknown>) {
    super();
  }
}

/** A scan found exactly one delivery order, to be signed now. */
export class NotificationDeliveryBillForSign extends Notification {
  constructor(readonly billData: DocumentRecord) {
    super();
  }
}

/** The user has got new production tasks. */
export class NotificationHasNewTask extends Notification {}
