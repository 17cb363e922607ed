import {defineRoutes} from '@/core/navigation/routes';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {AccessoryManagementScreen} from './attachments/AccessoryManagementScreen';
import {BaoJiaLiuShiScreen} from './baoJia/BaoJiaLiuShiScreen';
import {CreateBaoJiaDanScreen} from './baoJia/CreateBaoJiaDan';
import type {Quotation} from './baoJia/Quotation';
import type {CustomerType} from './Customer';
import {CreateCustomerScreen} from './form/CreateCustomerScreen';
import {
  CustomerLabelPickerScreen,
  type CustomerLabelPickerScreenParams,
} from './labels/CustomerLabelPickerScreen';
import {CustomerLabelScreen, type CustomerLabelScreenParams} from './labels/CustomerLabelScreen';
import {TransferCustomerScreen, type TransferCustomerScreenParams} from './operations/TransferCustomerScreen';
import {
  RequirerTypePickerScreen,
  type RequirerTypePickerScreenParams,
} from './requirer/RequirerTypePickerScreen';

export type CustomerRoutes = {
  CustomerLabelPicker: CustomerLabelPickerScreenParams;
  RequirerTypePicker: RequirerTypePickerScreenParams;
  CreateCustomer: {customerType: CustomerType};
  CustomerLabel: CustomerLabelScreenParams;
  TransferCustomer: TransferCustomerScreenParams;
  AccessoryManagement: {id: number};
  CreateBaoJiaDan: undefined;
  BaoJiaLiuShi: {target: DocumentRecord<Quotation>};
};

export const customerRoutes = defineRoutes<CustomerRoutes>({
  CustomerLabelPicker: () => CustomerLabelPickerScreen,
  RequirerTypePicker: () => RequirerTypePickerScreen,
  CreateCustomer: () => CreateCustomerScreen,
  CustomerLabel: () => CustomerLabelScreen,
  TransferCustomer: () => TransferCustomerScreen,
  AccessoryManagement: () => AccessoryManagementScreen,
  CreateBaoJiaDan: () => CreateBaoJiaDanScreen,
  BaoJiaLiuShi: () => BaoJiaLiuShiScreen,
});
