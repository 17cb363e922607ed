import {announceDocument} from '@/core/notifications/announceDocument';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import {refuseChanged} from '@/documents/details/refuseChanged';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {CreateYeWuDan} from '@/orders/yeWu/CreateYeWuDan';
import type {OrderFormValues} from '@/orders/yeWu/OrderFormValues';
import {CustomerDetail} from '../CustomerDetail';
import {baoJiaDanModelToYeWuDanFormValuesModel} from './baoJiaDanValues';
import {BaoJiaDetail} from './BaoJiaDetail';
import {isOpen, type Quotation} from './Quotation';

/** Makes the sales order of a quotation that the customer has agreed to. */
export class CreateYeWuDanBJCJ extends CreateYeWuDan {
  override title = t('business:document_titles.quote_deal');
  override showDetailAfterCreated = false;

  constructor(private readonly quotation: DocumentRecord<Quotation>) {
    super();
    this.source = {document: quotation};
  }

  /** What was offered counts, not what is usual for the customer. */
  protected override async getDefaultValues(): Promise<OrderFormValues> {
    const quotation = await new BaoJiaDetail().getDocumentDetail(this.quotation);
    if (!isOpen(quotation)) refuseChanged(quotation, t('business:bao_jia.not_open'));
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

  /** The server closes the quotation with the order. */
  override async operationAfterCreateDocument() {
    const done: DocumentRecord<Quotation> = {...this.quotation, stat: 'DONE'};
    announceDocument('update', done);
  }
}
