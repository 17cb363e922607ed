import {t} from '@/i18n/translate';
import type {CustomerType} from './Customer';

/** What the user reads for the codes of a customer's record. */

export function getNameWithCustomerType(customerType?: CustomerType) {
  if (customerType === 'COOPERATOR') return t('business:customer_type.cooperator');
  if (customerType === 'PROVIDER') return t('business:customer_type.provider');
  return t('business:customer_type.client');
}

/** Of a contact. */
export function getGenderName(sex?: string) {
  if (sex === 'MAN') return t('business:customer_contact_form.male');
  if (sex === 'FEMALE') return t('business:customer_contact_form.female');
  return undefined;
}
