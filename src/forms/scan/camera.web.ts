import {CameraView} from 'expo-camera';
import codeReader from 'zxing-wasm/reader/zxing_reader.wasm';

export const hasTorch = () => false;

// The same object each time: with another one the reader would be loaded again.
const overrides = {locateFile: () => codeReader};

/** What finds codes in pictures is large: it comes when the first scanner opens, from where the app comes from. */
export async function prepareCamera() {
  const {prepareZXingModule} = await import('barcode-detector');
  prepareZXingModule({overrides});
  return CameraView.isAvailableAsync();
}
