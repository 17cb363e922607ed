import {pickDocument} from '@/documents/creation/creationSteps';
import type {CustomerRef, CustomerType} from '../Customer';
import {CustomerListSelect} from './CustomerListSelect';

/** The step of a wizard that asks for a customer, a supplier or an outsourcing supplier. */
export const pickParty = (type: CustomerType, onAnswer: (party: CustomerRef) => string | void) =>
  pickDocument(
    () => new CustomerListSelect(type),
    ({id, customerName = '', documentKey}) => onAnswer({id, customerName, documentKey}),
  );
