import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {CustomerList, CustomerListGHKH, CustomerListWDKH} from './lists/CustomerList';
import {CustomerListKHYSK} from './lists/CustomerListKHYSK';
import {CustomerListCEDTX, CustomerListGJTX, CustomerListLSYJ} from './lists/reminderLists';
import {CustomerListGYSGL, CustomerListWXSGL} from './lists/supplierLists';

export class CustomerManageModule extends DocumentManageModule {
  override getDocumentList() {
    return new CustomerList(this.code);
  }
}

export class CustomerManageModuleWDKH extends DocumentManageModule {
  override getDocumentList() {
    return new CustomerListWDKH(this.code);
  }
}

export class CustomerManageModuleGHKH extends DocumentManageModule {
  override getDocumentList() {
    return new CustomerListGHKH(this.code);
  }
}

export class CustomerManageModuleLSYJ extends DocumentManageModule {
  override getDocumentList() {
    return new CustomerListLSYJ(this.code, this.roleCode);
  }
}

export class CustomerManageModuleGJTX extends DocumentManageModule {
  override getDocumentList() {
    return new CustomerListGJTX(this.code, this.roleCode);
  }
}

export class CustomerManageModuleCEDTX extends DocumentManageModule {
  override getDocumentList() {
    return new CustomerListCEDTX(this.code, this.roleCode);
  }
}

export class CustomerManageModuleKHYSK extends DocumentManageModule {
  override getDocumentList() {
    return new CustomerListKHYSK();
  }
}

export class CustomerManageModuleWXSGL extends DocumentManageModule {
  override getDocumentList() {
    return new CustomerListWXSGL();
  }
}

export class CustomerManageModuleGYSGL extends DocumentManageModule {
  override getDocumentList() {
    return new CustomerListGYSGL();
  }
}
