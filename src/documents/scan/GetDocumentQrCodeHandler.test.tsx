import {useNavigation} from '@react-navigation/native';
import {screen} from '@testing-library/react-native';
import {useState, type ComponentType} from 'react';
import {Button, Text} from 'react-native';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {OperationService} from '@/core/state/OperationService';
import type {QrCodeHandlerContext} from '@/forms/scan/QrCodeHandler';
import {press, renderScreen} from '../../../tests/renderScreen';
import {DocumentDetail} from '../details/DocumentDetail';
import {registerDocumentDetails} from '../details/documentDetails';
import type {DocumentRecord} from '../DocumentRecord';
import {GetDocumentQrCodeHandler} from './GetDocumentQrCodeHandler';

type Order = DocumentRecord<{billCode?: string}>;

const load = jest.fn<Promise<Order>, [Order]>();

class OrderDetail extends DocumentDetail {
  override getDocumentDetail = load;
  override getSections() {
    return [];
  }
}
registerDocumentDetails({BUSINESS_BILL: () => OrderDetail});

const queryKey = ['order'];
const goOn = jest.fn();

function Opener() {
  const navigation = useNavigation<{navigate: (name: string) => void}>();
  const [order, setOrder] = useState<Order>();
  useScreenCallbackData(queryKey, setOrder);
  return (
    <>
      <Button title="Scan" onPress={() => navigation.navigate('Scanner')} />
      <Text>{`Order: ${order?.billCode}`}</Text>
    </>
  );
}

/** The scanner, once it has read a code. */
function Scanner() {
  const [handler] = useState(() => new GetDocumentQrCodeHandler('BUSINESS_BILL'));
  const View = handler.getView() as ComponentType<Partial<QrCodeHandlerContext>>;
  return (
    <>
      <Text>{handler.name}</Text>
      <View qrCodeContent="E 1" queryKey={queryKey} params={handler.viewParams} onRequestContineScan={goOn} />
    </>
  );
}

async function scan(...rights: string[]) {
  const privileges = rights.map((code, id) => ({id, pid: 0, code, name: code}));
  OperationService.load(privileges, false);
  renderScreen(<Opener />, [{name: 'Scanner', getComponent: () => Scanner}]);
  await press('button', 'Scan');
}

beforeEach(() => jest.clearAllMocks());

test('hands back the document whose code was read', async () => {
  load.mockImplementation(async (asked) => ({...asked, id: 1}));
  await scan('BUSI_BILL_SEAR');
  expect(await screen.findByText('Order: E 1')).toBeVisible();
  expect(load).toHaveBeenCalledTimes(1);
});

test.each([
  ['the server does not know the code', ['BUSI_BILL_SEAR'], 1, 'No such order'],
  ['the user may not see such documents', [], 0, 'No permission to view'],
])('%s: says so, and the scanner goes on', async (_, rights, requests, message) => {
  load.mockRejectedValue(new Error('No such order'));
  await scan(...rights);
  expect(await screen.findByText(new RegExp(`^${message}`))).toBeVisible();
  expect(load).toHaveBeenCalledTimes(requests);
  expect(goOn).not.toHaveBeenCalled();
  await press('button', 'OK');
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Order: E 1')).toBeNull();
});
