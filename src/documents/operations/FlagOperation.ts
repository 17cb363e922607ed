import type {YesNo} from '../Bill';
import type {DocumentRecord, OperationType} from '../DocumentRecord';
import {DocumentOperationSendRequest} from './DocumentOperationSendRequest';

/** One request sets a flag of a document. The answer says nothing: the app knows what has changed. */
export abstract class FlagOperation<Row extends object> extends DocumentOperationSendRequest<Row> {
  override readonly type: OperationType = 'update';
  protected abstract readonly field: keyof Row;
  /** What the flag is set to. */
  protected abstract readonly flag: YesNo;

  override getUpdatedDocument(
    document: DocumentRecord<Row>,
  ): DocumentRecord<Row> | Promise<DocumentRecord<Row>> {
    return {...document, [this.field]: this.flag};
  }

  /** By the flag alone: servers may write null or "" where nobody has set it yet, for which nothing is valid. */
  protected override isDone(document: Row) {
    return (document[this.field] === 'Y') === (this.flag === 'Y');
  }
}

/** Gives documents a mark ("Y") or takes it away ("N"). Both are offered, each where it changes something. */
export abstract class MarkOperation<Row extends object> extends FlagOperation<Row> {
  override readonly allowBatch = true;

  constructor(
    protected override readonly flag: YesNo,
    override readonly type: OperationType = 'update',
    isFrequent = false,
  ) {
    super(isFrequent);
  }

  override isValid(document: Row) {
    return document[this.field] === (this.flag === 'Y' ? 'N' : 'Y');
  }
}
