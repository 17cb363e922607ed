import {screen, waitFor} from '@testing-library/react-native';
import {Pressable} from 'react-native';
import type {Route, ScreenProps} from '@/core/navigation/routes';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {NotificationService} from '@/core/notifications/NotificationService';
import {useScreenResult} from '@/core/query/useScreenResult';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import type {FormRoutes} from '@/forms/routes';
import type {SetupPerson} from '@/forms/staffers/peopleWithShares';
import {sampleCompany} from '../../../../tests/company';
import {logIn} from '../../../../tests/logIn';
import {press, renderScreen} from '../../../../tests/renderScreen';
import {DocumentDetail} from '../DocumentDetail';
import {registerDocumentDetails} from '../documentDetails';
import type {SetupPersonOrder} from '../GenericDetail';
import {TLGenericDetailSetupPerson} from './TLGenericDetailSetupPerson';

const path = ServerEndpoints.saveOrUpdateAnZhuangLimited;
const company = sampleCompany();
beforeEach(() => logIn(company()));

const order = {
  documentKey: 'AZ-7',
  id: 7,
  billCode: 'AZ-7',
  planStar: '2024-03-08',
  cost: 860,
  remark: 'at night',
  managerName: 'Boss',
  setupIdStr: ';1:0.6;2:;',
  setupNameStr: 'Ann van Dyk 0.6;Wang ',
};

/** Stands for the picker: two ways to leave it. */
function Picker({route}: ScreenProps<FormRoutes, 'StafferAndRatioPicker'>) {
  const {queryKey, initialData} = route.params;
  const handBack = useScreenResult<SetupPerson[]>(queryKey);
  return (
    <>
      <Pressable role="button" aria-label="Keep" onPress={() => handBack(initialData)} />
      <Pressable role="button" aria-label="Take Wang off" onPress={() => handBack(initialData.slice(0, 1))} />
    </>
  );
}
const picker: Route = {name: 'StafferAndRatioPicker', getComponent: () => Picker};

/** What a colleague has changed since the order was shown. */
let changedSince: SetupPersonOrder;
class OrderDetail extends DocumentDetail {
  override async getDocumentDetail(document: SetupPersonOrder & {documentKey: string}) {
    return {...document, ...changedSince};
  }
  getSections() {
    return [];
  }
}
beforeAll(() => registerDocumentDetails({SETU_BILL: () => OrderDetail}));

const send = jest.spyOn(NotificationService, 'send');
beforeEach(() => send.mockClear());

function open(changes?: SetupPersonOrder) {
  const data = {...order, managerId: LoginDataServiceUtils.getStafferId(), ...changes};
  renderScreen(<TLGenericDetailSetupPerson data={data} />, [picker]);
}

const {setupIdStr, setupNameStr} = order;
const annAlone = {setupIdStr: ';1:0.6;', setupNameStr: 'Ann van Dyk 0.6'};

test.each<[string, string, SetupPersonOrder, SetupPersonOrder]>([
  ['who is left stays, whatever blanks a name has', 'Take Wang off', {}, annAlone],
  ['without a change the stored texts go back', 'Keep', {}, {setupIdStr, setupNameStr}],
  ['what colleagues have changed stays', 'Take Wang off', {planStar: '2024-03-09', cost: 900}, annAlone],
])('%s', async (_, choice, changes, installers) => {
  changedSince = changes;
  company().addFault({path, envelope: {code: 200}});
  open();
  await press('button', 'Setup Person');
  await press('button', choice);
  const updatedDocument = {...order, ...changes, ...installers};
  await waitFor(() => expect(send.mock.calls[0]).toMatchObject([{type: 'update', updatedDocument}]));
  const {id, planStar, cost, remark} = updatedDocument;
  expect(company().requests(path)).toMatchObject([
    {method: 'POST', body: {id, planStar, cost, remark, ...installers}},
  ]);
});

test('a refusal is shown and announces nothing', async () => {
  company().addFault({path, envelope: {code: 500, msg: 'The order is closed'}});
  open();
  await press('button', 'Setup Person');
  await press('button', 'Take Wang off');
  expect(await screen.findByText('The order is closed')).toBeVisible();
  expect(send).not.toHaveBeenCalled();
});

test('nobody but the manager changes the installers', () => {
  open({managerId: 12345});
  expect(screen.getByText(/Ann van Dyk/)).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();
});
