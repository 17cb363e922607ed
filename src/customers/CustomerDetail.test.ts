import {createHTTPTask} from '@/core/net/createHTTPTask';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {Localization} from '@/i18n/Localization';
import type {GenericDetailItem} from '@/documents/details/GenericDetail';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
import {getContactOf, type Customer} from './Customer';
import {CustomerDetail} from './CustomerDetail';

const company = sampleCompany();

const customer: Customer = {
  id: 7,
  estType: 'CLIENT',
  customerName: 'Lamp & Co.',
  estLevelName: 'A',
  linkman: 'Wang',
  linkmanPhone: '138',
  bankName: 'ICBC',
  accountName: 'Main',
  imprestCost: 0,
  contacts: [
    {contactName: 'Bo', mobile: '2', isMain: 'N'},
    {contactName: 'Ann', phone: '1', isMain: 'Y', sex: 'MAN', possie: 'Head'},
    {contactName: 'Cy'},
  ],
};

function readRow(row: GenericDetailItem): string[] {
  if (row.type === 'TitleDesc') return [row.title + row.desc];
  if (row.type === 'Amount') return (row.items ?? []).map(({title, amount}) => `${title} ${amount}`);
  if (row.type !== 'BaseInfo') return [row.type];
  const {texts = [], badges = [], titleDescs = []} = row;
  const values = [...texts, ...badges].map(({value}) => value ?? '');
  return [...values, ...titleDescs.flatMap(({title, desc}) => (desc ? [`${title}${desc}`] : []))];
}

const read = (record: Customer) =>
  new CustomerDetail()
    .documentToGenericDetail({...record, documentKey: ''})
    .sections.map(({data}) => data.flatMap(readRow).join(' | '));

test('the main contact comes first, also in the record, and who has no number is not shown', () => {
  const record = structuredClone(customer);
  expect(read(record)).toEqual([
    'A | 138 | Disabled',
    'Ann(Main Contact,Male,Head)：1 | Bo：2',
    'Settlement Account：ICBC(Main)',
  ]);
  expect(record.contacts?.map(({contactName}) => contactName)).toEqual(['Ann', 'Bo', 'Cy']);
});

test('a contact of whom only the number is known has no name', () => {
  const contacts = [{contactName: null, mobile: '3'}] as unknown as Customer['contacts'];
  expect(read({id: 7, contacts})[1]).toBe('：3');
});

test('a supplier shows at the top over which account they are paid', () => {
  const supplier = {
    id: 7,
    estType: 'PROVIDER' as const,
    status: 'Y' as const,
    bankName: 'ICBC',
    creditCost: 500,
  };
  expect(read(supplier)).toEqual([' |  | Enabled | Settlement Account：ICBC | Credit Limit: ¥500']);
});

test('money that went to a supplier in advance is not called received', () => {
  Localization.language = 'zh-CN';
  const advances = (['CLIENT', 'PROVIDER', 'COOPERATOR'] as const).map(
    (estType) => read({id: 7, estType, imprestCost: 4100})[1],
  );
  Localization.language = 'en-US';
  expect(advances).toEqual(['预收款 4100', '预付款 4100', '预付款 4100']);
});

test.each([
  ['the main contact', customer, 'Ann', undefined],
  ['what the customer itself says where there is none', {...customer, contacts: []}, 'Wang', '138'],
])('a new document begins with %s', (_, record, contactName, phone) => {
  expect(getContactOf(record)).toMatchObject({contact: {estId: 7, contactName}, phone});
});

test('a customer is loaded for the tally sets that the user looks at', async () => {
  await logIn(company());
  const {rows} = await createHTTPTask<{rows: Customer[]}>('/v1/api/establishment/list/page').promise;
  const {id} = rows[0]!;
  const loaded = await new CustomerDetail().getDocumentDetail({id, documentKey: 'its key'});
  expect(loaded).toMatchObject({id, documentKey: 'its key', contacts: [{isMain: 'Y'}, {isMain: 'N'}]});
  const tallySetIds = TLTallySetService.activeTallySet.map((tallySet) => tallySet.id).join(',');
  expect(tallySetIds).not.toBe('');
  expect(company().requests(`/v1/api/establishment/detail/${id}`)).toMatchObject([{query: {tallySetIds}}]);
});
