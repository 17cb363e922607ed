import {Asset} from 'expo-asset';
import serviceCode from '@/assets/images/customer_service_qrcode.jpg';
import {copyPackagedFile} from './deviceFiles';

/** Pictures packaged with the app that users may save to their album. */
const pictures = {'customer_service_qrcode.jpg': serviceCode};

/** Gives the path of a copy that can be read like any file. Whoever asked for it deletes it. */
export function getStaticImagePath(fileName: keyof typeof pictures) {
  return copyPackagedFile(Asset.fromModule(pictures[fileName]).uri, fileName);
}
