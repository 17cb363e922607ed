import {numbersOf, textsOf, toText} from '@/core/util/recordValues';
import type {CustomerContact} from '../Customer';
import type {ContactFormValues} from './CustomerContactForm';

export function contactToFormValuesModel(contact: CustomerContact): ContactFormValues {
  const {estId, address, lat, lng, remark, mark} = contact;
  return {...contact, remark: remark || mark, addressValue: {estId, address, lat, lng}};
}

export function contactFormValuesToContactModel(values: ContactFormValues): CustomerContact {
  const {addressValue, isMain = '', sex = ''} = values;
  return {
    ...numbersOf(values, 'id', 'deliAreaId'),
    ...textsOf(values, 'contactName', 'mobile', 'phone', 'email', 'im', 'possie', 'remark', 'deliAreaName'),
    mark: toText(values.remark),
    isMain,
    sex,
    address: toText(addressValue?.address),
    lat: addressValue?.lat || '',
    lng: addressValue?.lng || '',
  };
}
