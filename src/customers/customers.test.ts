import {getFormValues, getSubmitValues} from '@/forms/formValues';
import {labelsToGroup, readCustomerLabels} from './labels/CustomerLabel';
import {FormFieldCustomerLabel} from './labels/FormFieldCustomerLabel';
import {CustomerListSelect} from './select/CustomerListSelect';
import {FormFieldCustomer} from './select/FormFieldCustomer';

test('a row of the list becomes a customer of its kind, under the names that customers have', () => {
  const rows = [
    {id: 1, estType: 'CLIENT' as const, estName: 'Lamp & Co.', customerName: 'old name', estCode: 'K1'},
    {id: 2, customerName: 'Paper House'},
  ];
  expect(new CustomerListSelect('PROVIDER').listDataToDocuments(rows)).toMatchObject([
    {
      documentKey: '1_CustomerListSelect',
      estType: 'PROVIDER',
      customerName: 'Lamp & Co.',
      customerCode: 'K1',
    },
    {documentKey: '2_CustomerListSelect', customerName: 'Paper House'},
  ]);
});

test('a form reads and writes a customer as name and id, and the list knows them again', () => {
  const field = new FormFieldCustomer({fieldName: 'c', labelFieldName: 'estName', valueFieldName: 'estId'});
  const record = {estName: 'Lamp & Co.', estId: 12};
  const values = getFormValues([field], record);
  expect(values).toEqual({
    c: {id: 12, customerName: 'Lamp & Co.', documentKey: '12_CustomerListSelect'},
  });
  expect(getSubmitValues([field], values)).toEqual(record);
  expect(getSubmitValues([field], {})).toEqual({estName: undefined, estId: undefined});
});

test('labels are read only where ids and names belong together, and cleared ones leave no text', () => {
  expect(readCustomerLabels('5,2', 'Big,Late')).toEqual([
    {id: 5, labelName: 'Big'},
    {id: 2, labelName: 'Late'},
  ]);
  expect(readCustomerLabels('5,2,1', 'Big,Late')).toEqual([]);
  const field = new FormFieldCustomerLabel({labelsFieldName: 'names', idsFieldName: 'ids'});
  expect(getSubmitValues([field], {})).toEqual({names: undefined, ids: undefined});
});

test('groups stand in the order of the catalogue, labels without a group in one of their own', () => {
  const label = (id: number, labelTypeName?: string | null) => ({id, labelName: `${id}`, labelTypeName});
  const groups = labelsToGroup([label(1, 'Size'), label(2), label(3, 'Size'), label(4, null)]);
  expect(groups.map(({groupName, labels}) => [groupName, labels.map(({id}) => id)])).toEqual([
    ['Size', [1, 3]],
    ['', [2, 4]],
  ]);
});
