import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {Button} from 'react-native';
import {ImageCropPickerUtils} from '@/core/files/ImageCropPickerUtils';
import {PermissionService} from '@/core/files/PermissionService';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {NotificationDocumentOperationSuccess, type Notification} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import type {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
import {phoneUploads} from '../../tests/phoneUploads';
import {press, renderScreen} from '../../tests/renderScreen';
import {takenPhoto} from '../../tests/takenPhoto';
import {ChanLiangDengJiOperation} from './make/makeOperations';
import {productionRoutes} from './routes';
import {TakePhotoFinishMyTaskOperationMultImg} from './tasks/finishOperations';
import {SplitTaskOperation} from './tasks/taskOperations';

/** The screens that operations open, up to what the lists behind them are told. */

const company = sampleCompany();
phoneUploads();

let announced: Notification[] = [];
const listen = (notification: Notification) => announced.push(notification);
beforeAll(() => NotificationService.addListener('notification', listen));
afterAll(() => NotificationService.removeListener('notification', listen));
beforeEach(() => void (announced = []));

const updates = () => announced.filter((one) => one instanceof NotificationDocumentOperationSuccess);

/** Does it to the first row of a list. */
async function open<Row extends object>(
  operation: DocumentOperationRouter<Row>,
  list: string,
  params: object,
) {
  await logIn(company());
  await TLCustomDataService.setCustomData({registeredOutputCode: 'KJMS'});
  const {rows} = await createHTTPTask<{rows: (Row & {id: number})[]}>(list, {...params}).promise;
  const target = {...rows[0]!, documentKey: 'row'};
  function List() {
    const navigation = useAppNavigation();
    return <Button title="Open" onPress={() => operation.route(navigation, [target])} />;
  }
  renderScreen(<List />, [...productionRoutes, ...formRoutes]);
  await press('button', 'Open');
  return target;
}

const isBack = async () => expect(await screen.findByRole('button', {name: 'Open'})).toBeVisible();

test('the maker keeps what the others leave, also of a share that is still being typed', async () => {
  const {id, makerName} = await open(new SplitTaskOperation(), ServerEndpoints.renWuList, {taskStatus: 'D'});
  await press('button', 'Add Output Staff');
  const [colleague] = await screen.findAllByRole('checkbox', {checked: false});
  await userEvent.press(colleague!);
  await press('button', 'Confirm');
  await userEvent.type(await screen.findByLabelText(/0~1$/), '0.3', {skipBlur: true});
  await press('button', 'Save');
  await isBack();
  const [split, ...more] = company().requests(ServerEndpoints.taskSplit);
  expect(more).toEqual([]);
  expect(split?.body).toMatchObject({btIds: `${id}`, percStr: '0.3', mark: ''});
  const helpStr = expect.stringMatching(new RegExp(`^\\[${makerName} 0.7\\]\\[.+ 0.3\\]$`));
  expect(updates()).toMatchObject([{type: 'update', updatedDocument: {documentKey: 'row', helpStr}}]);
});

test('a task is completed with its photos, and leaves the lists', async () => {
  jest.spyOn(PermissionService, 'check').mockResolvedValue('granted');
  const photos = ['a.jpg', 'b.jpg'].map(takenPhoto);
  jest.spyOn(ImageCropPickerUtils, 'openPicker').mockResolvedValue(photos);
  const {id} = await open(new TakePhotoFinishMyTaskOperationMultImg(), ServerEndpoints.renWuList, {});
  await press('button', 'Complete');
  expect(company().requests(ServerEndpoints.woDeRenWuWanGong)).toEqual([]);
  await press('button', 'Album');
  await press('button', 'Complete');
  await isBack();
  const [{body} = {body: {}}] = company().requests(ServerEndpoints.woDeRenWuWanGong);
  const path = expect.stringMatching(/^\/upload/);
  expect(body).toMatchObject({taskIds: `${id}`, imgBig: path, imgBigB: path, imgBigC: ''});
  expect(updates()).toMatchObject([{type: 'delete', updatedDocument: {documentKey: 'row'}}]);
});

test('what was registered of an order shows in the lists once the user has left', async () => {
  const {id, wcId} = await open(new ChanLiangDengJiOperation(), ServerEndpoints.yaoZhiZuoDeYeWuDanList, {
    make: 'N',
    stop: 'N',
  });
  await userEvent.press((await screen.findAllByRole('button', {name: /0%$/}))[0]!);
  await screen.findByText('100%');
  expect(updates()).toEqual([]);
  await press('button', 'Back');
  await waitFor(() => expect(updates()).toHaveLength(1));
  expect(updates()).toMatchObject([
    {type: 'update', updatedDocument: {id, wcId, documentKey: 'row', maked: 'Y'}},
  ]);
});
