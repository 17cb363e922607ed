import type {Params} from '@/core/net/SimpleHTTPService';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import type {DocumentDetail} from '@/documents/details/DocumentDetail';
import {refreshDocument} from '@/documents/details/refreshDocument';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentModule} from '@/documents/operations/examineOperations';

/**
 * Makes a receipt, a payment or an adjustment for a single bill, from that bill's operations: in a short form that closes
 * when all is done.
 */
export abstract class CreateFromOneBill<
  Source extends object,
  Values extends object,
> extends CreateNumberedDocument<Values> {
  override showDetailAfterCreated = false;

  constructor(
    protected readonly target: DocumentRecord<Source>,
    protected readonly targetDetail: DocumentDetail<Source>,
  ) {
    super();
  }

  /** Only what is examined counts: then the bill shows what is owed on it now. */
  protected override async examineNewDocument(module: DocumentModule, billId: number, more?: Params) {
    await super.examineNewDocument(module, billId, more);
    await refreshDocument(this.targetDetail, this.target);
  }
}
