import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {UploadSuccessResult} from '@/core/files/UploadSuccessResult';
import {
  getUploadSuccessResultWithOperType,
  imageDatasToUploadSuccessResults,
} from '@/core/files/UploadSuccessResultUtils';
import type {OrderFormValues} from '@/orders/yeWu/OrderFormValues';
import {toSalesBody, yeWuDanModelToFormValuesModel} from '@/orders/yeWu/yeWuDanValues';
import type {Quotation} from './Quotation';

/** A stored quotation as its form wants it, which is that of an order. */
export const baoJiaDanModelToFormValuesModel = ({estId, estName, ...quotation}: Quotation) =>
  yeWuDanModelToFormValuesModel({
    ...quotation,
    customerId: estId,
    customerName: estName,
    billType: 'N',
    innerBusi: 'N',
  });

/** What the server saves of a quotation. */
export const baoJiaDanFormValuesToSaveOrUpdateModel = (values: OrderFormValues) => ({
  ...toSalesBody(values),
  estId: values.customer?.id ?? 0,
  accessories: imageDatasToUploadSuccessResults(values.accessories),
});

/** What has become of the attachments: first all new ones, then the deleted ones as they are stored. */
export function getYeWuDanSaveOrUpdateAccessories(
  files: readonly UploadSuccessResult[],
  stored: readonly AccessoryModel[] = [],
) {
  const changes = getUploadSuccessResultWithOperType(files, stored);
  const deleted = changes.filter(({operType}) => operType === 'DELETE');
  return [
    ...changes.filter(({operType}) => operType === 'NEW'),
    ...deleted.map(({id}) => ({...stored.find((file) => file.id === id), operType: 'DELETE'})),
  ];
}

/** A quotation as a new order: nothing of it is stored yet, and where it is delivered is still open. */
export function baoJiaDanModelToYeWuDanFormValuesModel(quotation: Quotation): OrderFormValues {
  const values = baoJiaDanModelToFormValuesModel(quotation);
  const items = values.itemsValue?.items?.map((item) => ({...item, id: undefined}));
  return {
    ...values,
    id: undefined,
    billCode: undefined,
    accountId: undefined,
    accountName: undefined,
    deliverAreaId: undefined,
    deliverAreaName: undefined,
    currentItems: undefined,
    currentAccessories: undefined,
    itemsValue: {...values.itemsValue, items},
  };
}
