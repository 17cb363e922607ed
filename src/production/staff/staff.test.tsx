import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {ShengChanRenYuanZhiXingGuanLiScreen} from './ShengChanRenYuanZhiXingGuanLiScreen';

const SWITCH = ServerEndpoints.shengChanRenYuanZhiXingGuanLiJieDan;
const COUNTS = ServerEndpoints.shengChanRenYuanZhiXingGuanLiListSummary;
const company = sampleCompany();

beforeEach(async () => {
  await logIn(company());
  const params = {initialStatus: 'accepting_orders'};
  const props = {route: {params}} as ComponentProps<typeof ShengChanRenYuanZhiXingGuanLiScreen>;
  renderScreen(<ShengChanRenYuanZhiXingGuanLiScreen {...props} />);
});

/** By their texts: to look for roles takes long in so large a list. */
const countSwitchedOn = () => screen.getAllByText('Enabled').length;

test('a process that can not be switched says so, by its name, and stays as it was', async () => {
  company().addFault({path: SWITCH, envelope: {code: 500, msg: 'Somebody is at work on it'}});
  const [process] = await screen.findAllByText('Enabled');
  const count = countSwitchedOn();
  fireEvent.press(process!);
  expect(await screen.findByText('Somebody is at work on it')).toBeVisible();
  expect(screen.getByText(/^Could Not Switch .+ for ./)).toBeVisible();
  await press('button', 'OK');
  expect(countSwitchedOn()).toBe(count);
});

test('a switched process changes its row; who stops taking tasks leaves the tab', async () => {
  const [process] = await screen.findAllByText('Enabled');
  const count = countSwitchedOn();
  fireEvent.press(process!);
  await waitFor(() => expect(countSwitchedOn()).toBe(count - 1));
  expect(company().requests(SWITCH)[0]?.body).toMatchObject({stat: 'N', procId: expect.any(Number)});

  const [, ...people] = screen.getAllByText('Stop Accepting'); // the first is a tab
  fireEvent.press(people[0]!);
  await waitFor(() => expect(screen.getAllByText('Stop Accepting').length).toBe(people.length));
  await waitFor(() => expect(company().requests(COUNTS)).toHaveLength(2));
});
