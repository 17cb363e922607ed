import {StringUtils} from '@/core/util/StringUtils';
import type {ProductItemsValue, ProductItemValues} from '../lines/ProductItemValues';
import {ruKuDanItemModelToProductItemFormValuesModel} from '../lines/productItemConverters';
import type {RequirerValue} from '../lines/RequirerValue';
import type {StockInBill} from './StockInBill';

/** What the form of a stock-in holds. */
export type StockInFormValues = {
  id?: number;
  operType?: 'NEW' | 'EDIT';
  billCode?: string;
  offererValue?: RequirerValue;
  inDate?: string;
  storehouseId?: number;
  storehouseName?: string;
  inTypeId?: number;
  inTypeName?: string;
  itemsValue?: ProductItemsValue;
  managerId?: number;
  managerName?: string;
  remark?: string;
  tallySetId?: number;
  tallySetName?: string;
};

export function ruKuDanModelToFormValuesModel(bill: StockInBill): StockInFormValues {
  const {offererType, offererId, offererName = '', items = []} = bill;
  return {
    id: bill.id,
    billCode: bill.billCode,
    operType: 'EDIT',
    // A party without a name is one all the same: an edit must not lose it.
    offererValue:
      offererType && offererId ? {type: offererType, id: offererId, name: offererName} : undefined,
    inDate: bill.inDate,
    storehouseId: bill.storehouseId,
    storehouseName: bill.storehouseName,
    inTypeId: bill.inTypeId,
    inTypeName: bill.inTypeName,
    itemsValue: {
      initialStorehouseId: bill.storehouseId,
      items: items.map(ruKuDanItemModelToProductItemFormValuesModel),
    },
    managerId: bill.managerId,
    managerName: bill.managerName,
    remark: bill.remark,
    tallySetId: bill.tallySetId,
    tallySetName: bill.tallySetName,
  };
}

/** What the server saves. Every save sends all lines: one that is missing is deleted. */
export function ruKuDanFormValuesToSaveOrUpdateModel(values: StockInFormValues) {
  const items = (values.itemsValue?.items ?? []).map(productItemFormValuesToRuKuDanItemSaveOrUpdateModel);
  return {
    id: values.id,
    billCode: values.billCode,
    operType: values.operType ?? 'EDIT',
    inDate: values.inDate ?? '',
    inTypeId: values.inTypeId ?? 0,
    storehouseId: values.storehouseId ?? 0,
    offererType: values.offererValue?.type ?? '',
    offererId: values.offererValue?.id ?? 0,
    managerName: values.managerName ?? '',
    managerId: values.managerId ?? 0,
    items,
    remark: values.remark ?? '',
    tallySetId: values.tallySetId ?? 0,
    cost: items.reduce((sum, {cost}) => sum + cost, 0),
  };
}

function productItemFormValuesToRuKuDanItemSaveOrUpdateModel(line: ProductItemValues) {
  const amount = StringUtils.toFloat(line.amount);
  const unitPrice = StringUtils.toFloat(line.unitPrice);
  return {
    id: line.id,
    productId: line.productId ?? 0,
    amount,
    unitPrice,
    cost: amount * unitPrice,
    remark: line.mark ?? '',
  };
}
