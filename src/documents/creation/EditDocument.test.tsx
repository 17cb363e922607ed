import {useNavigation} from '@react-navigation/native';
import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {Button} from 'react-native';
import type {AppNavigation} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {
  NotificationDocumentOperationFinish,
  NotificationDocumentOperationSuccess,
} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {FormFieldDate} from '@/forms/fields/FormFieldDate';
import {FormFieldPicker} from '@/forms/fields/FormFieldPicker';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {FormFieldValue} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import type {FormContext} from '@/forms/FormField';
import {FormState} from '@/forms/FormState';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';
import {FormFieldStaffer} from '@/forms/staffers/FormFieldStaffer';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {DocumentDetail} from '../details/DocumentDetail';
import {DocumentOperation} from '../operations/DocumentOperation';
import {documentRoutes} from '../routes';
import {EditDocument} from './EditDocument';
import {getSaveOrUpdateItems} from './getSaveOrUpdateItems';

const {saveOrUpdateRuKuDan: SAVE, RuKuDanDetail: DETAIL} = ServerEndpoints;

/** Shown only while the document has a remark. */
class DateOfRemark extends FormFieldDate {
  override isValid({formValues}: FormContext) {
    return Boolean(formValues.remark);
  }
}

class StockInForm extends Form {
  getFields() {
    return [
      new FormFieldValue('id'),
      new FormFieldTextInput({fieldName: 'remark', title: 'Remark'}),
      new DateOfRemark({fieldName: 'inDate'}),
      new FormFieldPicker({
        fieldName: 'storehouse',
        picker: new StorehouseAuthorizedPicker(),
        labelFieldName: 'storehouseName',
        valueFieldName: 'storehouseId',
      }),
      new FormFieldStaffer({
        fieldName: 'manager',
        labelFieldName: 'managerName',
        valueFieldName: 'managerId',
      }),
    ];
  }
}

class StockInDetail extends DocumentDetail {
  override endPoint = DETAIL;
  getSections() {
    return [];
  }
}

class EditStockIn extends EditDocument {
  documentName = 'Stock-in';
  getDocumentDetail() {
    return new StockInDetail();
  }
  getForm(values?: object) {
    return new StockInForm(values);
  }
  getSaveDocumentRequestParams() {
    return {endPoint: SAVE};
  }
}

const chosen = {storehouseId: 3, storehouseName: 'North', managerId: 5, managerName: 'Lin'};

test.each<[string, object, Record<string, unknown>, object]>([
  ['sends what stays', {remark: 'a', ...chosen}, {}, {remark: 'a', ...chosen}],
  [
    'empties what was cleared; a row that goes with it keeps its value',
    {remark: 'a', inDate: '2026-01-01', ...chosen},
    {remark: '', storehouse: [], manager: undefined},
    {remark: '', storehouseId: 0, storehouseName: '', managerId: 0, managerName: ''},
  ],
  [
    'keeps an id without a name, and a name without an id',
    {remark: 'a', storehouseId: 3, storehouseName: '', managerId: null, managerName: 'Lin'},
    {},
    {remark: 'a', storehouseId: 3, managerId: null, managerName: 'Lin'},
  ],
  [
    'leaves alone what was empty',
    {remark: '', storehouseId: 0, storehouseName: 'None', managerId: 0, managerName: ''},
    {},
    {managerId: 0, managerName: ''},
  ],
])('%s', (_, stored, changes, expected) => {
  const editor = new EditStockIn();
  const document = {...stored, documentKey: '1'};
  const form = new FormState(editor.getForm(editor.getFormInitialData(document)));
  for (const name in changes) form.change(name, changes[name]);
  const sent = JSON.parse(JSON.stringify(editor.getDocumentDataToSave(form.submit() ?? {}, document)));
  expect(sent).toEqual(expected);
});

test.each([
  ['has not come through so far', {timestamp: 1}, false],
  [
    'is in the document, which writes it its own way',
    {timestamp: 2, remark: 'Mine', storehouseId: '3', items: [{id: 1}, {id: 9, amount: 5}]},
    true,
  ],
  [
    'may be lost where somebody else was faster',
    {timestamp: 2, remark: 'Another', storehouseId: 3},
    undefined,
  ],
])('an edit without an answer %s', (_, current, expected) => {
  const before = {timestamp: 1, remark: 'Old', managerId: null, documentKey: '1'};
  const items = getSaveOrUpdateItems<{id?: number; amount?: number}>(
    [{id: 1}, {id: 2}],
    [{id: 1}, {id: 0, amount: 5}],
  );
  const mine = {remark: 'Mine', storehouseId: 3, managerId: 0, items};
  expect(new EditStockIn().isSaved(mine, {...before, ...current}, before)).toBe(expected);
});

class EditOperation extends DocumentOperation<{examined?: string}> {
  name = 'Edit';
  type = 'update' as const;
  isValid({examined}: {examined?: string}) {
    return examined !== 'Y';
  }
  getDocumentOperationView() {
    return () => null;
  }
}

const company = sampleCompany();

function List({id}: {id: number}) {
  const navigation = useNavigation<AppNavigation>();
  const target = {id, documentKey: 'from the list'};
  const params = {editor: new EditStockIn(), operation: new EditOperation(), target};
  return <Button title="Open" onPress={() => navigation.navigate('EditDocument', params)} />;
}

test.each([
  ['is told of as it is now', false],
  ['counts as saved when it cannot be read again', true],
])('an edited document %s', async (_, isLost) => {
  await logIn(company());
  const {id} = await createHTTPTask<{id: number}>(SAVE, {remark: 'Counted', items: []}).promise;
  const announced: unknown[] = [];
  NotificationService.addListener('notification', (notification) => announced.push(notification));

  renderScreen(<List id={id} />, documentRoutes);
  await press('button', 'Open');
  const box = await screen.findByLabelText('Remark');
  expect(screen.getByText('Edit Stock-in')).toBeVisible();
  await userEvent.type(box, ' twice');
  if (isLost) company().addFault({path: `${DETAIL}/${id}`, drop: true});
  await press('button', 'Save');
  if (isLost) {
    expect(await screen.findByText(/^It is done, but/)).toBeVisible();
    await press('button', 'OK');
  }
  await waitFor(() => expect(screen.queryByText('Edit Stock-in')).not.toBeOnTheScreen());
  const updated = expect.objectContaining({id, remark: 'Counted twice', documentKey: 'from the list'});
  expect(announced).toEqual([
    new NotificationDocumentOperationSuccess('update', updated, isLost),
    new NotificationDocumentOperationFinish('update', [updated], []),
  ]);
});

test.each([
  [
    'goes on top of what the form does not hold',
    {supplyCode: 'S1'},
    {remark: 'Counted twice', supplyCode: 'S1'},
  ],
  ['does not replace what a colleague has typed there', {remark: 'Theirs'}, {remark: 'Theirs'}],
])('an edit that somebody else was faster than %s', async (_, theirs, expected) => {
  await logIn(company());
  const {id} = await createHTTPTask<{id: number}>(SAVE, {remark: 'Counted', items: []}).promise;
  const read = () => createHTTPTask<{timestamp: number}>(`${DETAIL}/${id}`, undefined, 'get').promise;
  renderScreen(<List id={id} />, documentRoutes);
  await press('button', 'Open');
  await userEvent.type(await screen.findByLabelText('Remark'), ' twice');
  const {timestamp} = await read();
  await createHTTPTask(SAVE, {id, timestamp, items: [], ...theirs}).promise;
  await press('button', 'Save');
  await screen.findByText('remark' in theirs ? /^Someone else has changed/ : 'Saved');
  expect(await read()).toMatchObject(expected);
});

test.each([
  ['since the list was read is not opened for an edit', false],
  ['while its form was open is not saved over that', true],
])('a document that a colleague has examined %s', async (_, isOpen) => {
  await logIn(company());
  const {id} = await createHTTPTask<{id: number}>(SAVE, {remark: 'Counted', items: []}).promise;
  const examine = () =>
    createHTTPTask('/v1/api/in/bill/to/examine', {billId: id, eventType: 'EXAM'}, 'get').promise;
  renderScreen(<List id={id} />, documentRoutes);
  if (!isOpen) await examine();
  await press('button', 'Open');
  if (isOpen) {
    await screen.findByLabelText('Remark');
    await examine();
    await press('button', 'Save');
  }
  expect(await screen.findByText(/already been examined/)).toBeVisible();
  expect(screen.queryAllByLabelText('Remark')).toHaveLength(isOpen ? 1 : 0);
  expect(company().requests(SAVE)).toHaveLength(isOpen ? 2 : 1);
});
