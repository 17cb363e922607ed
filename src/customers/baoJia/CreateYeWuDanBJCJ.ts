import {SimpleHTTPError} from '@/core/net/SimpleHTTPService';
import {announceDocument} from '@/core/notifications/announceDocument';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {CreateYeWuDan} from '@/orders/yeWu/CreateYeWuDan';
import type {OrderFormValues} from '@/orders/yeWu/OrderFormValues';
import {CustomerDetail} from '../CustomerDetail';
import {baoJiaDanModelToYeWuDanFormValuesModel} from './baoJiaDanValues';
import {BaoJiaDetail} from './BaoJiaDetail';
import type {Quotation} from './Quotation';

/** Makes the sales order of a quotation that the customer has agreed to. */
export class CreateYeWuDanBJCJ extends CreateYeWuDan {
  override title = t('business:document_titles.quote_deal');
  protected override operations = () => [];
  /** An order was sent, and nobody knows yet whether the server has it. */
  private wasLost = false;

  constructor(private readonly quotation: DocumentRecord<Quotation>) {
    super(undefined, false);
  }

  /** What was offered counts, not what is usual for the customer. */
  protected override async getDefaultValues(): Promise<OrderFormValues> {
    const quotation = await new BaoJiaDetail().getDocumentDetail(this.quotation);
    const values = baoJiaDanModelToYeWuDanFormValuesModel(quotation);
    const customer = values.customer && (await new CustomerDetail().getDocumentDetail(values.customer));
    return {
      ...values,
      deliverAreaId: customer?.deliAreaId,
      deliverAreaName: customer?.deliAreaName,
      ...(!values.ladiType && (await RequestParamsUtils.getDefaultLadiType())),
    };
  }

  override getSaveValues(values: OrderFormValues) {
    return {...super.getSaveValues(values), quotId: this.quotation.id, eventType: 'QUOT'};
  }

  override createDocument(values: object) {
    return {canceler: () => {}, promise: this.order(values)};
  }

  /** Without an answer the quotation tells whether it has become an order: another try must not order twice. */
  private async order(values: object) {
    if (this.wasLost && (await this.isOrdered())) return 0;
    try {
      return await super.createDocument(values).promise;
    } catch (error) {
      if (error instanceof SimpleHTTPError) throw error;
      this.wasLost = true;
      if (await this.isOrdered().catch(() => false)) return 0;
      throw error;
    }
  }

  private async isOrdered() {
    const {stat} = await new BaoJiaDetail().getDocumentDetail(this.quotation);
    return stat === 'DONE';
  }

  /** The server closes the quotation with the order. */
  override async operationAfterCreateDocument() {
    const done: DocumentRecord<Quotation> = {...this.quotation, stat: 'DONE'};
    announceDocument('update', done);
  }
}
