import {t} from '@/i18n/translate';
import type {FormViewItemProps} from '@/forms/FormField';
import {FormFieldItems} from '@/forms/items/FormFieldItems';
import {TLFormItemList} from '@/forms/items/TLFormItemList';
import type {ItemText} from '@/forms/items/TLFormItemListItem';
import type {ItemEditor} from '@/forms/items/useItemEditing';

/**
 * The bills that a receipt, a payment, an invoice or an adjustment is about. They come ticked from a list: here their
 * amounts are changed, but none is added or taken away. A kind says how a line reads, and which form edits it.
 */
export abstract class FormFieldBillItems<Line extends object> extends FormFieldItems<Line[]> {
  abstract getItemText(line: Line): ItemText;
  abstract getItemEditor(line: Line): ItemEditor<Line>;

  protected override getEmptyError(title: string) {
    return t('business:form.validation.field_required', {field: title});
  }

  override getFormViewItem() {
    return FormViewItemBillItems<Line>;
  }
}

function FormViewItemBillItems<Line extends object>(row: FormViewItemProps<FormFieldBillItems<Line>>) {
  const {formField} = row;
  return (
    <TLFormItemList
      {...row}
      canDelete={false}
      getText={(line: Line) => formField.getItemText(line)}
      getEditor={(line) => formField.getItemEditor(line)}
    />
  );
}
