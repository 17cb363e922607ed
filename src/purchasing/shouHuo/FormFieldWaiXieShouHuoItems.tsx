import {textsBelow} from '@/i18n/textsBelow';
import {typedQuantity} from '@/forms/fields/commonFields';
import {fact, hidden} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import type {FormViewItemProps} from '@/forms/FormField';
import {FormFieldItems} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import type {OutsourcedReceiptItemValues} from './shouHuoDanValues';

/** Which items of the outsourcing order have come back, and how many of each. There are no others to add. */
export class FormFieldWaiXieShouHuoItems extends FormFieldItems<OutsourcedReceiptItemValues[]> {
  override getFormViewItem() {
    return FormViewItemWaiXieShouHuoItems;
  }
}

const text = textsBelow('components:form_view.wai_xie_shou_huo_items');

function FormViewItemWaiXieShouHuoItems(row: FormViewItemProps<FormFieldWaiXieShouHuoItems>) {
  return (
    <TLFormItemList
      {...row}
      getText={(item) => ({
        heading: item.makeTypeName,
        lines: [
          {title: text('content'), desc: item.content},
          {title: text('material'), desc: item.productName},
          {title: text('specification'), desc: item.specification},
          {title: text('make_requirement'), desc: item.makeRequire},
          {title: text('outsource_amount'), desc: item.totalAmount},
          {title: text('current_receipt'), desc: item.amount, isFilledIn: true},
        ],
      })}
      getEditor={(item) => ({title: text('title'), form: new WaiXieShouHuoDanItemForm(item)})}
    />
  );
}

const formText = textsBelow('business:forms.waixie_shouhuo');

/** Asks how many of an item have come back. The server judges whether it can be so many. */
export class WaiXieShouHuoDanItemForm extends Form<OutsourcedReceiptItemValues> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    const {remainingAmount} = this.initialValues;
    return [
      ...hidden('cooperBillItemId', 'remainingAmount'),
      fact(formText('item_type'), 'makeTypeName'),
      fact(formText('content'), 'content'),
      fact(formText('material'), 'productName'),
      fact(formText('specification'), 'specification'),
      fact(formText('make_requirements'), 'makeRequire'),
      fact(formText('outsource_quantity'), 'totalAmount'),
      typedQuantity(formText('current_receipt'), 'amount', {
        required: true,
        placeholder: remainingAmount ? formText('remaining_quantity', {amount: remainingAmount}) : undefined,
      }),
    ];
  }
}
