import type {PickerValue} from '@/core/util/PickerValue';
import {choice} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import type {FormRecord} from '@/forms/FormField';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {FormFieldProductItems, type FormFieldProductItemsProps} from './FormFieldProductItems';
import type {ProductItemsValue} from './ProductItemValues';

/**
 * A form of materials from one storehouse: new lines are offered from its stock. With another storehouse the lines that
 * are there stay. Where the form begins with a storehouse, `itemsValue.initialStorehouseId` says so, too.
 */
export abstract class StorehouseForm<Submitted extends object> extends Form<Submitted> {
  protected readonly storehouseFieldName: string = '_storehouse';

  protected storehouse(title: string, valueFieldName: string) {
    return choice(title, valueFieldName, new StorehouseAuthorizedPicker(), {
      fieldName: this.storehouseFieldName,
      required: true,
    });
  }

  protected materials(title: string, options?: Partial<FormFieldProductItemsProps>) {
    return new FormFieldProductItems({
      fieldName: 'itemsValue',
      title,
      required: true,
      needStorehouse: true,
      ...options,
    });
  }

  override updateOtherFieldValue(values: FormRecord, fieldName: string): FormRecord {
    if (fieldName !== this.storehouseFieldName) return values;
    const [storehouse] = (values[fieldName] as PickerValue[] | undefined) ?? [];
    const {items = []} = (values.itemsValue as ProductItemsValue | undefined) ?? {};
    const initialStorehouseId = storehouse && Number(storehouse.value);
    return {...values, itemsValue: {items, initialStorehouseId}};
  }
}
