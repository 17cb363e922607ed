import type {TLImageData} from '@/core/files/TLImageData';
import {accessoriesToImageDatas} from '@/core/files/toImageData';
import {textsBelow} from '@/i18n/textsBelow';
import {fact} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';

export type Picking = {
  billCode?: string;
  customerName?: string;
  deliId?: number;
  accessories?: TLImageData[];
};

const text = textsBelow('screens:picking');

/** Photos of the goods as they leave the warehouse. */
export class JianHuoForm extends Form<Picking> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor({id, billCode, customerName, pickImages}: Partial<SongHuoDanModel>) {
    super({billCode, customerName, deliId: id, accessories: accessoriesToImageDatas(pickImages)});
  }

  override getFields() {
    return [
      fact(text('billCode'), 'billCode'),
      fact(text('customerName'), 'customerName'),
      new FormFieldImagePicker({title: text('image'), fieldName: 'accessories', required: true}),
    ];
  }
}
