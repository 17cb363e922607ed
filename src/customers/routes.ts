import {defineRoutes} from '@/core/navigation/routes';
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
};

export const customerRoutes = defineRoutes<CustomerRoutes>({
  CustomerLabelPicker: () => CustomerLabelPickerScreen,
  RequirerTypePicker: () => RequirerTypePickerScreen,
});
