import {act, screen, userEvent} from '@testing-library/react-native';
import {BackHandler, Platform, Text} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {createDocumentCard} from '../cards/createCard';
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

class OrderList extends DocumentList<Order> {
  documentName = 'Order';
  override card = createDocumentCard<Order>(({billCode}) => ({code: billCode}));
  override endPoint = PAGE;
  override operations = () => [new MultipleSelectionOperation<Order>(['picked'])];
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

test('Android’s back press ends the selection before it leaves the list', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const listeners = new Set<() => unknown>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener as () => unknown);
    return {remove: () => listeners.delete(listener as () => unknown)};
  });
  const pressBack = () => [...listeners].some((listen) => listen());
  await userEvent.longPress(await open());
  expect(screen.getAllByRole('checkbox', {checked: true})).toHaveLength(1);
  act(() => expect(pressBack()).toBe(true));
  expect(screen.queryAllByRole('checkbox')).toEqual([]);
  expect(pressBack()).toBe(false);
});
