import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {isServersRefusal} from '@/core/net/TLHTTPService';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentOperationSendRequest} from '@/documents/operations/DocumentOperationSendRequest';
import {MarkOperation} from '@/documents/operations/FlagOperation';
import type {Customer} from '../Customer';
import {CustomerDetail} from '../CustomerDetail';

/** What changes a customer or supplier by one request. */

/** Enables ("Y") or disables ("N") it: nobody makes new documents for one that is disabled. */
export class CustomerUpdateStatusOperation extends MarkOperation<Customer> {
  protected override readonly field = 'status';
  override readonly name =
    this.flag === 'Y' ? t('business:customer_operation.enable') : t('business:customer_operation.disable');
  override readonly colorScheme = this.flag === 'Y' ? 'green' : 'gray';

  override getRequestParams({id}: Customer) {
    return {endPoint: `${ServerEndpoints.updateCustomerStatus}/${id}/${this.flag}`, method: 'put' as const};
  }
}

export class CustomerDeleteOperation extends DocumentOperationSendRequest<Customer> {
  override readonly name = t('business:customer_delete_operation.name');
  override readonly alert = t('business:customer_delete_operation.alert');
  override readonly type = 'delete';
  override readonly colorScheme = 'red';
  override readonly allowBatch = true;

  override isValid() {
    return true;
  }

  override getRequestParams({id}: Customer) {
    return {endPoint: `${ServerEndpoints.deleteCustomer}/${id}`, method: 'put' as const};
  }

  override getUpdatedDocument(customer: DocumentRecord<Customer>) {
    return customer;
  }
}

/** Takes a customer out of the public pool: they are the user's own from now on. */
export class GetCustomerOperation extends DocumentOperationSendRequest<Customer> {
  override readonly name = t('business:customer_list.operations.get_customer');
  override readonly type = 'delete';
  override readonly colorScheme = 'green';
  override readonly allowBatch = true;

  constructor() {
    super(true);
  }

  override isValid() {
    return true;
  }

  protected override isDone({managerId}: Customer) {
    return managerId === LoginDataServiceUtils.getStafferId();
  }

  /** The server would take the customer from a colleague who was quicker. Who may not read it takes it over unseen. */
  override async sendRequest(customer: DocumentRecord<Customer>, detail = new CustomerDetail()) {
    const current = await detail.getDocumentDetail(customer).catch((error) => {
      if (isServersRefusal(error)) return customer;
      throw error;
    });
    if (current.managerId && !hasSameOwner(customer, current) && !this.isDone(current)) {
      throw new Error(t('business:customer_list.operations.taken'));
    }
    return super.sendRequest(customer, detail);
  }

  override getRequestParams({id}: Customer) {
    return {
      endPoint: ServerEndpoints.transferCustomer,
      params: {id, ...RequestParamsUtils.getDefaultManagerParams()},
    };
  }

  override getUpdatedDocument(customer: DocumentRecord<Customer>) {
    return {...customer, ...RequestParamsUtils.getDefaultManagerParams()};
  }
}

/** In the pool some still have their last owner, whom its rows may tell by name only. */
const hasSameOwner = (row: Customer, current: Customer) =>
  row.managerId ? row.managerId === current.managerId : row.managerName === current.managerName;
