import {textsBelow} from '@/i18n/textsBelow';
import {fact, FormFieldSectionHeader} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {installers, timeOfWork} from '../anZhuang/installationFields';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import {FormFieldSetupProjectsWG, type CompletionItem} from './FormFieldSetupProjectsWG';

const text = textsBelow('business:forms');

export type CompletionValues = Pick<
  InstallationOrder,
  'setupBillCode' | 'businessBillCode' | 'customerName' | 'setupIdStr' | 'setupNameStr'
> & {
  /** "YYYY-MM-DD HH:mm" */
  realDate?: string;
  items: CompletionItem[];
};

/** Who has installed which items, and when. After a scan that is now. */
export class AnZhuangWanGongForm extends Form<CompletionValues> {
  constructor(
    values: CompletionValues,
    private readonly isFromScanQrCode = false,
  ) {
    super(values);
  }

  override getFields() {
    return [
      fact(text('setup_bill_number'), 'setupBillCode'),
      fact(text('business_bill_number'), 'businessBillCode'),
      fact(text('customer_name'), 'customerName'),
      ...(this.isFromScanQrCode ? [] : [timeOfWork(text('completion_date'), 'realDate')]),
      installers(text('installation_staff'), true),
      new FormFieldSectionHeader({title: text('installation_details')}),
      new FormFieldSetupProjectsWG('items'),
    ];
  }
}
