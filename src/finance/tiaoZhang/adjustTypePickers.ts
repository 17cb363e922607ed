import {textsBelow} from '@/i18n/textsBelow';
import {ListPicker} from '@/forms/pickers/ListPicker';
import type {AdjustType} from './AdjustmentBill';

const text = textsBelow('business:adjust_type');

/** What lists filter by: the types, and after them the groups that some of them make. */
export const getDdjustTypeValues = (): {label: string; value: AdjustType | 'BUSI_' | 'PURC_' | 'COOP_'}[] => [
  {label: text('collect_add'), value: 'COLLECT_ADD'},
  {label: text('collect_abate'), value: 'COLLECT_ABATE'},
  {label: text('business'), value: 'BUSI_'},
  {label: text('pay_add'), value: 'PAY_ADD'},
  {label: text('pay_abate'), value: 'PAY_ABATE'},
  {label: text('purchase_back_add'), value: 'PUR_BACK_ADD'},
  {label: text('purchase_back_abate'), value: 'PUR_BACK_ABATE'},
  {label: text('purchase'), value: 'PURC_'},
  {label: text('cooperation_add'), value: 'COO_ADD'},
  {label: text('cooperation_abate'), value: 'COO_ABATE'},
  {label: text('cooperation'), value: 'COOP_'},
];

export class AdjustTypePicker extends ListPicker {
  override readonly name = 'AdjustTypePicker';

  protected override getAll() {
    return getDdjustTypeValues();
  }
}

const newText = textsBelow('business:adjust_type_picker');

/** What a new adjustment can be. */
export class AdjustTypePickerXZTZD extends ListPicker {
  override readonly name = 'AdjustTypePickerXZTZD';

  protected override getAll(): {label: string; value: AdjustType}[] {
    return [
      {label: newText('collect_add'), value: 'COLLECT_ADD'},
      {label: newText('collect_abate'), value: 'COLLECT_ABATE'},
      {label: newText('pay_add'), value: 'PAY_ADD'},
      {label: newText('pay_abate'), value: 'PAY_ABATE'},
      {label: newText('pur_back_add'), value: 'PUR_BACK_ADD'},
      {label: newText('pur_back_abate'), value: 'PUR_BACK_ABATE'},
      {label: newText('coo_add'), value: 'COO_ADD'},
      {label: newText('coo_abate'), value: 'COO_ABATE'},
    ];
  }
}
