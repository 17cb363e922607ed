import {useNavigation} from '@react-navigation/native';
import {screen, userEvent} from '@testing-library/react-native';
import {Button} from 'react-native';
import {defineRoutes, type AppNavigation} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {NotificationDocumentOperationFinish} from '@/core/notifications/notifications';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {documentRoutes} from '../routes';
import {CancelDocumentOperation} from './CancelDocumentOperation';
import {useRunningOperation} from './useRunningOperation';

const PATH = '/v1/api/in/bill/to/cancel';
const company = sampleCompany();
let id: number;

function List() {
  const navigation = useNavigation<AppNavigation>();
  return <Button title="Open" onPress={() => navigation.navigate('Detail' as never)} />;
}

/** Goes back once its document has gone. */
function Detail() {
  const navigation = useNavigation();
  const {run, view} = useRunningOperation<{id: number}>({documentName: 'Stock-in'});
  useNotificationHandler((notification) => {
    if (notification instanceof NotificationDocumentOperationFinish) navigation.goBack();
  });
  const cancel = () => run(new CancelDocumentOperation('RKGL'), [{id, documentKey: 'key'}]);
  return (
    <>
      <Button title="Cancel it" onPress={cancel} />
      {view}
    </>
  );
}

const routes = [...documentRoutes, ...defineRoutes<{Detail: undefined}>({Detail: () => Detail})];

test('after a refusal the same reason can be sent again; then the form and the detail close', async () => {
  await logIn(company());
  ({id} = await createHTTPTask<{id: number}>(ServerEndpoints.saveOrUpdateRuKuDan, {items: []}).promise);
  renderScreen(<List />, routes);
  await press('button', 'Open');
  await press('button', 'Cancel it');
  await userEvent.type(await screen.findByLabelText('Reason'), ' Counted twice ');

  company().addFault({path: PATH, envelope: {code: 500, msg: 'The period is closed'}, times: 1});
  await press('button', 'Void');
  expect(await screen.findByText('The period is closed')).toBeVisible();
  await press('button', 'OK');
  await press('button', 'Void');
  expect(await screen.findByRole('button', {name: 'Open'})).toBeVisible();
  const query = {loginType: 'OLD_BILL_CANCEL', billId: `${id}`, reason: 'Counted twice'};
  expect(company().requests(PATH)).toMatchObject([{query}, {query}]);
});
