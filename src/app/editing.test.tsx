import {screen} from '@testing-library/react-native';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentOperationEditDocument} from '@/documents/operations/DocumentOperationEditDocument';
import {holds} from '@/documents/operations/holds';
import {FormFieldValue} from '@/forms/fields/layoutFields';
import {FormState} from '@/forms/FormState';
import {FormView} from '@/forms/FormView';
import {modulePrivileges} from '@/modules/modulePrivileges';
import {createListOfModule} from '@/modules/registerModules';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
import {renderScreen} from '../../tests/renderScreen';
import {kinds, type Fields} from '../../tests/sampleDocuments';
import {registerKinds} from './kinds';

/** What changes all the same when nobody has touched the form, and why it may. */
const expectedChanges = {
  'EditChuKuDan cost': 'the server prices by itself what leaves a storehouse',
  'EditFeiYongDan feeDate': 'the server tells the day as a number and takes it as a text',
};

const company = sampleCompany();
beforeAll(registerKinds);

type Edit = {list: DocumentList; operation: DocumentOperationEditDocument};
type Changes = [field: string, change: string][];

/** Every way to edit documents, as the lists of the modules offer them. */
function findEdits() {
  const edits = new Map<string, Edit>();
  for (const list of Object.keys(modulePrivileges).map(createListOfModule)) {
    for (const operation of list?.getOperations() ?? []) {
      if (!list || !(operation instanceof DocumentOperationEditDocument)) continue;
      const {constructor, documentName} = operation.getEditor();
      const name = `${constructor.name} ${documentName}`;
      if (!edits.has(name)) edits.set(name, {list, operation});
    }
  }
  return [...edits.values()];
}

/** Names follow their ids; any other text can be something. */
const fill = ([key, value]: [string, unknown]) => [
  key,
  value === '' && !key.endsWith('Name') ? 'Something' : value,
];

const photos = ['accessories', [{fileName: 'a.jpg', filePath: '/a.jpg'}]];

/** A document that can be edited. What it lacks comes from others of its list, so that every field has something. */
async function readFullDocument({list, operation}: Edit) {
  const {endPoint} = operation.getEditor().getSaveDocumentRequestParams();
  const kind = Object.values(kinds).find(({answers}) => `POST ${endPoint}` in answers);
  if (!kind) throw new Error(`The sample company has no documents for ${endPoint}`);
  const anyDay = {startDate: '', endDate: ''};
  const {data} = await list.getListData({...list.getListDefaultParams(), ...anyDay}).promise;
  const listed = data as DocumentRecord<{id: number}>[];
  const target = listed.find((row) => operation.isValid(row)) ?? listed[0]!;
  const entries = [...listed, target].flatMap(({id}) => Object.entries(kind.get(company().company, id)!));
  const filled = entries.filter(([, value]) => value === 0 || !holds(undefined, value));
  const full: Fields = Object.fromEntries([...entries.map(fill), photos, ...filled]);
  const examined = ['N', 'Y'].find((state) => operation.isValid({...full, examined: state}));
  kind.change(company().company, target.id, () => ({...full, examined}));
  const document = await operation.getEditor().getDocumentDetail().getDocumentDetail(target);
  kind.change(company().company, target.id, () => ({printed: 'Y'})); // by a colleague, while the form is open
  return document;
}

/** Which fields no longer hold what they did, and which lists have grown. Lines that are sent whole get new ids. */
const findChanges = (before: object, now: object, path = ''): Changes =>
  Object.entries(before).flatMap(([key, value]: [string, unknown]): Changes => {
    const held = (now as Fields)[key];
    if (key === 'timestamp' || (key === 'id' && path)) return [];
    if (Array.isArray(value) && Array.isArray(held) && held.length > value.length) {
      return [[path + key, `${value.length} → ${held.length} of them`]];
    }
    if (value && typeof value === 'object') return findChanges(value, held ?? {}, `${path}${key}.`);
    return holds(held, value) ? [] : [[path + key, `${String(value)} → ${String(held)}`]];
  });

/** Rows that show nothing of the document. Gaps and headings have a number for a name. */
const findEmptyRows = ({form, read}: FormState): Changes =>
  read()
    .fields.filter((field) => !(field instanceof FormFieldValue))
    .map((field) => Object.keys(field.transformFormValueToSubmitValue({}) ?? {}))
    .filter((keys) => !keys.some((key) => key in form.initialValues || /^\d+_\d+$/.test(key)))
    .map((keys) => [keys.join(), 'no such field']);

/** Sends a document through its form, and tells what that has changed. */
async function editUntouched({operation}: Edit, before: DocumentRecord): Promise<Changes> {
  const editor = operation.getEditor();
  const state = new FormState(editor.getForm(editor.getFormInitialData(before)));
  const values = state.submit();
  if (!values) return Object.entries(state.read().errors);
  await editor.saveOnTop(values, before, () => {});
  const now = await editor.getDocumentDetail().getDocumentDetail(before);

  const {endPoint} = editor.getSaveDocumentRequestParams();
  const sent = company().requests(endPoint).at(-1)?.body as Fields;
  // Without its id the document would be saved as a new one.
  const isSentPlain = ([key]: [string, unknown]) =>
    key === 'id' || (key in sent && typeof sent[key] !== 'object');
  return [
    ...findEmptyRows(state),
    ...findChanges(Object.fromEntries(Object.entries(before).filter(isSentPlain)), sent),
    ...findChanges(before, now),
  ];
}

// The compiler doesn't see a misspelt field name: it would write nothing over what is stored.
test('a stored document of any kind that goes through its form untouched stays as it is', async () => {
  await logIn(company());
  const changes: Record<string, string> = {};
  for (const edit of findEdits()) {
    const {name} = edit.operation.getEditor().constructor;
    for (const [field, change] of await editUntouched(edit, await readFullDocument(edit))) {
      changes[`${name} ${field}`] = change;
    }
  }
  const expected = Object.keys(expectedChanges).map((field) => [field, expect.any(String)]);
  expect(changes).toEqual(Object.fromEntries(expected));
});

test.each([
  ['null for its numbers', () => null],
  ['its numbers as texts', (value: number) => value.toFixed(2)],
])('a stored document of any kind opens in its form where the server writes %s', async (_, write) => {
  await logIn(company());
  const rewrite = (key: string, value: unknown) =>
    typeof value === 'number' && !/id$/i.test(key) ? write(value) : value;
  for (const edit of findEdits()) {
    const editor = edit.operation.getEditor();
    const text = JSON.stringify(await readFullDocument(edit));
    const document = JSON.parse(text, rewrite);
    const form = editor.getForm(editor.getFormInitialData(document as DocumentRecord));
    const {unmount} = renderScreen(<FormView form={form} />);
    expect(screen.getByRole('button', {name: form.submitButtonTitle})).toBeVisible();
    unmount();
  }
});
