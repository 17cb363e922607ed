import type {OperationType} from '@/documents/DocumentRecord';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import type {Customer, CustomerType} from '../Customer';
import {
  CheckCustomerCommunicateOperation,
  CreateCustomerCommunicateOperation,
} from '../followUps/followUpOperations';
import {EditCustomerOperation} from '../form/EditCustomer';
import {CustomerDeleteOperation, CustomerUpdateStatusOperation} from './customerRequestOperations';
import {
  CustomerAccesoryOperation,
  CustomerLabelOperation,
  CustomerTransferOperation,
} from './customerScreenOperations';

type Operations = DocumentOperation<Customer>[];

export const standingOperations = (): Operations => [
  new CustomerUpdateStatusOperation('Y'),
  new CustomerUpdateStatusOperation('N'),
  new CustomerDeleteOperation(),
];

/** What can be done to a customer or supplier, also to one that has just been made. */
export const customerOperations = (
  customerType: CustomerType,
  transferType: OperationType = 'update',
): Operations => [
  ...standingOperations(),
  new CustomerTransferOperation(transferType),
  new CustomerAccesoryOperation(),
  ...(customerType === 'CLIENT' ? [new CustomerLabelOperation()] : []),
  new EditCustomerOperation(customerType),
];

/** Writes down what was said, and shows what has been. */
export const followUpOperations = (customerType: CustomerType): Operations => [
  new CreateCustomerCommunicateOperation(customerType),
  new CheckCustomerCommunicateOperation(),
];
