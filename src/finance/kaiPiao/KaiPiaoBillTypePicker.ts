import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {ListPicker} from '@/forms/pickers/ListPicker';
import type {InvoiceBillType} from './InvoiceBill';

const types: InvoiceBillType[] = ['BUSI', 'OTHE'];

/** What an invoice is for. */
export class KaiPiaoBillTypePicker extends ListPicker {
  override readonly name = 'KaiPiaoBillTypePicker';

  protected override getAll() {
    return types.map((value) => ({label: DocumentContentUtils.getKaiPiaoBillTypeName(value), value}));
  }
}
