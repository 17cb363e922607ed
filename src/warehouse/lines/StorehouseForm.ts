import type {PickerValue} from '@/core/util/PickerValue';
import {Form} from '@/forms/Form';
import type {FormRecord} from '@/forms/FormField';
import type {ProductItemsValue} from './ProductItemValues';

/**
 * A form of materials from one storehouse: new lines are offered from its stock. With another storehouse the lines that
 * are there stay.
 */
export abstract class StorehouseForm<Submitted extends object> extends Form<Submitted> {
  /** The field in which the user chooses the storehouse. */
  protected readonly storehouseFieldName: string = '_storehouse';

  override updateOtherFieldValue(values: FormRecord, fieldName: string): FormRecord {
    if (fieldName !== this.storehouseFieldName) return values;
    const [storehouse] = (values[fieldName] as PickerValue[] | undefined) ?? [];
    const {items = []} = (values.itemsValue as ProductItemsValue | undefined) ?? {};
    const initialStorehouseId = storehouse && Number(storehouse.value);
    return {...values, itemsValue: {items, initialStorehouseId}};
  }
}
