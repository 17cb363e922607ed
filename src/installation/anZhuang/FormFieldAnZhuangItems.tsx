import {OperationService} from '@/core/state/OperationService';
import {textsBelow} from '@/i18n/textsBelow';
import {FormFieldHeading, fact} from '@/forms/fields/layoutFields';
import {typed, typedQuantity, typedUnitPrice} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {FormField, type FormViewItemProps} from '@/forms/FormField';
import {FormFieldImages} from '@/forms/images/FormFieldImages';
import {FormFieldItems} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import {isPricedAsSold, type InstallationItemValues} from './anZhuangDanValues';

/** What an order installs of its sales order. Items that are switched off are left for another one. */
export class FormFieldAnZhuangItems extends FormFieldItems<InstallationItemValues[]> {
  override readonly switchKey = 'enabled';

  override getFormViewItem() {
    return FormViewItemAnZhuangItems;
  }
}

const text = textsBelow('components:form_view_item_anzhuang');

function FormViewItemAnZhuangItems(row: FormViewItemProps<FormFieldAnZhuangItems>) {
  return (
    <TLFormItemList
      {...row}
      getText={getItemText}
      getEditor={(item) => ({title: text('title'), form: new AnZhuangDanItemForm(item)})}
      canDelete={false}
      offText={text('not_install')}
    />
  );
}

/** Some users may not know what installing costs, and some not what the company sells for. */
const showsPrices = () =>
  OperationService.showSetupBillCost && (OperationService.showBusinessBillCost || !isPricedAsSold());

const getItemText = (item: InstallationItemValues) => ({
  heading: item.projectName,
  picture: item.images[0],
  lines: [
    {title: text('content'), desc: item.content},
    {title: text('material'), desc: item.productName},
    {title: text('specification'), desc: item.specification},
    {title: text('make_require'), desc: item.makeRequire},
    {title: text('order_quantity'), desc: item.orderQuantity},
    {title: text('current_setup'), desc: item.currentSetupQuantity, isFilledIn: true},
    ...(showsPrices() ? [{title: text('unit_price'), desc: item.unitPrice, isFilledIn: true}] : []),
    {title: text('remark'), desc: item.remark, isFilledIn: true},
  ],
});

const formText = textsBelow('business:anzhuangdan_item_form');

/** How much of an item is installed, and for what price. One that isn't shown stays as it is. */
class AnZhuangDanItemForm extends Form<InstallationItemValues> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    const {summary, images, content, orderQuantity} = this.initialValues;
    return [
      summary && new FormFieldHeading('summary'),
      images?.length && new FormFieldImages({fieldName: 'images', title: formText('effect_image')}),
      content && fact(formText('content'), 'content'),
      orderQuantity && fact(formText('order_quantity'), 'orderQuantity'),
      typedQuantity(formText('current_setup'), 'currentSetupQuantity', {required: true}),
      showsPrices() && typedUnitPrice(formText('unit_price'), 'unitPrice'),
      typed(formText('remark'), 'remark'),
    ].filter((field) => field instanceof FormField);
  }
}
