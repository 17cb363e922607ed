import {defineRoutes} from '@/core/navigation/routes';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {NotAvailableScreen} from '@/modules/NotAvailableScreen';
import {AccessoryManagementScreen} from './attachments/AccessoryManagementScreen';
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
  BaoJiaLiuShi: {target: DocumentRecord<{id: number}>};
};

export const customerRoutes = defineRoutes<CustomerRoutes>({
  CustomerLabelPicker: () => CustomerLabelPickerScreen,
  RequirerTypePicker: () => RequirerTypePickerScreen,
  CreateCustomer: () => CreateCustomerScreen,
  CustomerLabel: () => CustomerLabelScreen,
  TransferCustomer: () => TransferCustomerScreen,
  AccessoryManagement: () => AccessoryManagementScreen,
  CreateBaoJiaDan: () => NotAvailableScreen,
  BaoJiaLiuShi: () => NotAvailableScreen,
});
