import {defineRoutes} from '@/core/navigation/routes';
import {FormScreen, type FormScreenParams} from './FormScreen';
import {PickerScreen, type PickerScreenParams} from './pickers/PickerScreen';

export type FormRoutes = {Form: FormScreenParams; Picker: PickerScreenParams};

/** Screens that edit or choose one value and hand it back to the screen that opened them. */
export const formRoutes = defineRoutes<FormRoutes>({
  Form: () => FormScreen,
  Picker: () => PickerScreen,
});
