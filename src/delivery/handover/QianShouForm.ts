import type {TLImageData} from '@/core/files/TLImageData';
import {accessoriesToImageDatas} from '@/core/files/toImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {typed} from '@/forms/fields/commonFields';
import {fact} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';

export type Signature = {customer?: string; billCode?: string; mark?: string; accessories?: TLImageData[]};

const text = textsBelow('components:song_huo_qian_shou_view');

/** That the customer has the goods: photos, and what there is to say about them. */
export class QianShouForm extends Form<Signature> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    return [
      fact(text('customer'), 'customer'),
      fact(text('delivery_number'), 'billCode'),
      typed(text('sign_description'), 'mark'),
      new FormFieldImagePicker({
        title: text('sign_image'),
        fieldName: 'accessories',
        required: true,
        maxImageCount: 0,
      }),
    ];
  }
}

/** What is recorded of a delivery, with what was refused because it was recorded meanwhile. */
export function createFormInitialValuesWithBillData(
  delivery: SongHuoDanModel,
  {mark, accessories = []}: Signature = {},
): Signature {
  const paths = new Set(imageDatasToUploadSuccessResults(accessories).map(({filePath}) => filePath));
  const others = delivery.signImages?.filter(({filePath}) => !paths.has(filePath));
  return {
    customer: delivery.customerName,
    billCode: delivery.billCode,
    mark: mark || delivery.signMark,
    accessories: [...accessoriesToImageDatas(others), ...accessories],
  };
}
