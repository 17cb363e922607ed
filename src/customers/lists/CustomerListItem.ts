import {t} from '@/i18n/translate';
import {createDocumentCard} from '@/documents/cards/createCard';
import type {Customer} from '../Customer';

const customerCard = (getOwnerTitle: () => string) =>
  createDocumentCard<Customer>((customer) => ({
    code: customer.customerCode,
    heading: customer.customerName,
    rows: [
      {title: t('components:customer_item.address'), desc: customer.address},
      {title: t('components:customer_item.last_contact'), desc: customer.lastCommunicateTime},
      {title: t('components:customer_item.last_transaction'), desc: customer.lastTransactionTime},
      {title: t('components:customer_item.first_transaction'), desc: customer.firsBusiTime},
      {title: t('components:customer_item.label'), desc: customer.labelNameStr},
      {title: getOwnerTitle(), desc: customer.managerName},
    ],
    badges:
      customer.status === 'N'
        ? [{value: t('components:customer_item.status.disabled'), colorScheme: 'muted'}]
        : [],
  }));

export const CustomerListItem = customerCard(() => t('components:customer_item.manager'));

/** In the public pool nobody owns a customer any more. */
export const CustomerListItemGHKH = customerCard(() => t('components:customer_item.former_manager'));
