import type {AppNavigation} from '@/core/navigation/routes';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import type {Customer} from '../Customer';

/** What is done to one customer or supplier on a screen of its own. */
export abstract class CustomerScreenOperation extends DocumentOperationRouter<Customer> {
  protected abstract open(navigation: AppNavigation, customer: DocumentRecord<Customer>): void;

  override isValid() {
    return true;
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<Customer>[]) {
    if (target) this.open(navigation, target);
  }
}
