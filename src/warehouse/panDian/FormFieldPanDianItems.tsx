import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import type {PickerValue} from '@/core/util/PickerValue';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import type {FormViewItemProps} from '@/forms/FormField';
import {FormFieldItems} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import {ProductPicker, type ProductRow} from '@/forms/pickers/values/ProductPicker';

/** The materials to count, each once. */
export class FormFieldPanDianItems extends FormFieldItems<ProductRow[]> {
  protected override getEmptyError() {
    return t('business:form.inventory_check.empty_error');
  }

  override getFormViewItem() {
    return FormViewItemPanDianItems;
  }
}

const text = textsBelow('components:form_view_item_pandian_items');

function FormViewItemPanDianItems(row: FormViewItemProps<FormFieldPanDianItems>) {
  const open = useOpenScreen();
  const {value: products = []} = row;
  return (
    <TLFormItemList
      {...row}
      getText={({productName, productCode, unit}) => ({
        heading: productName,
        lines: [
          {title: text('material_code'), desc: productCode},
          {title: text('unit'), desc: unit},
        ],
      })}
      addButtons={[
        {
          title: text('add_new'),
          onPress: (queryKey) =>
            open('Picker', {
              queryKey,
              title: text('select_pandian_materials'),
              picker: new ProductPicker(),
              allowMultiSelect: true,
              initialSelectedValues: products.map((product) => ({
                label: product.productName,
                value: product.id,
                extra: product,
              })),
            }),
        },
      ]}
      // The picker begins with the present ones: they can be taken out there, too.
      onAdded={(chosen: PickerValue<ProductRow>[]) => chosen.flatMap(({extra}) => extra ?? [])}
    />
  );
}
