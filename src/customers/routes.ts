import {defineRoutes} from '@/core/navigation/routes';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {OperationScreenParams} from '@/documents/operations/DocumentOperationRouter';
import {NotAvailableScreen} from '@/modules/NotAvailableScreen';
import type {CustomerType} from './Customer';
import {
  CustomerLabelPickerScreen,
  type CustomerLabelPickerScreenParams,
} from './labels/CustomerLabelPickerScreen';
import {
  RequirerTypePickerScreen,
  type RequirerTypePickerScreenParams,
} from './requirer/RequirerTypePickerScreen';

export type CustomerRoutes = {
  CustomerLabelPicker: CustomerLabelPickerScreenParams;
  RequirerTypePicker: RequirerTypePickerScreenParams;
  CreateCustomer: {customerType: CustomerType};
  CustomerLabel: OperationScreenParams<{id: number}>;
  TransferCustomer: OperationScreenParams<{id: number}> & {initialPersonId?: number};
  AccessoryManagement: {id: number};
  CreateBaoJiaDan: undefined;
  BaoJiaLiuShi: {target: DocumentRecord<{id: number}>};
};

export const customerRoutes = defineRoutes<CustomerRoutes>({
  CustomerLabelPicker: () => CustomerLabelPickerScreen,
  RequirerTypePicker: () => RequirerTypePickerScreen,
  CreateCustomer: () => NotAvailableScreen,
  CustomerLabel: () => NotAvailableScreen,
  TransferCustomer: () => NotAvailableScreen,
  AccessoryManagement: () => NotAvailableScreen,
  CreateBaoJiaDan: () => NotAvailableScreen,
  BaoJiaLiuShi: () => NotAvailableScreen,
});
