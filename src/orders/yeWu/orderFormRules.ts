import type {StafferRecord} from '@/core/state/referenceLists';
import type {TLSettingRow} from '@/core/state/TLSettings';
import {NumberUtils} from '@/core/util/NumberUtils';
import type {PickerValue} from '@/core/util/PickerValue';
import {StringUtils} from '@/core/util/StringUtils';
import type {AddressValue} from '@/forms/fields/FormFieldAddress';
import {readNumberOrZero} from '@/forms/fields/readNumber';
import {getSetupPersons, type SetupPerson} from '@/forms/staffers/peopleWithShares';
import {customerModelToYeWuDanFormValues} from '../terms/customerDefaults';
import {payModeToYeWuDanFormValues} from '../terms/paymentTerms';
import type {OrderFormValues} from './OrderFormValues';

/** What the rows of the form hold, by their names. */
export type OrderRowValues = OrderFormValues & {
  tallySet?: PickerValue<TLSettingRow>[];
  deliverArea?: PickerValue[];
  manager?: StafferRecord;
  follower?: SetupPerson[];
  designer?: SetupPerson[];
};

type Rule = (values: OrderRowValues, before: OrderRowValues) => OrderRowValues;

/** What else changes with a row. */
export const orderFormRules: Partial<Record<string, Rule>> = {
  customer: ({customer, itemsValue, addressValue}) => ({
    itemsValue: {...itemsValue, estId: customer?.id, estName: customer?.customerName},
    addressValue: {...addressValue, estId: customer?.id},
    ...customerModelToYeWuDanFormValuesModel(customer),
  }),
  itemsValue: deriveTax,
  noteType: deriveTax,
  taxCost: (values) => ({cost: getBillCostOfYeWuDanFormValues(values)}),
  favCost: (values) => ({cost: getBillCostOfYeWuDanFormValues(values)}),
  payMode: payModeToYeWuDanFormValues,
  contact: contactModelToYeWuDanFormValues,
  addressValue: addressToYeWuDanFormValues,
  tallySet: bookIn,
};

const getItemsCost = ({itemsValue}: OrderRowValues) =>
  (itemsValue?.items ?? []).reduce((sum, {cost}) => sum + StringUtils.toFloat(cost), 0);

const getBillCostOfYeWuDanFormValues = (values: OrderRowValues) =>
  getItemsCost(values) + readNumberOrZero(values.taxCost) - readNumberOrZero(values.favCost);

/** Nothing without an invoice, not 0: taking away an invoice at 0 % is a change, too, and takes a typed tax along. */
const getTaxRate = ({noteType: [type] = []}: OrderRowValues) => type && (type.extra?.taxRate ?? 0);

/** A tax that was stored or typed stays until what it is reckoned from changes. */
function deriveTax(values: OrderRowValues, before: OrderRowValues): OrderRowValues {
  const [itemsCost, rate] = [getItemsCost(values), getTaxRate(values)];
  if (itemsCost === getItemsCost(before) && rate === getTaxRate(before)) return {};
  const taxCost = NumberUtils.toString(itemsCost * (rate ?? 0), 2);
  return {taxCost, cost: getBillCostOfYeWuDanFormValues({...values, taxCost})};
}

/** A contact that was chosen brings a phone and a place along; a name that was typed brings nothing. */
function contactModelToYeWuDanFormValues({contact = {}}: OrderRowValues): OrderRowValues {
  const {estId, mobile, address, lat, lng, deliAreaId, deliAreaName} = contact;
  return {
    ...(mobile && {phone: mobile}),
    ...(address && {addressValue: {estId, address, lat, lng, deliAreaId, deliAreaName}}),
    ...toDeliverArea(contact),
  };
}

export function addressToYeWuDanFormValues({addressValue}: OrderRowValues) {
  return toDeliverArea(addressValue);
}

const toDeliverArea = ({deliAreaId, deliAreaName}: AddressValue = {}) =>
  deliAreaId && deliAreaName ? {deliverArea: [{label: deliAreaName, value: deliAreaId}]} : {};

/** Another tally set has other partners: who makes the items is open again. */
function bookIn({tallySet, itemsValue}: OrderRowValues): OrderRowValues {
  const {id: tallySetId, innerBusi} = tallySet?.[0]?.extra ?? {};
  if (tallySetId === itemsValue?.tallySetId && innerBusi === itemsValue?.innerBusi) return {}; // the same once more
  const items = itemsValue?.items?.map((item) => ({...item, innerBusi: {tallySetId, innerBusi}}));
  return {innerBusi, itemsValue: {...itemsValue, items, tallySetId, innerBusi}};
}

/** The people that a customer brings take the place of those before, also where there are none. */
function customerModelToYeWuDanFormValuesModel(customer: OrderFormValues['customer']): OrderRowValues {
  const {managerId, managerName, ...people} = customerModelToYeWuDanFormValues(customer);
  return {
    manager: managerId && managerName ? {id: managerId, stafferName: managerName} : undefined,
    follower: getSetupPersons(people.followerIdStr, people.followerNameStr),
    designer: getSetupPersons(people.designerIdStr, people.designerNameStr),
  };
}
