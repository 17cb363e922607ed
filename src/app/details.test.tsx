import {GenericDetailView} from '@/documents/details/GenericDetailView';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {modulePrivileges} from '@/modules/modulePrivileges';
import {createListOfModule} from '@/modules/registerModules';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
import {renderScreen} from '../../tests/renderScreen';
import {registerKinds} from './kinds';

const company = sampleCompany();
beforeAll(registerKinds);

/** The first list of each kind of detail: those after it are cut down to some of its documents, or to none. */
function findLists() {
  const lists = Object.keys(modulePrivileges).map(createListOfModule).reverse();
  return new Map(lists.map((list) => [list?.documentDetail?.constructor, list])).values();
}

const rewrite = (document: object, write: (value: unknown) => unknown) =>
  JSON.parse(JSON.stringify(document), (key, value: unknown) =>
    typeof value === 'object' || key === 'id' ? value : write(value),
  ) as DocumentRecord;

// The compiler takes the types of records for true: it doesn't see what another value does to a row.
test.each([
  ['null for all that is empty', () => null],
  ['its numbers as texts', (value: unknown) => (typeof value === 'number' ? value.toFixed(2) : value)],
])('a document of any kind shows where the server writes %s', async (_, write) => {
  await logIn(company());
  const broken: string[] = [];
  for (const list of findLists()) {
    const detail = list?.documentDetail;
    if (!detail) continue;
    const {data} = await list.getListData({...list.getListDefaultParams(), startDate: '', endDate: ''})
      .promise;
    const document = rewrite(await detail.getDocumentDetail(data[0]!), write);
    try {
      const shown = detail.documentToGenericDetail(document);
      renderScreen(<GenericDetailView data={shown} onRefresh={() => {}} />).unmount();
    } catch (error) {
      broken.push(`${list.documentName}: ${String(error)}`);
    }
  }
  expect(broken).toEqual([]);
});
