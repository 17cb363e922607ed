import {DateUtils} from '@/core/dates/DateUtils';
import {dayjs} from '@/core/dates/dayjs';
import type {PickerValue} from '@/core/util/PickerValue';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {NoteTypeRow, PayModeRow} from '@/forms/pickers/values/orderPickers';

/**
 * The invoice type and the pay mode of customers, orders and quotations, as `NoteTypePicker` and `PayModePicker` give
 * them: tax and settlement date are worked out from the rows behind.
 */

/** An id without a name is shown as such, so that a save keeps it. */
const toChosen = <Row extends object>(id: number | undefined, name: string | undefined, extra: Row) =>
  id ? [{label: name || DocumentContentUtils.nameWithId(name, id), value: id, extra}] : [];

type InvoiceTerms = {ntId?: number; ntName?: string; taxRate?: number};

export function toNoteType({ntId = 0, ntName = '', taxRate}: InvoiceTerms): PickerValue<NoteTypeRow>[] {
  return toChosen(ntId, ntName, {id: ntId, typeName: ntName, taxRate: taxRate || 0});
}

type PaymentTerms = {payModeId?: number; payModeName?: string; payModeDays?: number; payModeType?: string};

export function toPayMode(terms: PaymentTerms): PickerValue<PayModeRow>[] {
  const {payModeId: id = 0, payModeName: modeName = '', payModeDays: days, payModeType: type} = terms;
  return toChosen(id, modeName, {id, modeName, days, type});
}

type Paid = {payMode?: PickerValue<PayModeRow>[]; orderDate?: string};

/** When the customer has to pay: some days after the order, or on a day of the month after it. */
export function payModeToYeWuDanFormValues({payMode, orderDate}: Paid) {
  const {days, type} = payMode?.[0]?.extra ?? {};
  const date = dayjs(orderDate || undefined);
  const getDueDate = () => {
    if (typeof days !== 'number' || !type || !orderDate) return date;
    if (type === 'DATE') return date.add(days, 'day');
    return date
      .startOf('month')
      .add(1, 'month')
      .add(days - 1, 'day');
  };
  return {checkDate: DateUtils.dateToString(getDueDate().toDate())};
}
