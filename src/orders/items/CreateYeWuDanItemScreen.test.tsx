import {screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Pressable, Text} from 'react-native';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import type {YesNo} from '@/documents/Bill';
import {documentRoutes} from '@/documents/routes';
import {Form} from '@/forms/Form';
import {FormView} from '@/forms/FormView';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {orderRoutes, type ItemCreationMethod} from '../routes';
import {checkIfTheItemFormValuesIsComplete} from './CreateYeWuDanItemScreen';
import {FormFieldYeWuItems} from './FormFieldYeWuItems';
import type {OrderItemValues} from './OrderItemValues';

const company = sampleCompany();
const routes = [...documentRoutes, ...formRoutes, ...orderRoutes];

let added: OrderItemValues[] | undefined;

type OpenerProps = {creationMethod: ItemCreationMethod; innerBusi?: YesNo};

/** Stands for the form of an order. */
function Opener({creationMethod, innerBusi}: OpenerProps) {
  const open = useOpenScreen();
  const [queryKey] = useState(['Opener']);
  useScreenCallbackData<OrderItemValues[]>(queryKey, (items) => {
    added = items;
  });
  const document = {tallySetId: 1, innerBusi, estId: 2, showsAmounts: true};
  const params = {queryKey, creationMethod, title: 'Items', ...document};
  return (
    <Pressable role="button" onPress={() => open('CreateYeWuDanItem', params)}>
      <Text>Add</Text>
    </Pressable>
  );
}

class OrderItemsForm extends Form {
  override getFields() {
    return [new FormFieldYeWuItems({fieldName: 'itemsValue', title: 'Items', showsAmounts: false})];
  }
}

async function begin(creationMethod: ItemCreationMethod, account?: string, order?: {innerBusi: YesNo}) {
  added = undefined;
  await logIn(company(), account);
  renderScreen(<Opener creationMethod={creationMethod} {...order} />, routes);
  await press('button', 'Add');
}

const type = async (name: RegExp, text: string) => userEvent.type(await screen.findByLabelText(name), text);

/** A sign of 3 m x 2 m for 10 a square metre, up to the last step. */
async function priceSign(order?: {innerBusi: YesNo}) {
  await begin('new', undefined, order);
  await press('checkbox', '\\s*门头招牌');
  await type(/Height Width$/, '3');
  await type(/Height Height$/, '2');
  await press('button', 'Next Step');
  await type(/^Quantity/, '1');
  await type(/^Unit Price/, '10');
  await press('button', 'Next Step');
}

test('a new item is measured, priced and confirmed; a way back loses nothing', async () => {
  await begin('new');
  await press('checkbox', '\\s*门头招牌');
  await type(/^Content/, 'Shop front');
  await type(/Height Width$/, '1.2');
  await type(/Height Height$/, '0.8');
  await press('button', 'Next Step');
  await type(/^Quantity/, '3');
  await press('tab', 'Specification');
  expect(await screen.findByDisplayValue('Shop front')).toBeVisible();
  // What is changed here counts only once it is submitted.
  expect(screen.getByRole('tab', {name: 'Quantity & Price'})).toBeDisabled();
  await press('button', 'Next Step');
  await type(/^Unit Price/, '15');
  await press('button', 'Next Step');
  await press('button', 'Submit');
  expect(added).toMatchObject([
    {
      makeTypeName: '门头招牌',
      content: 'Shop front',
      width: 1.2,
      height: 0.8,
      specification: '1.2mx0.8m',
      totalAmount: '2.88m²',
      cost: '43.2',
    },
  ]);
});

test('the last two steps show the same quantity and price, whichever of them was changed', async () => {
  await priceSign();
  await type(/^Content/, 'Shop front');
  await type(/^Quantity/, '2');
  await type(/^Unit Price/, '5');
  await press('tab', 'Pricing Type');
  await press('tab', 'Quantity & Price');
  expect(await screen.findByDisplayValue('12')).toBeVisible();
  expect(screen.getByDisplayValue('105')).toBeVisible();
  await type(/^Quantity/, '0');
  await press('tab', 'Pricing Type');
  expect(screen.getByRole('tab', {name: 'Confirm Info'})).toBeDisabled();
  await press('tab', 'Quantity & Price');
  await press('button', 'Next Step');
  await press('button', 'Submit');
  expect(added).toMatchObject([{content: 'Shop front', amount: '120', price: '105', cost: '75600'}]);
});

test('a size keeps its unit, and the producer a share of the amount, when the item is priced another way', async () => {
  await priceSign({innerBusi: 'Y'});
  await press('tab', 'Pricing Type');
  await press('checkbox', 'Perimeter');
  await press('button', 'Next Step');
  await press('button', 'Inner Transaction');
  await press('button', 'Producing Account Set');
  await press('checkbox', '');
  await type(/^Internal Share/, '10');
  await press('button', 'Submit');
  await press('button', 'Next Step');
  await press('button', 'Submit');
  expect(added).toMatchObject([
    {width: 3, lengthType: 'm', totalAmount: '1000cm', cost: '10000', innerBusi: {innerCost: '1000'}},
  ]);
});

test.each([
  ['that says all leads to the end', /^不锈钢发光字/, 'Confirm Info'],
  ['without a size has it asked for', /^亚克力灯箱/, 'Specification'],
])('a standard price %s', async (_, makeTypeName, name) => {
  await begin('fromStandardPrice');
  const [price] = await screen.findAllByRole('button', {name: makeTypeName});
  await userEvent.press(price!);
  expect(await screen.findByRole('tab', {name, selected: true})).toBeOnTheScreen();
});

test('earlier items come back together, as new ones, in the order in which they were chosen', async () => {
  await begin('fromHistory');
  const [first, second] = await screen.findAllByRole('checkbox');
  const names = [second, first].map((card) => card!.props.accessibilityLabel as string);
  await userEvent.press(second!);
  await userEvent.press(first!);
  await press('button', 'Confirm');
  expect(names).toEqual(added?.map(({makeTypeName}) => expect.stringContaining(makeTypeName!)));
  expect(added?.map(({id}) => id)).toEqual([undefined, undefined]);
});

test.each([
  ['the boss', undefined, true],
  ['who may see no amounts of orders', 'production', false],
])('%s sees the prices of earlier items: %s', async (_, account, seesPrices) => {
  await begin('fromHistory', account);
  await screen.findAllByRole('checkbox');
  expect(screen.queryAllByText(/¥/).length > 0).toBe(seesPrices);
  await userEvent.press(screen.getAllByRole('checkbox')[0]!);
  await press('button', 'Confirm');
  // The document to which they are added shows its amounts.
  expect([added?.[0]?.price, added?.[0]?.cost].every(Boolean)).toBe(seesPrices);
  expect(added?.[0]?.amount).toBeTruthy();
});

test('who may see no amounts of orders can correct the price that they have typed', async () => {
  await logIn(company(), 'production');
  const form = new OrderItemsForm({itemsValue: {items: [{makeTypeName: 'Banner', price: '77', cost: '77'}]}});
  renderScreen(<FormView form={form} />, routes);
  await press('button', 'Add New');
  await press('checkbox', '\\s*导视牌');
  await press('button', 'Next Step');
  await type(/^Quantity/, '2');
  await type(/^Unit Price/, '15');
  await press('button', 'Next Step');
  await press('button', 'Submit');
  await press('button', '导视牌');
  await type(/^Unit Price/, '0');
  await press('button', 'Submit');
  expect(await screen.findByText(/300/)).toBeVisible();
  expect(screen.queryByText(/77/)).toBeNull();
});

test.each<[string, OrderItemValues, boolean]>([
  ['pieces with a unit', {priceType: 'AMOUNT', unit: '个'}, true],
  ['pieces without one', {priceType: 'AMOUNT', width: 1, height: 1, lengthType: 'm'}, false],
  ['a whole size', {priceType: 'AREA', width: 1, height: 1, lengthType: 'm'}, true],
  ['one side', {priceType: 'LENG_M', width: 1, height: 0, lengthType: 'm'}, false],
  ['no price type', {unit: '个', width: 1, height: 1, lengthType: 'm'}, false],
])('whether a price says enough: %s', (_, item, expected) => {
  expect(checkIfTheItemFormValuesIsComplete(item)).toBe(expected);
});
