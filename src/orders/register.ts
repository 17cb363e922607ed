import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerModules} from '@/modules/registerModules';
import {YeWuDetail} from './yeWu/YeWuDetail';
import {YeWuGuanLiModule} from './yeWu/YeWuGuanLiModule';

/** What sales orders bring to the modules and to whoever shows them. */
export function registerOrders() {
  registerModules({YWGL: () => YeWuGuanLiModule});
  registerDocumentDetails({BUSINESS_BILL: () => YeWuDetail});
}
