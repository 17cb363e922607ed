import {act, fireEvent, screen, userEvent, waitFor} from '@testing-library/react-native';
import {Button, FlatList} from 'react-native';
import {ImageCropPickerUtils} from '@/core/files/ImageCropPickerUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {announceDocument} from '@/core/notifications/announceDocument';
import {NotificationHasNewTask} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {OperationService} from '@/core/state/OperationService';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {MultipleDocumentListScreenView} from '@/documents/lists/MultipleDocumentListScreenView';
import {documentRoutes} from '@/documents/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {phoneUploads} from '../../../tests/phoneUploads';
import {press, renderScreen} from '../../../tests/renderScreen';
import {takenPhoto} from '../../../tests/takenPhoto';
import {productionRoutes} from '../routes';
import {RenWuListYWG, WoDeRenWuListYWG} from './finishedTaskLists';
import {FinishMyTaskOperation, finishOperations} from './finishOperations';
import {RenWuDetail} from './RenWuDetail';
import {RenWuList} from './RenWuList';
import {RenWuListZZ} from './RenWuListZZ';
import type {RenWuModel} from './RenWuModel';
import {taskOperations} from './taskOperations';
import {WoDeRenWuList} from './WoDeRenWuList';

jest.mock('../NativeAudioPlayer', () => ({NativeAudioPlayer: {playAudio: jest.fn()}}));

const company = sampleCompany();
phoneUploads();
const FINISH = ServerEndpoints.woDeRenWuWanGong;

const bodies = (path: string) =>
  company()
    .requests(path)
    .map(({body}) => body);

/** Opens the first task of a list. */
async function open(list: DocumentList<RenWuModel>, initialParams?: Params) {
  const params = {...list.getListDefaultParams(), ...initialParams};
  const {data} = await list.getListData(params).promise;
  renderScreen(<DocumentListContainer documentList={list} initialParams={initialParams} />, [
    ...documentRoutes,
    ...productionRoutes,
  ]);
  const [card] = await screen.findAllByRole('button', {name: new RegExp(`^${data[0]!.billCode}`)});
  await userEvent.press(card!);
  await screen.findByText(/Task Details/);
  return data[0]!;
}

const task = {id: 7, makerId: 5, stop: 'N', urge: 'N', compImg: 'N', multImg: 'N'} as const;

test.each<[string, Partial<RenWuModel>, string]>([
  ['that somebody does', {}, 'Mark Urgent,End,Pause,Release,Transfer,Split,Progress'],
  ['that nobody has yet', {makerId: 0}, 'Mark Urgent,End,Pause,Transfer,Progress'],
  [
    'that is paused and urgent',
    {stop: 'Y', urge: 'Y', makerId: 0},
    'End Urgent,End,Continue,Transfer,Progress',
  ],
  [
    'that doesn’t say whether it is',
    {stop: undefined, urge: undefined, makerId: 0},
    'Mark Urgent,End Urgent,End,Pause,Continue,Transfer,Progress',
  ],
])('what a head can do to a task %s', (_, fields, expected) => {
  OperationService.load([], true);
  const valid = taskOperations().filter((operation) => operation.isValid({...task, ...fields}));
  expect(valid.map(({name}) => name).join()).toBe(expected);
});

test('only administrators and those with the right for it end a task', () => {
  const canEnd = () => taskOperations().find(({name}) => name === 'End')?.isHavePermission;
  OperationService.load([], false);
  expect(canEnd()).toBe(false);
  OperationService.load([], true);
  expect(canEnd()).toBe(true);
});

test.each<[string, Partial<RenWuModel>, string]>([
  ['needs no photo', {}, 'Split,FinishMyTaskOperation,TakePhotoFinishMyTaskOperation'],
  ['needs a photo', {compImg: 'Y'}, 'Split,TakePhotoFinishMyTaskOperation'],
  ['takes several', {compImg: 'Y', multImg: 'Y'}, 'Split,TakePhotoFinishMyTaskOperationMultImg'],
  ['may have several', {multImg: 'Y'}, 'Split,FinishMyTaskOperation,TakePhotoFinishMyTaskOperationMultImg'],
])('how a maker completes a task that %s', (_, fields, expected) => {
  const valid = finishOperations().filter((operation) => operation.isValid({...task, ...fields}));
  const kinds = valid.map(({name, constructor}) => (name === 'Split' ? name : constructor.name));
  expect(kinds.join()).toBe(expected);
});

test('a released task has no maker any more, without another look at the list', async () => {
  await logIn(company());
  const {id} = await open(new RenWuList('RWGL'), {taskStatus: 'D'});
  const {length} = bodies(ServerEndpoints.renWuList);
  await press('button', 'Release');
  await press('button', 'OK');
  await waitFor(() => expect(screen.queryByRole('button', {name: 'Split'})).not.toBeOnTheScreen());
  expect(bodies(ServerEndpoints.renWuRelease)).toMatchObject([{btIds: `${id}`}]);
  expect(bodies(ServerEndpoints.renWuList)).toHaveLength(length);
});

test('a task is handed to somebody who may do its process, by a press on the name', async () => {
  await logIn(company());
  const {id, procId, makerName} = await open(new RenWuList('RWGL'), {taskStatus: 'D', wcIds: '1'});
  await press('button', 'Transfer');
  const name = ['杨洋', '马俊'].find((one) => one !== makerName)!;
  await userEvent.press(await screen.findByText(new RegExp(name)));
  await waitFor(() => expect(bodies('/v1/api/business/task/transfer')).toHaveLength(1));
  expect(bodies('/v1/api/business/task/transfer')).toMatchObject([
    {btIds: `${id}`, stafIds: expect.any(String)},
  ]);
  expect(bodies(ServerEndpoints.stafferList)).toMatchObject([{procId, pageNum: 1, pageSize: 20}]);
  expect(await screen.findByText(new RegExp(`^Receive Time: .* ${name}`))).toBeOnTheScreen();
});

test('an ended task leaves the list, and its reason is kept', async () => {
  await logIn(company());
  const {id, documentKey} = await open(new RenWuList('RWGL'));
  expect(documentKey).toMatch(/^\d+_\d+_RWGL$/);
  await press('button', 'End');
  await userEvent.type(await screen.findByLabelText(/^Reason/), ' Customer cancelled ');
  await press('button', 'End');
  await waitFor(() =>
    expect(bodies('/v1/api/business/task/close')).toMatchObject([
      {btIds: `${id}`, mark: 'Customer cancelled'},
    ]),
  );
  const list = new RenWuListZZ('RWGL_ZZ');
  const {data} = await list.getListData(list.getListDefaultParams()).promise;
  expect(data).toContainEqual(expect.objectContaining({id, mark: 'Customer cancelled'}));
});

test('a photo completes a task; without one nothing happens', async () => {
  const pick = jest.spyOn(ImageCropPickerUtils, 'openPicker').mockResolvedValue([]);
  await logIn(company(), 'worker');
  const {id} = await open(new WoDeRenWuList('WDRW'));
  await press('button', 'Complete with Photo');
  await press('button', 'Choose from Gallery');
  await waitFor(() => expect(screen.queryByText('Choose from Gallery')).not.toBeOnTheScreen());
  expect(bodies(FINISH)).toEqual([]);

  pick.mockResolvedValue([takenPhoto('done.jpg')]);
  company().addFault({path: FINISH, envelope: {code: 500, msg: 'Not yet'}, times: 1});
  await press('button', 'Complete with Photo');
  await press('button', 'Choose from Gallery');
  expect(await screen.findByText('Not yet')).toBeOnTheScreen();
  await press('button', 'OK');
  await press('button', 'Complete with Photo');
  await press('button', 'Choose from Gallery');
  await waitFor(() => expect(bodies(FINISH)).toHaveLength(2));
  expect(bodies(FINISH)[1]).toMatchObject({
    taskIds: `${id}`,
    loginType: 'OLD_COMMON',
    imgBig: expect.stringMatching(/^\/upload/),
    imgBigB: '',
    imgBigC: '',
  });
});

test('a task is completed without an answer, too, and leaves the list', async () => {
  jest.spyOn(ImageCropPickerUtils, 'openPicker').mockResolvedValue([takenPhoto('done.jpg')]);
  await logIn(company(), 'worker');
  await open(new WoDeRenWuList('WDRW'));
  company().addFault({path: FINISH, isCarriedOut: true, drop: true, times: 1});
  await press('button', 'Complete with Photo');
  await press('button', 'Choose from Gallery');
  await waitFor(() => expect(screen.queryByText(/Task Details/)).not.toBeOnTheScreen());
  expect(bodies(FINISH)).toHaveLength(1);
});

test('what was done in one tab stands in the other, also if the user had looked there before', async () => {
  await logIn(company(), 'worker');
  const [open, done] = [new WoDeRenWuList('WDRW'), new WoDeRenWuListYWG('WDRW_YWG')];
  const [first] = (await open.getListData(open.getListDefaultParams()).promise).data;
  const initialData = [
    {title: 'To do', documentList: open},
    {title: 'Done', documentList: done},
  ];
  renderScreen(<MultipleDocumentListScreenView initialData={initialData} />, documentRoutes);
  await press('radio', 'Done');
  await waitFor(() => expect(bodies(ServerEndpoints.renWuListYWG)).toHaveLength(1));
  await press('radio', 'To do');
  await act(async () => {
    await new FinishMyTaskOperation().sendRequest(first!);
    announceDocument('delete', first!);
  });
  await press('radio', 'Done');
  const rowsInFront = () => screen.UNSAFE_getAllByType(FlatList).at(-1)!.props.data as RenWuModel[];
  await waitFor(() => expect(rowsInFront()).toContainEqual(expect.objectContaining({id: first!.id})));
});

test('a look for new tasks takes nothing from what the user is doing', async () => {
  await logIn(company(), 'worker');
  renderScreen(
    <MultipleDocumentListScreenView
      initialData={[{title: 'To do', documentList: new WoDeRenWuList('WDRW')}]}
      renderBottomBar={({refreshCurrentDocumentList}) => (
        <Button title="Look" onPress={refreshCurrentDocumentList} />
      )}
    />,
    documentRoutes,
  );
  const cards = () => screen.getAllByRole('button', {name: /^YW/}).length;
  await waitFor(cards);
  const count = cards();
  fireEvent.changeText(screen.getByPlaceholderText(/^Order No/), 'Saf');
  await press('button', 'Look');
  expect(cards()).toBe(count);
  await waitFor(() => expect(bodies(ServerEndpoints.woDeRenWuList)).toMatchObject([{}, {_refreshCount: 1}]));
  expect(screen.getByDisplayValue('Saf')).toBeVisible();
});

test('each answer that tells of new tasks is passed on, whatever its page', async () => {
  await logIn(company(), 'worker');
  const heard = jest.fn();
  NotificationService.addListener('notification', heard);
  const page = {rows: [], hasNextPage: false};
  for (const hasNew of ['Y', 'N', 'Y']) {
    const data = {...page, extra: {hasNew}};
    company().addFault({path: ServerEndpoints.woDeRenWuList, envelope: {code: 200, data}, times: 1});
    await new WoDeRenWuList('WDRW').getListData({}).promise;
  }
  expect(heard.mock.calls).toEqual([
    [expect.any(NotificationHasNewTask)],
    [expect.any(NotificationHasNewTask)],
  ]);
  NotificationService.removeListener('notification', heard);
});

test('a detail without a cost has that of its items, and own tasks are asked for as such', async () => {
  await logIn(company());
  const list = new RenWuList('RWGL');
  const {data} = await list.getListData(list.getListDefaultParams()).promise;
  const path = `${ServerEndpoints.renWuDetail}/${data[0]!.id}`;
  const answer = {id: data[0]!.id, projectDetails: [{cost: 10.5}, {}, {cost: 2}]};
  company().addFault({path, envelope: {code: 200, data: answer}});
  const detail = await new RenWuDetail({owned: 'Y'}).getDocumentDetail(data[0]!);
  expect(detail).toMatchObject({cost: 12.5, documentKey: data[0]!.documentKey});
  expect(company().requests(path)[0]?.query).toEqual({owned: 'Y'});
});

test('a task opens where the server writes null for no items and processes', () => {
  const none = {prevProcItems: null, completedProcItems: null, projectDetails: null, accessories: null};
  const {sections} = new RenWuDetail().documentToGenericDetail({...task, ...none, documentKey: ''});
  expect(sections).toMatchObject([{data: [{type: 'BaseInfo'}]}]);
});

test.each<[unknown, string]>([
  [12, '12'],
  [0, '0'],
  [{}, '--'],
])('ended tasks are summed up by a bare number: %j', (answer, value) => {
  expect(new RenWuListZZ('RWGL_ZZ').listSummaryDataToSummaryItems(answer)).toMatchObject([{value}]);
});

test('finished tasks tell how long they took', () => {
  const times = {distTimeLong: '2026-12-01 08:00', compTimeLong: '2026-12-01 10:25'};
  const [done, unknown] = new RenWuListYWG('X').listDataToDocuments([{id: 1, ...times}, {id: 2}]);
  expect([done?.takeTime, unknown?.takeTime]).toEqual(['2.42 hours', undefined]);
});
