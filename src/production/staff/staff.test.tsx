import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {ShengChanRenYuanZhiXingGuanLiScreen} from './ShengChanRenYuanZhiXingGuanLiScreen';

const SWITCH = ServerEndpoints.shengChanRenYuanZhiXingGuanLiJieDan;
const company = sampleCompany();

beforeEach(async () => {
  await logIn(company());
  const params = {initialStatus: 'accepting_orders'};
  const props = {route: {params}} as ComponentProps<typeof ShengChanRenYuanZhiXingGuanLiScreen>;
  renderScreen(<ShengChanRenYuanZhiXingGuanLiScreen {...props} />);
});

test('a process that can not be switched says so, by its name, and stays as it was', async () => {
  company().addFault({path: SWITCH, envelope: {code: 500, msg: 'He is at work on it'}});
  const [process] = await screen.findAllByRole('switch', {checked: true});
  const count = screen.getAllByRole('switch', {checked: true}).length;
  fireEvent.press(process!);
  expect(await screen.findByText('He is at work on it')).toBeVisible();
  expect(
    screen.getByText(new RegExp(`^Could Not Switch ${process!.props.accessibilityLabel} for .`)),
  ).toBeVisible();
  await press('button', 'OK');
  expect(screen.getAllByRole('switch', {checked: true})).toHaveLength(count);
});

test('a switched process changes its row; who stops taking tasks leaves the tab', async () => {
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
