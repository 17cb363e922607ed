import {toEditedFiles, type EditedFiles} from '@/core/files/toImageData';
import {getFileChanges} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, textsOf, toText} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import type {CustomerRef} from '@/customers/Customer';
import {getCustomerWithCustomerListSelect} from '@/customers/select/CustomerListSelect';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {ContactValue} from '@/forms/fields/FormFieldContactPicker';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import type {OutsourcingItemsValue, OutsourcingOrderItem} from '../waiXieItems/OutsourcingItem';
import {
  waiXieDanItemModelToFormValuesModel,
  yeWuDanItemModelToWaiXieDanItemFormValuesModel,
} from '../waiXieItems/waiXieDanItemConverters';
import {getItemChanges} from '../waiXieItems/waiXieDanItemSaveConverters';
import type {OutsourcingOrder} from './OutsourcingOrder';

/** What the form of an outsourcing order holds beside the fields of the order itself. */
export type OutsourcingOrderFormValues = Partial<
  Omit<OutsourcingOrder, 'imprest' | 'favCost' | 'accessories'>
> &
  EditedFiles & {
    billCode?: string;
    /** The supplier. */
    customer?: CustomerRef;
    itemsValue?: OutsourcingItemsValue;
    /** Typed numbers. */
    imprest?: string;
    favCost?: string;
    bankAccountName?: string;
    contact?: ContactValue;
    /** As they are stored: a save tells what has become of them. */
    currentItems?: OutsourcingOrderItem[];
  };

/** The form reads the fields that it has rows for from the order itself. */
export function waiXieDanModelToFormValuesModel(order: OutsourcingOrder): OutsourcingOrderFormValues {
  const {cooperatorId, cooperator, linkman, payModeId, payModeName} = order;
  const items = order.items ?? [];
  const customer = getCustomerWithCustomerListSelect('COOPERATOR', cooperatorId, cooperator);
  return {
    ...order,
    billCode: order.cooperBillCode,
    customer,
    itemsValue: {items: items.map(waiXieDanItemModelToFormValuesModel), estId: customer?.id},
    currentItems: items,
    imprest: toText(order.imprest) || undefined,
    favCost: toText(order.favCost) || undefined,
    // Without a name the row is empty, and what it shows is saved.
    payModeId: payModeName ? payModeId : undefined,
    bankAccountName: DocumentContentUtils.bankNameWithAccountName(order.bankName, order.accountName),
    contact: {contactName: linkman, estId: cooperatorId},
    ...toEditedFiles(order.accessories),
  };
}

/** A new outsourcing order for those items of a sales order that others make. */
export const yeWuDanModelToWaiXieDanFormValuesModel = ({
  billCode,
  customerName,
  description,
  items,
}: BusinessOrder): OutsourcingOrderFormValues => ({
  description: StringUtils.join('-', billCode, customerName, description),
  itemsValue: {
    items: (items ?? [])
      .filter(({isCooper}) => isCooper === 'Y')
      .map((item) => yeWuDanItemModelToWaiXieDanItemFormValuesModel(item, billCode)),
  },
});

/** What the server saves. It works out the amount by itself. */
export function waiXieDanFormValuesToSaveOrUpdateModel(values: OutsourcingOrderFormValues) {
  return {
    id: values.id,
    billCode: values.billCode,
    cooperatorId: values.customer?.id ?? 0,
    linkman: values.contact?.contactName ?? '',
    ...numbersOf(values, 'tallySetId', 'managerId', 'departmentId', 'bankAccountId', 'payModeId'),
    ...numbersOf(values, 'imprest', 'favCost'),
    ...textsOf(values, 'managerName', 'cooperDate', 'gatherDate', 'description', 'remark'),
    ...textsOf(values, 'phone', 'address'),
    items: getItemChanges(values.currentItems, values.itemsValue?.items),
    accessories: getFileChanges(values),
  };
}
