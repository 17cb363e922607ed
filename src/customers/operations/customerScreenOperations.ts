import type {AppNavigation} from '@/core/navigation/routes';
import {t} from '@/i18n/translate';
import type {DocumentRecord, OperationType} from '@/documents/DocumentRecord';
import type {Customer} from '../Customer';
import {CustomerScreenOperation} from './CustomerScreenOperation';

/** Gives a customer to another colleague. A list of the user's own customers loses them: there it is a "delete". */
export class CustomerTransferOperation extends CustomerScreenOperation {
  override readonly name = t('business:operations.customer_transfer.name');
  override readonly privilege = 'CLIE_MOVE';
  override readonly adminsNeedPrivilege = true;

  constructor(override readonly type: OperationType) {
    super();
  }

  protected override open(navigation: AppNavigation, target: DocumentRecord<Customer>) {
    navigation.navigate('TransferCustomer', {operation: this, target, initialPersonId: target.managerId});
  }
}

export class CustomerLabelOperation extends CustomerScreenOperation {
  override readonly name = t('business:operations.customer_label');
  override readonly type = 'update';

  protected override open(navigation: AppNavigation, target: DocumentRecord<Customer>) {
    navigation.navigate('CustomerLabel', {operation: this, target});
  }
}

/** Adds and removes pictures. */
export class CustomerAccesoryOperation extends CustomerScreenOperation {
  override readonly name = t('business:operations.accessory.name');
  override readonly type = 'none';

  protected override open(navigation: AppNavigation, {id}: DocumentRecord<Customer>) {
    navigation.navigate('AccessoryManagement', {id});
  }
}
