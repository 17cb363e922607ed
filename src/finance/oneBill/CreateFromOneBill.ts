import {t} from '@/i18n/translate';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import type {DocumentDetail} from '@/documents/details/DocumentDetail';
import {refuseChanged} from '@/documents/details/refuseChanged';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {hasDebt} from './hasDebt';

/**
 * Makes a receipt, a payment or an adjustment for a single bill, from that bill's operations: in a short form that closes
 * when all is done. The form starts with what the bill says then, for a colleague may have settled some of it meanwhile.
 */
export abstract class CreateFromOneBill<
  Source extends {debtCost?: number},
  Values extends object,
> extends CreateNumberedDocument<Values> {
  override showDetailAfterCreated = false;
  /** Off, it can also be made where nothing is owed. */
  protected readonly needsDebt: boolean = true;

  protected abstract readonly toValues: (bill: Source) => Partial<Values> | Promise<Partial<Values>>;

  /** Without a detail the bill has just been read, after a scan, and nobody shows it. */
  constructor(
    protected readonly target: DocumentRecord<Source>,
    private readonly targetDetail?: DocumentDetail<Source>,
  ) {
    super();
    this.source = {document: target, detail: targetDetail};
  }

  protected override async getDefaultValues() {
    const bill = (await this.targetDetail?.getDocumentDetail(this.target)) ?? this.target;
    if (this.needsDebt && !hasDebt(bill)) refuseChanged(bill, t('business:one_bill.nothing_owed'));
    return this.toValues(bill);
  }
}
