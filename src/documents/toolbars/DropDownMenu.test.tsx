import {render, screen, userEvent, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import type {Params} from '@/core/net/SimpleHTTPService';
import {DropDownMenuConfig, DropDownMenuItem} from '../filters/DropDownMenuConfig';
import {DropDownMenu} from './DropDownMenu';
import {placeBeside} from './DropDownMenuModal';

const {measureInWindow} = jest.requireActual<{default: {measureInWindow: jest.Mock}}>(
  '@react-native/jest-preset/jest/MockNativeMethods',
).default;

const all = new DropDownMenuItem('All', {storehouseId: undefined}, true);
const main = new DropDownMenuItem('Main', {storehouseId: 1, storehouseName: 'Main'});
const warehouses = new DropDownMenuConfig('Warehouse', [
  all,
  main,
  new DropDownMenuItem('Main again', {storehouseId: 1}),
]);

/** Answers each request only when the test says so. */
class AsyncConfig extends DropDownMenuConfig {
  override haveToGetDataAsync = true;
  requests: {resolve: (items: DropDownMenuItem[]) => void; reject: (error: Error) => void}[] = [];

  override getDataAsync() {
    return new Promise<DropDownMenuItem[]>((resolve, reject) => {
      this.requests.push({resolve, reject});
    });
  }
}

let picked: Params | undefined;
function List({config, start}: {config: DropDownMenuConfig; start?: Params}) {
  const [params, setParams] = useState(start);
  const change = (next: Params) => {
    picked = next;
    setParams(next);
  };
  return <DropDownMenu config={config} params={params} onChangeParams={change} />;
}

beforeEach(() => {
  measureInWindow.mockImplementation((done: (...box: number[]) => void) => done(12, 60, 100, 38));
});

const menu = () => screen.getByRole('combobox', {includeHiddenElements: true});
const open = () => userEvent.press(menu());
const close = () => userEvent.press(screen.getByRole('option', {selected: true}));
const entry = (name: string) => screen.findByRole('option', {name});

test.each([
  ['a parameter that the entry clears may be missing', {page: 2}, 'All'],
  ['the first of several', {storehouseId: 1}, 'Main'],
  ['by its id, whatever it is called', {storehouseId: 1, storehouseName: 'Main building'}, 'Main'],
  ['a text is no number', {storehouseId: '1'}, 'Please select'],
  ['nothing without parameters', undefined, 'Please select'],
])('shows what the parameters hold: %s', (_, start, name) => {
  render(<List config={warehouses} start={start} />);
  expect(menu()).toHaveAccessibleName(`Warehouse: ${name}`);
});

test('a picked entry is laid over the parameters and closes the menu', async () => {
  render(<List config={warehouses} start={{storehouseId: 1, page: 2}} />);
  await open();
  expect(menu()).toBeExpanded();
  expect(await entry('Main')).toBeSelected();
  await userEvent.press(await entry('All'));
  expect(picked).toEqual({storehouseId: undefined, page: 2});
  expect(menu()).toBeCollapsed();
  expect(screen.queryByRole('option')).toBeNull();
});

test('asks for more entries at the first opening, and again only after a failure', async () => {
  const config = new AsyncConfig('Warehouse', [all]);
  render(<List config={config} start={{}} />);
  expect(config.requests).toHaveLength(0);
  await open();
  expect(screen.queryByRole('option')).toBeNull(); // a spinner stands there
  config.requests[0]?.reject(new Error('No connection'));
  expect(await screen.findByText('No connection')).toBeVisible();
  await close();

  await open();
  expect(screen.queryByText('No connection')).toBeNull();
  config.requests[1]?.resolve([all, main]);
  await userEvent.press(await entry('Main'));
  await open();
  expect(await entry('Main')).toBeSelected();
  expect(config.requests).toHaveLength(2);
});

test('no answer keeps the entries there were, and a late one changes no other menu', async () => {
  const config = new AsyncConfig('Warehouse', [all]);
  const {rerender} = render(<List config={config} start={{}} />);
  await open();
  config.requests[0]?.resolve([]);
  expect(await entry('All')).toBeVisible();

  const late = new AsyncConfig('Area', [all]);
  rerender(<List config={late} />);
  expect(menu()).toBeCollapsed();
  await open();
  rerender(<List config={warehouses} />);
  late.requests[0]?.resolve([main]);
  await open();
  await waitFor(() => expect(screen.getAllByRole('option')).toHaveLength(3));
});

test.each([
  ['near the top', 60, {side: {top: 99}, maxHeight: 481}],
  ['with equal room', 331, {side: {top: 370}, maxHeight: 264}],
  ['near the bottom', 640, {side: {top: 0, height: 634, justifyContent: 'flex-end'}, maxHeight: 512}],
])('stands right beside the box, where there is more room: %s', (_, top, place) => {
  expect(placeBeside(top, 38, 700)).toMatchObject(place);
});
