import {textsBelow} from '@/i18n/textsBelow';
import {fact, FormFieldSectionHeader} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import type {FormViewItemProps} from '@/forms/FormField';
import {FormFieldItems} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import {getItemText} from '../completion/completionItems';
import {CompletionPhotos, type PhotographedItem} from '../completion/CompletionPhotos';

export type PhotographedOrder = Pick<
  InstallationOrder,
  'setupBillCode' | 'businessBillCode' | 'customerName'
> & {items: PhotographedItem[]};

const text = textsBelow('components:an_zhuang_pai_zhao_view');

/** Stores photos of all that an installation puts up, done or not. `AnZhuangWanGongForm` completes it. */
export class WanGongForm extends Form<PhotographedOrder> {
  override submitButtonTitle = text('operation.save');

  override getFields() {
    return [
      fact(text('setup_bill_code'), 'setupBillCode'),
      fact(text('business_bill_code'), 'businessBillCode'),
      fact(text('customer_name'), 'customerName'),
      new FormFieldSectionHeader({title: text('setup_details')}),
      new FormFieldSetupProjectsWGT({fieldName: 'items'}),
    ];
  }
}

class FormFieldSetupProjectsWGT extends FormFieldItems<PhotographedItem[]> {
  override getFormViewItem() {
    return FormViewItemSetupProjectsWGT;
  }
}

function FormViewItemSetupProjectsWGT(row: FormViewItemProps<FormFieldSetupProjectsWGT>) {
  return (
    <TLFormItemList
      {...row}
      getText={getItemText}
      canDelete={false}
      renderMore={(item, change) => <CompletionPhotos item={item} onChange={change} />}
    />
  );
}
