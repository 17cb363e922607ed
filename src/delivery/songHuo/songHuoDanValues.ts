import type {TLImageData} from '@/core/files/TLImageData';
import {accessoriesToImageDatas} from '@/core/files/toImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {numbersOf, remaining, textsOf, toText} from '@/core/util/recordValues';
import type {AddressValue} from '@/forms/fields/FormFieldAddress';
import type {BusinessOrder, BusinessOrderItem} from '@/orders/yeWu/BusinessOrder';
import type {SongHuoDanItemModel, SongHuoDanModel} from './SongHuoDanModel';

/** What the form of a delivery holds. */
export type SongHuoDanFormValuesModel = Partial<Omit<SongHuoDanModel, 'items' | 'accessories'>> & {
  operType?: 'NEW' | 'EDIT';
  addressValue?: AddressValue;
  items?: SongHuoDanItemFormValuesModel[];
  accessories?: TLImageData[];
};

/** An item of the sales order, and how much of it goes along. */
export type SongHuoDanItemFormValuesModel = Omit<SongHuoDanItemModel, 'currentDeliveryQuantity'> & {
  /** Still to be delivered, where that is known. */
  remainingQuantity?: number;
  /** As it is typed. */
  currentDeliveryQuantity?: string;
  /** Off, the item stays behind this time. */
  enabled: boolean;
};

type Placed = Pick<SongHuoDanModel, 'customerId' | 'address' | 'lng' | 'lat'>;

const toAddressValue = ({customerId, address, lng, lat}: Placed): AddressValue => ({
  estId: customerId,
  address,
  lng,
  lat,
});

/** The form reads the fields that it has rows for from the document itself. */
export const songHuoDanModelToFormValuesModel = (delivery: SongHuoDanModel): SongHuoDanFormValuesModel => ({
  ...delivery,
  operType: 'EDIT',
  addressValue: toAddressValue(delivery),
  items: (delivery.items ?? []).map(songHuoDanItemModelToSongHuoDanItemFormValuesModel),
  accessories: accessoriesToImageDatas(delivery.accessories),
});

export const songHuoDanItemModelToSongHuoDanItemFormValuesModel = (
  item: SongHuoDanItemModel,
): SongHuoDanItemFormValuesModel => ({
  ...item,
  currentDeliveryQuantity: toText(item.currentDeliveryQuantity) || undefined,
  enabled: true,
});

/** A new delivery of all that is left to deliver of an order. */
export function yeWuDanModelToSongHuoDanFormValuesModel(order: BusinessOrder): SongHuoDanFormValuesModel {
  const {customerId, customerName, phone, linkman, description} = order;
  const {deliverAreaId, deliverAreaName, tallySetId, tallySetName, sendId, sendName} = order;
  return {
    operType: 'NEW',
    businessBillId: order.id,
    businessBillCode: order.billCode,
    customerId,
    customerName,
    phone,
    linkman,
    description,
    deliverAreaId,
    deliverAreaName,
    tallySetId,
    tallySetName,
    ...(sendId && sendName ? {sendId, sendName} : {}),
    deliverDateExt: 'A',
    addressValue: toAddressValue(order),
    items: (order.items ?? [])
      .filter(({isDeli}) => isDeli === 'Y')
      .map(yeWuDanItemModelToSongHuoDanItemFormValuesModel)
      .filter(({remainingQuantity}) => remainingQuantity),
  };
}

export function yeWuDanItemModelToSongHuoDanItemFormValuesModel(
  item: BusinessOrderItem,
): SongHuoDanItemFormValuesModel {
  const {finishedContent, productName, specification, makeRequire} = item;
  const remainingQuantity = remaining(item.amount, item.deliAmount, 2);
  return {
    businessBillItemId: item.id,
    projectName: item.makeTypeName,
    finishedContent,
    productName,
    specification,
    makeRequire,
    orderQuantity: item.amount ?? 0,
    remainingQuantity,
    currentDeliveryQuantity: toText(remainingQuantity),
    enabled: true,
  };
}

/** What the server saves. Every save sends all lines and files: one that is missing is deleted. */
export function songHuoDanFormValuesToSaveOrUpdateModel(values: SongHuoDanFormValuesModel) {
  const place: AddressValue = values.addressValue ?? {};
  return {
    id: values.id,
    billCode: values.billCode,
    operType: values.operType ?? 'EDIT',
    ...textsOf(values, 'deliverDate', 'deliverDateExt', 'phone', 'linkman', 'deliCode', 'deliComp'),
    ...textsOf(values, 'sendName', 'description', 'remark'),
    ...numbersOf(values, 'areaId', 'sendId', 'tallySetId', 'businessBillId', 'deliverAreaId'),
    ...textsOf(place, 'address'),
    lat: place.lat || '',
    lng: place.lng || '',
    items: (values.items ?? [])
      .filter(({enabled}) => enabled)
      .map(songHuoDanItemFormValuesToSaveOrUpdateModel),
    accessories: imageDatasToUploadSuccessResults(values.accessories),
  };
}

export function songHuoDanItemFormValuesToSaveOrUpdateModel(item: SongHuoDanItemFormValuesModel) {
  const {currentDeliveryQuantity, orderQuantity} = numbersOf(
    item,
    'currentDeliveryQuantity',
    'orderQuantity',
  );
  return {businessBillItemId: item.businessBillItemId, currentDeliveryQuantity, amount: orderQuantity};
}
