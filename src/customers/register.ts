import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {findsAll, registerSearchLists} from '@/documents/lists/searchLists';
import {registerFigureDetails} from '@/modules/figureDetails';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {BaoJiaDetail} from './baoJia/BaoJiaDetail';
import {BaoJiaGuanLiModule, BaoJiaGuanLiModuleWDBJD, BaoJiaList} from './baoJia/BaoJiaList';
import {CustomerDetail} from './CustomerDetail';
import {
  CustomerManageModule,
  CustomerManageModuleCEDTX,
  CustomerManageModuleGHKH,
  CustomerManageModuleGJTX,
  CustomerManageModuleGYSGL,
  CustomerManageModuleKHYSK,
  CustomerManageModuleLSYJ,
  CustomerManageModuleWDKH,
  CustomerManageModuleWXSGL,
} from './customerModules';
import {CustomerList, CustomerListWDKH} from './lists/CustomerList';
import {CustomerListXSZB_XZKH} from './lists/CustomerListXSZB_XZKH';

/** What customers, suppliers and quotations bring to the modules and to whoever shows them. */
export function registerCustomers() {
  registerModules({
    KHGL: () => CustomerManageModule,
    WDKH: () => CustomerManageModuleWDKH,
    GHKH: () => CustomerManageModuleGHKH,
    LSYJ: () => CustomerManageModuleLSYJ,
    GJTX: () => CustomerManageModuleGJTX,
    CEDTX: () => CustomerManageModuleCEDTX,
    KHYSK: () => CustomerManageModuleKHYSK,
    WXSGL: () => CustomerManageModuleWXSGL,
    GYSGL: () => CustomerManageModuleGYSGL,
    BJGL: () => BaoJiaGuanLiModule,
    WDBJD: () => BaoJiaGuanLiModuleWDBJD,
  });
  registerModuleOpeners({
    XZKH: (navigation) => navigation.navigate('CreateCustomer', {customerType: 'CLIENT'}),
    XZWXS: (navigation) => navigation.navigate('CreateCustomer', {customerType: 'COOPERATOR'}),
    XZGYS: (navigation) => navigation.navigate('CreateCustomer', {customerType: 'PROVIDER'}),
    XZBJD: (navigation) => navigation.navigate('CreateBaoJiaDan'),
  });
  registerDocumentDetails({EST: () => CustomerDetail, QUOT_BILL: () => BaoJiaDetail});
  registerFigureDetails({
    CustomerListXSZB_XZKH: (navigation, {initialParams}) =>
      navigation.navigate('DocumentList', {documentList: new CustomerListXSZB_XZKH(), initialParams}),
    BaoJiaList: (navigation, {initialParams}) =>
      navigation.navigate('DocumentList', {documentList: new BaoJiaList(), initialParams}),
  });
  registerSearchLists({
    customer: (role) => (findsAll(role) ? new CustomerList('KHGL') : new CustomerListWDKH('WDKH')),
  });
}
