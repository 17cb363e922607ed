/*
 * Builds an order form with two lists of signs that share one item type, one text function and one
 * editor form. A field class returns its view component from getFormViewItem; that component
 * spreads the row it receives into TLFormItemList and adds what is special to its list. Editing
 * creates a SignForm from the chosen sign, while adding opens an empty one on the form screen.
 */
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {StringUtils} from '@/core/util/StringUtils';
import {Form} from '@/forms/Form';
import type {FormViewItemProps} from '@/forms/FormField';
import {typedQuantity, typedUnitPrice} from '@/forms/fields/commonFields';
import {FormFieldSectionSegmentation} from '@/forms/fields/layoutFields';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {FormFieldItems} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import {FormTrial} from '../FormTrial';

/**
 * Price and amount are strings, as the form holds them; a number is made from the price only for
 * the sum. The installation list uses isWanted as its switch.
 */
type Sign = {name?: string; content?: string; price?: string; amount?: string; isWanted?: boolean};

class SignForm extends Form<Sign> {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    return [
      new FormFieldTextInput({fieldName: 'name', title: 'Name', required: true}),
      new FormFieldTextInput({fieldName: 'content', title: 'Content'}),
      typedUnitPrice('Unit Price', 'price'),
      typedQuantity('Quantity', 'amount', {required: true}),
    ];
  }
}

/**
 * A missing or empty price is passed on as it is, so no lone currency sign appears: '350.5'
 * becomes '¥350.5', undefined stays undefined.
 */
const getText = ({name, content, price, amount}: Sign) => ({
  heading: name,
  desc: price && `¥${price}`,
  lines: [
    {title: 'Content', desc: content},
    {title: 'Quantity', desc: amount, isFilledIn: true},
  ],
});

class SignsField extends FormFieldItems<Sign[]> {
  override getFormViewItem() {
    return FormViewItemSigns;
  }
}

function FormViewItemSigns(row: FormViewItemProps<SignsField>) {
  const open = useOpenScreen();
  // An empty list sums to 0 and an undefined value gives undefined. Both are falsy, so the summary
  // is left out instead of showing a zero total.
  const total = row.value?.reduce((sum, {price}) => sum + StringUtils.toFloat(price), 0);
  return (
    <TLFormItemList
      {...row}
      summary={total ? `Total: ${total}` : undefined}
      getText={getText}
      getEditor={(sign) => ({title: 'Sign', form: new SignForm(sign)})}
      addButtons={['Add New', 'Select from Standard Price', 'Select from History'].map((title) => ({
        title,
        // The list supplies the queryKey, and it must travel with the new form to the screen. The
        // three buttons differ in their title alone.
        onPress: (queryKey) => open('Form', {title, form: new SignForm(), queryKey}),
      }))}
      onAdded={(sign: Sign, signs) => [...signs, sign]}
    />
  );
}

class InstallationField extends FormFieldItems<Sign[]> {
  /**
   * Names the boolean property of Sign that switches an item on or off; 'as const' keeps the
   * literal type, so it isn't widened to string.
   */
  override switchKey = 'isWanted' as const;

  override getFormViewItem() {
    return FormViewItemInstallation;
  }
}

/**
 * Reuses getText but sets desc to undefined after the spread, which removes the price; placed
 * before the spread, it would be overwritten.
 */
function FormViewItemInstallation(row: FormViewItemProps<InstallationField>) {
  return (
    <TLFormItemList
      {...row}
      getText={(sign) => ({...getText(sign), desc: undefined, picture: {uri: './favicon.ico'}})}
      getEditor={(sign) => ({title: 'Installation', form: new SignForm(sign)})}
      canDelete={false}
      offText="Not Install"
    />
  );
}

/**
 * The keys must equal the field names in getFields. The third sign has neither name nor price,
 * which shows how a row looks with a quantity alone.
 */
class OrderForm extends Form {
  constructor() {
    super({
      signs: [
        {name: '发光字-亚克力', content: '世纪大道门店招牌，白天红色夜间白色', price: '1200', amount: '2'},
        {name: 'Light box', price: '350.5', amount: '1'},
        {amount: '3'},
      ],
      installation: [
        {name: 'Light box above the main entrance of the shop', amount: '1', isWanted: true},
        {name: 'Banner', amount: '2', isWanted: false},
      ],
    });
  }

  override getFields() {
    return [
      new SignsField({fieldName: 'signs', title: 'Order Details', required: true}),
      new FormFieldSectionSegmentation(),
      new InstallationField({fieldName: 'installation', title: 'Installation Details'}),
    ];
  }
}

/** Fields whose value is a list of items. */
export function ItemsSection() {
  return <FormTrial createForm={() => new OrderForm()} />;
}
