import {render, screen, userEvent} from '@testing-library/react-native';
import {setStringAsync} from 'expo-clipboard';
import {Text} from 'react-native';
import {ToastService} from '@/ui/toasts/ToastService';
import {press, renderScreen} from '../../../tests/renderScreen';
import {DocumentOperation} from '../operations/DocumentOperation';
import {createDocumentCard, createPlainCard} from './createCard';

jest.mock('expo-clipboard', () => ({setStringAsync: jest.fn(async () => true)}));

type Order = {code?: string; customer?: string; isExamined?: boolean};

const OrderCard = createDocumentCard<Order>(({code, customer}) => ({
  code,
  heading: customer,
  rows: [
    {title: 'Date: ', desc: ''},
    {title: 'Address: ', place: {lat: 31.2, lng: '121.5'}},
    {leftTitle: 'Progress: ', leftDesc: 0, rightTitle: 'Maker: '},
  ],
  amounts: [{title: 'Amount:'}],
  badges: [{colorScheme: 'danger'}, {value: 'Open'}],
}));

class Operation extends DocumentOperation<Order> {
  type = 'update' as const;
  constructor(
    readonly name: string,
    private readonly forExamined: boolean,
  ) {
    super(true);
  }
  isValid({isExamined = false}: Order) {
    return isExamined === this.forExamined;
  }
  getDocumentOperationView() {
    return () => null;
  }
}

const examine = new Operation('Examine', false);
const order = {documentKey: '7', code: 'YW-7', customer: 'Acme'};
const setUp = () => ({
  item: order,
  pressable: true,
  hasNormalOperations: true,
  frequentOperations: [examine, new Operation('Deliver', true)],
  onPress: jest.fn(),
  onLongPress: jest.fn(),
  onPressOperation: jest.fn(),
  onPressShowOperationButton: jest.fn(),
});

test('the buttons in a card do their own work, the rest of it is one button', async () => {
  const card = setUp();
  render(<OrderCard {...card} />);
  await press('button', 'Examine');
  expect(card.onPressOperation.mock.calls).toEqual([[examine]]);
  await press('button', 'More operations');
  expect(card.onPressShowOperationButton).toHaveBeenCalledWith(
    expect.objectContaining({measureInWindow: expect.any(Function)}),
  );
  await press('button', 'Copy YW-7');
  expect(setStringAsync).toHaveBeenCalledWith('YW-7');
  expect(ToastService.current.toasts).toMatchObject([{message: 'Copied successfully!', type: 'success'}]);
  expect(screen.queryByRole('button', {name: 'Deliver'})).toBeNull();
  expect(card.onPress).not.toHaveBeenCalled();

  await press('button', 'YW-7 Acme');
  await userEvent.longPress(screen.getByText('Acme'));
  expect(card.onPress).toHaveBeenCalledTimes(1);
  expect(card.onLongPress).toHaveBeenCalledTimes(1);
});

test('while documents are being selected a card is ticked, and its operations rest', async () => {
  const card = {...setUp(), selectable: true};
  const {rerender} = render(<OrderCard {...card} isSelected={false} />);
  await userEvent.press(screen.getByRole('checkbox', {name: 'YW-7 Acme', checked: false}));
  expect(card.onPress).toHaveBeenCalledTimes(1);
  await press('button', 'Examine');
  await press('button', 'More operations');
  expect(card.onPressOperation).not.toHaveBeenCalled();
  expect(card.onPressShowOperationButton).not.toHaveBeenCalled();
  rerender(<OrderCard {...card} isSelected />);
  expect(screen.getByRole('checkbox', {checked: true})).toBeVisible();
});

test('what is empty shows a placeholder; zero is a value; a badge without a value is left out', () => {
  render(<OrderCard item={{documentKey: '7'}} />);
  expect(screen.root).toHaveTextContent('OpenNoneDate: NoneAddress: NoneProgress: 0Maker: NoneAmount: N/A');
  expect(screen.queryByRole('button')).toBeNull();
});

const PhotoCard = createPlainCard<Order>(({code, customer, isExamined}) => ({
  billCode: code,
  title: customer,
  debt: isExamined ? ' Debt: ¥5' : undefined,
  infos: [{title: 'Date: ', desc: undefined}],
  badges: [{value: 'Installed'}],
  image: {uri: 'https://server/large.jpg'},
}));

test.each([
  ['the badges follow the number', {code: 'YW-7', customer: 'Acme'}, 'YW-7InstalledAcmeDate: None'],
  ['or else the title', {customer: 'Acme'}, 'AcmeInstalledDate: None'],
  ['or else they are left out', {}, 'Date: None'],
  ['a debt follows the title', {customer: 'Acme', isExamined: true}, 'AcmeDebt: ¥5InstalledDate: None'],
])('on a plain card %s', (_, item, expected) => {
  renderScreen(<PhotoCard item={{documentKey: '7', ...item}} />);
  expect(screen.root).toHaveTextContent(expected);
});

test('the picture opens large on a card that opens nothing itself', async () => {
  const Photos = ({route}: {route: {params: {photos: string[]}}}) => <Text>{route.params.photos}</Text>;
  renderScreen(<PhotoCard item={order} />, [{name: 'PhotoBrowser', getComponent: () => Photos}]);
  await press('button', 'Photo');
  expect(await screen.findByText('https://server/large.jpg')).toBeVisible();
});
