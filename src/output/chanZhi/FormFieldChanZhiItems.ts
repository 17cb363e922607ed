import {FormFieldItems, type FormFieldItemsProps} from '@/forms/items/FormFieldItems';
import type {ChanZhiDanItemValues} from './chanZhiDanValues';
import {FormViewItemChanZhiItems} from './FormViewItemChanZhiItems';

/** What new items begin with. */
export type NewItemDefaults = {
  initialData?: ChanZhiDanItemValues;
  /** Whose staff are shown first. */
  initialDepartment?: {id: number; departmentName?: string};
};

/** Who has done what. */
export class FormFieldChanZhiItems extends FormFieldItems<
  ChanZhiDanItemValues[],
  FormFieldItemsProps & NewItemDefaults
> {
  override getFormViewItem() {
    return FormViewItemChanZhiItems;
  }
}
