import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerModuleOpeners} from '@/modules/registerModules';
import {CustomerDetail} from './CustomerDetail';

/** What customers, suppliers and quotations bring to the modules and to whoever shows them. */
export function registerCustomers() {
  registerModuleOpeners({
    XZKH: (navigation) => navigation.navigate('CreateCustomer', {customerType: 'CLIENT'}),
    XZWXS: (navigation) => navigation.navigate('CreateCustomer', {customerType: 'COOPERATOR'}),
    XZGYS: (navigation) => navigation.navigate('CreateCustomer', {customerType: 'PROVIDER'}),
    XZBJD: (navigation) => navigation.navigate('CreateBaoJiaDan'),
  });
  registerDocumentDetails({EST: () => CustomerDetail});
}
