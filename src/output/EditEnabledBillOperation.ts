import type {Bill} from '@/documents/Bill';
import {EditBillOperation} from '@/documents/operations/billOperations';

/** Edits output records and requisitions. Here a bill without the flag counts as voided. */
export class EditEnabledBillOperation<Row extends object = object> extends EditBillOperation<Row> {
  override isValid(bill: Partial<Bill>) {
    return bill.enabled === 'Y' && super.isValid(bill);
  }
}
