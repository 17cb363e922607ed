import type {TLImageData} from '@/core/files/TLImageData';
import {textsBelow} from '@/i18n/textsBelow';
import {billTallySet} from '@/forms/fields/billFields';
import {typed} from '@/forms/fields/commonFields';
import {fact} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';

/** A sales order that leaves for the customer. */
export type ScannedDelivery = {
  businessBillCode?: string;
  deliComp?: string;
  deliCode?: string;
  tallySetId?: number;
  tallySetName?: string;
  accessories: TLImageData[];
};

const text = textsBelow('components:qr_code_handler.delivery');

/** Photos of the goods, and who takes them along. */
export class SongHuoForm extends Form<ScannedDelivery> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(
    delivery: ScannedDelivery,
    private readonly compressImages: boolean,
  ) {
    super(delivery);
  }

  override getFields() {
    return [
      fact(text('business_bill_code'), 'businessBillCode'),
      typed(text('logistics_company'), 'deliComp'),
      typed(text('logistics_code'), 'deliCode', {keyboardType: 'email-address'}),
      billTallySet(text('billing_set')),
      new FormFieldImagePicker({
        title: text('photos'),
        fieldName: 'accessories',
        required: true,
        maxImageCount: 0,
        useCompress: this.compressImages,
      }),
    ];
  }
}
