import {act, screen, userEvent} from '@testing-library/react-native';
import {BackHandler, Platform, Text, View} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {createDocumentCard} from '../cards/createCard';
import {DocumentOperation} from '../operations/DocumentOperation';
import {MultipleSelectionOperation} from '../operations/MultipleSelectionOperation';
import {documentRoutes} from '../routes';
import {DocumentList} from './DocumentList';
import {DocumentListClickHandler} from './listConfigs';

const PAGE = '/v1/api/business/bill/list/page';
const company = sampleCompany();

type Order = {id: number; billCode: string};
type Click = Parameters<DocumentListClickHandler<Order>['handleClick']>[0];

class OpensUnexamined extends DocumentListClickHandler<Order> {
  handleClick({navigation}: Click) {
    navigation.navigate('DocumentList', {documentList: new OrderList('SECOND', {examined: 'N'})});
  }
}

class Urge extends DocumentOperation<Order> {
  name = 'Urge';
  type = 'update' as const;
  isValid() {
    return true;
  }
  getDocumentOperationView() {
    return () => null;
  }
}

class OrderList extends DocumentList<Order> {
  documentName = 'Order';
  override card = createDocumentCard<Order>(({billCode}) => ({code: billCode}));
  override endPoint = PAGE;
  override operations = () => [new MultipleSelectionOperation<Order>(['picked']), new Urge()];
  override clickHandler = new OpensUnexamined();
}

function Home() {
  const navigation = useAppNavigation();
  const documentList = new OrderList('FIRST', {examined: 'Y'});
  return (
    <Text role="button" onPress={() => navigation.navigate('DocumentList', {documentList})}>
      Orders
    </Text>
  );
}

async function open() {
  await logIn(company());
  renderScreen(<Home />, documentRoutes);
  await press('button', 'Orders');
  return (await screen.findAllByRole('button', {name: /^YW/}))[0]!;
}

test('a list that another one opens asks with its own parameters', async () => {
  const card = await open();
  await userEvent.press(card);
  await screen.findAllByRole('button', {name: /^YW/});
  const asked = company().requests(PAGE);
  expect(asked.map(({body}) => (body as {examined: string}).examined)).toEqual(['Y', 'N']);
});

test('Android’s back press closes what is open over the list, and ends the selection, before it leaves the list', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((answer) => answer(0, 80, 360, 36));
  const listeners: (() => unknown)[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    const listen = listener as () => unknown;
    listeners.unshift(listen); // the latest comes first
    return {remove: () => void listeners.splice(listeners.indexOf(listen), 1)};
  });
  const pressBack = () => act(async () => listeners.some((listen) => listen()));
  const card = await open();
  const openOperations = async () => {
    await press('button', 'More operations');
    expect(await screen.findByRole('button', {name: 'Urge'})).toBeVisible();
  };
  await openOperations();
  expect(await pressBack()).toBe(true);
  expect(screen.queryByRole('button', {name: 'Urge'})).toBeNull();

  await openOperations();
  await userEvent.longPress(card);
  expect(screen.getAllByRole('checkbox', {checked: true})).toHaveLength(1);
  expect(await pressBack()).toBe(true);
  expect(screen.queryAllByRole('checkbox')).toEqual([]);
  expect(screen.queryByRole('button', {name: 'Urge'})).toBeNull();
  await pressBack();
  expect(screen.queryByRole('button', {name: /^YW/})).toBeNull();
});
