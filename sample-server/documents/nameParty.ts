/*
 * Finds the display name of a party by its type and id, in a fixed list for three types and in
 * keHu for any other.
 */
import {storehouses, workCenters} from '../company/catalogue';
import type {Company} from '../company/Company';
import {departments} from '../company/people';
import {keHu} from './keHu';

/** Who delivers materials or receives them: ids count anew in each kind of party. */
export function nameParty(company: Company, type: unknown, partyId: unknown) {
  // Ids are compared strictly, so '3' sent as text does not match 3.
  const nameIn = <Party extends {id: number}>(parties: readonly Party[], name: keyof Party) =>
    parties.find(({id}) => id === partyId)?.[name];
  if (type === 'DEPARTMENT') return nameIn(departments, 'departmentName') ?? '';
  if (type === 'WORK_CENTER') return nameIn(workCenters, 'wcName') ?? '';
  if (type === 'STOREHOUSE') return nameIn(storehouses, 'stoName') ?? '';
  return keHu.get(company, partyId)?.customerName ?? '';
}
