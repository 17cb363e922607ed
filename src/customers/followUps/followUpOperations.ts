import type {AppNavigation} from '@/core/navigation/routes';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {Customer, CustomerType} from '../Customer';
import {getNameWithCustomerType} from '../customerNames';
import {CustomerScreenOperation} from '../operations/CustomerScreenOperation';
import {getCustomerWithCustomerListSelect} from '../select/CustomerListSelect';
import {CreateCustomerCommunicate} from './CreateCustomerCommunicate';
import {CustomerCommunicateList} from './CustomerCommunicateList';

/** Writes down a talk with a customer or supplier. */
export class CreateCustomerCommunicateOperation extends CustomerScreenOperation {
  override readonly name = t('business:operations.create_customer_communicate.name');
  override readonly type = 'none';
  override readonly colorScheme = 'green';

  constructor(private readonly customerType: CustomerType) {
    super();
  }

  protected override open(navigation: AppNavigation, {id, customerName}: DocumentRecord<Customer>) {
    const {customerType: estType} = this;
    const creater = new CreateCustomerCommunicate({
      estType,
      estTypeName: getNameWithCustomerType(estType),
      customer: getCustomerWithCustomerListSelect(estType, id, customerName),
    });
    navigation.navigate('CreateDocument', {creater});
  }
}

/** Shows what has been talked about. */
export class CheckCustomerCommunicateOperation extends CustomerScreenOperation {
  override readonly name = t('business:operations.customer_communicate.name');
  override readonly type = 'none';

  protected override open(navigation: AppNavigation, {id}: DocumentRecord<Customer>) {
    navigation.push('DocumentList', {
      documentList: new CustomerCommunicateList('KHLXJL', id),
      title: t('business:operations.customer_communicate.title'),
    });
  }
}
