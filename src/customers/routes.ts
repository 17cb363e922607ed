import {defineRoutes} from '@/core/navigation/routes';
import {
  CustomerLabelPickerScreen,
  type CustomerLabelPickerScreenParams,
} from './labels/CustomerLabelPickerScreen';

export type CustomerRoutes = {
  CustomerLabelPicker: CustomerLabelPickerScreenParams;
};

export const customerRoutes = defineRoutes<CustomerRoutes>({
  CustomerLabelPicker: () => CustomerLabelPickerScreen,
});
