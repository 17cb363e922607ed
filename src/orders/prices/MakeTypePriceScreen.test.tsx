import {act, screen, userEvent} from '@testing-library/react-native';
import {useState} from 'react';
import {Pressable, RefreshControl, Text} from 'react-native';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {documentRoutes} from '@/documents/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {orderRoutes} from '../routes';
import type {MakeTypePriceScreenParams} from './MakeTypePriceScreen';
import type {PriceItem} from './PriceItem';

const company = sampleCompany();
const asked = () =>
  company()
    .requests('/v1/api/est/price/list/page')
    .map(({body}) => body);

function Opener({wantsPrice, ...params}: MakeTypePriceScreenParams & {wantsPrice?: boolean}) {
  const open = useOpenScreen();
  const [queryKey] = useState(['Opener']);
  const [price, setPrice] = useState<PriceItem>();
  useScreenCallbackData<PriceItem>(queryKey, setPrice);
  return (
    <Pressable
      role="button"
      onPress={() => open('MakeTypePrice', {...params, queryKey: wantsPrice ? queryKey : undefined})}
    >
      <Text>{price ? `Got ${price.makeTypeName}` : 'Look up'}</Text>
    </Pressable>
  );
}

async function lookUp(params: Parameters<typeof Opener>[0]) {
  await logIn(company());
  renderScreen(<Opener {...params} />, [...documentRoutes, ...orderRoutes]);
  await press('button', 'Look up');
}

test('a customer is chosen first, then a price, which opens', async () => {
  await lookUp({priceType: 'EST'});
  expect(await screen.findByText('Customer Price')).toBeOnTheScreen();
  await press('button', 'KH');
  const [price] = await screen.findAllByRole('button', {name: /^不锈钢发光字/});
  expect(asked()).toMatchObject([{priceType: 'EST', estType: 'CLIENT', estId: expect.any(Number)}]);
  await userEvent.press(price!);
  expect(await screen.findByText('Price Details')).toBeOnTheScreen();
});

test('the standard price book is found by itself, also at a second try, and the price handed back', async () => {
  company().addFault({path: '/v1/api/price/guide/list', status: 500, times: 1});
  await lookUp({priceType: 'STA', useSystemPriceBook: true, wantsPrice: true});
  await screen.findByRole('alert');
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  const [price] = await screen.findAllByRole('button', {name: /^不锈钢发光字/});
  await userEvent.press(price!);
  expect(await screen.findByText('Got 不锈钢发光字')).toBeOnTheScreen();
  expect(asked()).toMatchObject([{priceType: 'STA', estId: 1}]);
});
