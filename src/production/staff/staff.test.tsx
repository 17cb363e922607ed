import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {ShengChanRenYuanZhiXingGuanLiScreen} from './ShengChanRenYuanZhiXingGuanLiScreen';

const SWITCH = ServerEndpoints.shengChanRenYuanZhiXingGuanLiJieDan;
const company = sampleCompany();

test('a switched process changes its row; who stops taking tasks leaves the tab', async () => {
  await logIn(company());
  const params = {initialStatus: 'accepting_orders'};
  const props = {route: {params}} as ComponentProps<typeof ShengChanRenYuanZhiXingGuanLiScreen>;
  renderScreen(<ShengChanRenYuanZhiXingGuanLiScreen {...props} />);

  const [process] = await screen.findAllByRole('switch', {checked: true});
  const count = screen.getAllByRole('switch', {checked: true}).length;
  fireEvent.press(process!);
  await waitFor(() => expect(screen.getAllByRole('switch', {checked: true})).toHaveLength(count - 1));
  expect(company().requests(SWITCH)[0]?.body).toMatchObject({stat: 'N', procId: expect.any(Number)});

  const people = screen.getAllByRole('button', {name: 'Stop Accepting'}).length;
  await press('button', 'Stop Accepting');
  await waitFor(() =>
    expect(screen.queryAllByRole('button', {name: 'Stop Accepting'})).toHaveLength(people - 1),
  );
});
