import {nameToAccessoryType} from '@/core/files/AccessoryTypeUtils';
import {toEditedFiles} from '@/core/files/toImageData';
import {
  getUploadSuccessResultWithOperType,
  imageDatasToUploadSuccessResults,
} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, textsOf, toText} from '@/core/util/recordValues';
import {getCustomerWithCustomerListSelect} from '@/customers/select/CustomerListSelect';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {yeWuDanItemModelToFormValuesModel} from '../items/yeWuDanItemConverters';
import {getItemChanges} from '../items/yeWuDanItemSaveConverters';
import {toNoteType, toPayMode} from '../terms/paymentTerms';
import type {BusinessOrder} from './BusinessOrder';
import type {OrderFormValues} from './OrderFormValues';

/** A stored order as the form wants it: the rows that are no more than a field read it from the order itself. */
export function yeWuDanModelToFormValuesModel(order: BusinessOrder): OrderFormValues {
  const {customerId, customerName, tallySetId, innerBusi, address, lat, lng} = order;
  const customer = getCustomerWithCustomerListSelect('CLIENT', customerId, customerName);
  const items = order.items ?? [];
  return {
    ...order,
    customer,
    itemsValue: {
      items: items.map((item) => yeWuDanItemModelToFormValuesModel(item, tallySetId, innerBusi)),
      tallySetId,
      innerBusi,
      estId: customerId,
      estName: customerName,
    },
    currentItems: items,
    contact: {estId: customer?.id, contactName: order.linkman},
    addressValue: {estId: customer?.id, address, lat, lng},
    ladiTypeName: DocumentContentUtils.getLadiTypeName(order.ladiType),
    noteType: toNoteType(order),
    payMode: toPayMode(order),
    taxCost: toText(order.taxCost),
    favCost: toText(order.favCost),
    accountName: DocumentContentUtils.bankNameWithAccountName(order.bankName, order.accountName),
    ...toEditedFiles(order.accessories),
  };
}

/** What the server saves of an order. */
export function yeWuDanFormValuesModelToSaveOrUpdateModel(values: OrderFormValues) {
  const files = imageDatasToUploadSuccessResults(values.accessories).map((file) => ({
    ...file,
    accType: nameToAccessoryType(file.type) ?? file.type,
    extId: file.wcId,
  }));
  return {
    ...toSalesBody(values),
    customerId: values.customer?.id ?? 0,
    ...numbersOf(values, 'deliverAreaId', 'accountId'),
    ...textsOf(values, 'billType'),
    innerBusi: values.innerBusi || 'N',
    accessories: getUploadSuccessResultWithOperType(files, values.currentAccessories),
  };
}

/** What it saves of a quotation as well. */
export function toSalesBody(values: OrderFormValues) {
  const {id, billCode, itemsValue, currentItems, noteType, payMode, addressValue} = values;
  return {
    id,
    billCode,
    ...numbersOf(values, 'tallySetId', 'managerId', 'departmentId', 'areaId', 'taxCost', 'favCost'),
    ...textsOf(values, 'managerName', 'followerIdStr', 'followerNameStr', 'designerIdStr', 'designerNameStr'),
    ...textsOf(values, 'orderDate', 'deliverDate', 'checkDate', 'designType', 'ladiType', 'contractCode'),
    ...textsOf(values, 'ladingRequire', 'setupRequire', 'description', 'remark', 'phone'),
    linkman: values.contact?.contactName ?? '',
    address: addressValue?.address ?? '',
    lat: addressValue?.lat || '',
    lng: addressValue?.lng || '',
    ntId: noteType?.[0]?.value ?? 0,
    payModeId: payMode?.[0]?.value ?? 0,
    items: getItemChanges(currentItems, itemsValue?.items),
  };
}
