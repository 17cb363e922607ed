import {textsBelow} from '@/i18n/textsBelow';
import {typedQuantity} from '@/forms/fields/commonFields';
import {fact} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import type {FormViewItemProps} from '@/forms/FormField';
import {FormFieldItems} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import type {SongHuoDanItemFormValuesModel} from './songHuoDanValues';

/** Which items of the sales order go along, and how much of each. */
export class FormFieldSongHuoItems extends FormFieldItems<SongHuoDanItemFormValuesModel[]> {
  override readonly switchKey = 'enabled';

  override getFormViewItem() {
    return FormViewItemSongHuoItems;
  }
}

const text = textsBelow('components:form_view.song_huo_items');

function FormViewItemSongHuoItems(row: FormViewItemProps<FormFieldSongHuoItems>) {
  return (
    <TLFormItemList
      {...row}
      canDelete={false}
      offText={text('no_delivery')}
      getText={(item) => ({
        heading: item.projectName,
        lines: [
          {title: text('content'), desc: item.finishedContent},
          {title: text('material'), desc: item.productName},
          {title: text('specification'), desc: item.specification},
          {title: text('make_requirement'), desc: item.makeRequire},
          {title: text('order_quantity'), desc: item.orderQuantity},
          {title: text('current_delivery'), desc: item.currentDeliveryQuantity, isFilledIn: true},
        ],
      })}
      getEditor={(item) => ({title: text('title'), form: new SongHuoDanItemForm(item)})}
    />
  );
}

const formText = textsBelow('business:delivery_form');

/** Asks how much of an item goes along. More than is left can be delivered. */
export class SongHuoDanItemForm extends Form<SongHuoDanItemFormValuesModel> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    const item = this.initialValues;
    const facts = {
      projectName: formText('project_type'),
      finishedContent: formText('content'),
      productName: formText('material'),
      specification: formText('specification'),
      makeRequire: formText('make_requirements'),
      orderQuantity: formText('order_quantity'),
    };
    return [
      ...Object.entries(facts)
        .filter(([fieldName]) => item[fieldName as keyof typeof facts])
        .map(([fieldName, title]) => fact(title, fieldName)),
      typedQuantity(formText('current_delivery'), 'currentDeliveryQuantity', {
        required: true,
        autoFocus: !item.currentDeliveryQuantity,
        placeholder: item.remainingQuantity
          ? formText('remaining_quantity', {amount: item.remainingQuantity})
          : undefined,
      }),
    ];
  }
}
