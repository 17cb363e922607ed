import {defineRoutes} from '@/core/navigation/routes';
import {FormScreen, type FormScreenParams} from './FormScreen';
import {PickerScreen, type PickerScreenParams} from './pickers/PickerScreen';
import {InputBillCodeScreen, type InputBillCodeScreenParams} from './scan/InputBillCodeScreen';
import {ScanQRCodeScreen, type ScanQRCodeScreenParams} from './scan/ScanQRCodeScreen';
import {
  StafferAndRatioPickerScreen,
  type StafferAndRatioPickerScreenParams,
} from './staffers/StafferAndRatioPickerScreen';
import {StafferPickerScreen, type StafferPickerScreenParams} from './staffers/StafferPickerScreen';

export type FormRoutes = {
  Form: FormScreenParams;
  Picker: PickerScreenParams;
  StafferPicker: StafferPickerScreenParams;
  StafferAndRatioPicker: StafferAndRatioPickerScreenParams;
  ScanQRCode: ScanQRCodeScreenParams;
  InputBillCode: InputBillCodeScreenParams;
};

/** Screens that edit or choose one value and hand it back to the screen that opened them. */
export const formRoutes = defineRoutes<FormRoutes>(
  {
    Form: () => FormScreen,
    Picker: () => PickerScreen,
    StafferPicker: () => StafferPickerScreen,
    StafferAndRatioPicker: () => StafferAndRatioPickerScreen,
    ScanQRCode: () => ScanQRCodeScreen,
    InputBillCode: () => InputBillCodeScreen,
  },
  {ScanQRCode: {animation: 'none'}},
);
