import {NavigationContainer} from '@react-navigation/native';
import {QueryClientProvider} from '@tanstack/react-query';
import {act, render, screen, userEvent} from '@testing-library/react-native';
import {FlatList, RefreshControl} from 'react-native';
import type {Params} from '@/core/net/SimpleHTTPService';
import {createQueryCacheClient} from '@/core/query/createQueryCacheClient';
import type {PickerValue} from '@/core/util/PickerValue';
import {Picker, type PickerPage} from './Picker';
import {PickerView} from './PickerView';

const rows = Array.from({length: 5}, (_, row) => ({label: `Unit ${row + 1}`, value: row + 1}));

class UnitPicker extends Picker {
  name = 'UnitPicker';
  asked: Params[] = [];
  error?: Error;

  override async getValues(params: Params): Promise<PickerPage> {
    this.asked.push(params);
    if (this.error) throw this.error;
    const {
      pageNum,
      pageSize,
      searchKey = '',
    } = params as {pageNum: number; pageSize: number; searchKey?: string};
    const found = rows.filter(({label}) => label.includes(searchKey));
    return {
      data: found.slice((pageNum - 1) * pageSize, pageNum * pageSize),
      hasNextPage: found.length > pageNum * pageSize,
    };
  }
}

const onValuePressed = jest.fn();
const onChangeValues = jest.fn();
const view = (picker: Picker, selectedValues?: PickerValue[], params?: Params) => (
  <QueryClientProvider client={client}>
    <NavigationContainer>
      <PickerView {...{picker, params, selectedValues, onValuePressed, onChangeValues}} />
    </NavigationContainer>
  </QueryClientProvider>
);
let client = createQueryCacheClient();
beforeEach(() => {
  client = createQueryCacheClient();
});

test('loads page by page, ticks by loose equality and tells what it has', async () => {
  const picker = new UnitPicker({pageSize: 3});
  render(view(picker, [{value: '2'}]));
  expect(await screen.findByRole('checkbox', {name: 'Unit 2', checked: true})).toBeOnTheScreen();
  expect(screen.getByRole('checkbox', {name: 'Unit 1', checked: false})).toBeOnTheScreen();
  expect(screen.queryByRole('search')).toBeNull();

  picker.error = new Error('No answer');
  await act(async () => screen.UNSAFE_getByType(FlatList).props.onEndReached());
  const retry = await screen.findByRole('button', {name: /^No answer/});
  picker.error = undefined;
  await userEvent.press(retry);
  await userEvent.press(await screen.findByRole('checkbox', {name: 'Unit 5'}));
  expect(onValuePressed).toHaveBeenCalledWith(rows[4]);
  expect(onChangeValues).toHaveBeenLastCalledWith(rows);
  await act(async () => screen.UNSAFE_getByType(FlatList).props.onEndReached());
  expect(picker.asked).toEqual([
    {pageSize: 3, pageNum: 1},
    {pageSize: 3, pageNum: 2},
    {pageSize: 3, pageNum: 2},
  ]);
});

test('searches from the first page, with what the screen asked for', async () => {
  const picker = new UnitPicker({searchConfig: {placeholder: 'Name'}});
  const params = {pageSize: 50};
  render(view(picker, [], params));
  await screen.findByText('Unit 1');
  await userEvent.type(screen.getByLabelText('Name'), ' 3 ');
  expect(await screen.findByText('Unit 3')).toBeOnTheScreen();
  expect(screen.queryByText('Unit 1')).toBeNull();
  expect(picker.asked).toEqual([
    {pageSize: 50, pageNum: 1},
    {pageSize: 50, pageNum: 1, searchKey: '3'},
  ]);

  await userEvent.press(screen.getByRole('button', {name: 'Clear'}));
  expect(await screen.findByText('Unit 1')).toBeOnTheScreen();
  expect(picker.asked.at(-1)).toEqual({pageSize: 50, pageNum: 1, searchKey: undefined});
});

test('a list that fails says why, and loads again when it is pulled', async () => {
  const picker = new UnitPicker();
  picker.error = new Error('No answer');
  render(view(picker));
  expect(await screen.findByRole('alert', {name: 'No answer'})).toBeOnTheScreen();
  picker.error = undefined;
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(await screen.findByText('Unit 1')).toBeOnTheScreen();
});
