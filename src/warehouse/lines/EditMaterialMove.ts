import {EditBill} from '@/documents/creation/EditBill';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {ProductItemsValue} from './ProductItemValues';

/**
 * Edits a bill of materials that leave a storehouse. The server prices them by itself: after a lost answer their prices
 * don't tell whether it has saved the bill.
 */
export abstract class EditMaterialMove<
  Row extends object,
  Values extends {itemsValue?: ProductItemsValue},
> extends EditBill<Row, Values> {
  protected override getDataToCompare(values: Values, document: DocumentRecord<Row>) {
    const items = (values.itemsValue?.items ?? []).map((line) => ({...line, unitPrice: undefined}));
    return super.getDataToCompare({...values, itemsValue: {items}}, document);
  }
}
