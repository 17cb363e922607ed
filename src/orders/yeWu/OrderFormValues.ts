import type {EditedFiles} from '@/core/files/toImageData';
import type {PickerValue} from '@/core/util/PickerValue';
import type {Customer, CustomerRef} from '@/customers/Customer';
import type {AddressValue} from '@/forms/fields/FormFieldAddress';
import type {ContactValue} from '@/forms/fields/FormFieldContactPicker';
import type {NoteTypeRow, PayModeRow} from '@/forms/pickers/values/orderPickers';
import type {OrderItemsValue} from '../items/OrderItemValues';
import type {BusinessOrder, BusinessOrderItem} from './BusinessOrder';

/** What the form of an order holds beside the fields of the order itself. That of a quotation holds the same. */
export type OrderFormValues = Partial<Omit<BusinessOrder, 'taxCost' | 'favCost' | 'accessories'>> &
  EditedFiles & {
    /** The list that the customer was chosen from may name the owner. */
    customer?: CustomerRef & Pick<Customer, 'managerId' | 'managerName'>;
    itemsValue?: OrderItemsValue;
    /** At most one, with the row that it was chosen from. */
    noteType?: PickerValue<NoteTypeRow>[];
    payMode?: PickerValue<PayModeRow>[];
    /** Typed numbers. */
    taxCost?: string;
    favCost?: string;
    contact?: ContactValue;
    addressValue?: AddressValue;
    ladiTypeName?: string;
    /** As they are stored: a save tells what has become of them. */
    currentItems?: BusinessOrderItem[];
  };
