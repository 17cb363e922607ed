import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import type {AddressRow} from '@/core/state/referenceLists';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {getContactOf, type Customer, type CustomerRef} from '@/customers/Customer';
import {CustomerDetail} from '@/customers/CustomerDetail';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {getSetupPersonParams} from '@/forms/staffers/peopleWithShares';
import type {OrderFormValues} from '../yeWu/OrderFormValues';
import {toNoteType, toPayMode} from './paymentTerms';

/**
 * What a new order or quotation takes from its customer: whom to ask, where it goes, how it is designed, delivered and
 * paid, and who looks after it. Without a customer there are the company's defaults.
 */
export async function getCustomerDefaults(ref?: CustomerRef): Promise<OrderFormValues> {
  const [customer, address] = ref
    ? await Promise.all([
        new CustomerDetail().getDocumentDetail(ref),
        RequestParamsUtils.getDefaultAddress(ref.id),
      ])
    : [];
  const {ladiType} = customer ?? {};
  return {
    ...(customer && getCustomerTerms(customer, address)),
    designType: customer?.designType || 'SELF',
    ...(ladiType
      ? {ladiType, ladiTypeName: DocumentContentUtils.getLadiTypeName(ladiType)}
      : await RequestParamsUtils.getDefaultLadiType()),
    ...customerModelToYeWuDanFormValues(customer),
  };
}

/** The address that the customer has marked for deliveries comes first, then that of the main contact. */
export function getCustomerTerms(customer: Customer, defaultAddress?: AddressRow): OrderFormValues {
  const {id: estId, bankId, bankName, accountName} = customer;
  const {contact, phone, mainContact} = getContactOf(customer);
  const {address, lat, lng} = mainContact?.address ? mainContact : customer;
  const area =
    [defaultAddress, mainContact].find((place) => place?.deliAreaId && place.deliAreaName) ?? customer;
  return {
    contact,
    phone,
    addressValue: defaultAddress ? {estId, ...defaultAddress} : {estId, address, lat, lng},
    deliverAreaId: area.deliAreaId,
    deliverAreaName: area.deliAreaName,
    areaId: customer.areaId,
    areaName: customer.areaName,
    noteType: toNoteType({...customer, ntName: customer.noteTypeName}),
    payMode: toPayMode(customer),
    accountId: bankId,
    accountName: DocumentContentUtils.bankNameWithAccountName(bankName, accountName),
  };
}

/**
 * The sales person, the followers and the designers that the company's settings name. Where they name nobody, the keys
 * are missing, and what the form has stays; "NONE" empties them.
 */
export function customerModelToYeWuDanFormValues(customer?: Owned): OrderFormValues {
  const {busiMng, busiFoll, busiDesi} = SystemConfigService.data ?? {};
  const manager = findStaffer(busiMng, customer);
  const follower = findStaffer(busiFoll, customer);
  const designer = findStaffer(busiDesi, customer);
  return {
    ...(manager && {managerId: manager.stafferId, managerName: manager.stafferName}),
    ...(follower && toShares(follower, 'followerIdStr', 'followerNameStr')),
    ...(designer && toShares(designer, 'designerIdStr', 'designerNameStr')),
  };
}

type Owned = Pick<Customer, 'managerId' | 'managerName'>;
type Staffer = {stafferId?: number; stafferName?: string};

function findStaffer(chooser?: string, customer?: Owned): Staffer | undefined {
  if (chooser === 'NONE') return {};
  const choices: Record<string, Staffer> = {
    EST_MNG: {stafferId: customer?.managerId, stafferName: customer?.managerName},
    CREA: RequestParamsUtils.getStafferParams(),
  };
  const staffer = choices[chooser ?? ''];
  return staffer?.stafferId && staffer.stafferName ? staffer : undefined;
}

function toShares<Key extends string>({stafferId, stafferName = ''}: Staffer, idKey: Key, nameKey: Key) {
  const people = stafferId ? [{stafferId, stafferName, ratio: '1'}] : [];
  const {setupIdStr, setupNameStr} = getSetupPersonParams(people);
  return {[idKey]: setupIdStr, [nameKey]: setupNameStr};
}
