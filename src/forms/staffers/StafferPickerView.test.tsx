import {screen, userEvent} from '@testing-library/react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {stored} from '@/core/state/stored';
import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {StafferPickerView} from './StafferPickerView';

const company = sampleCompany();
const onPressStaffer = jest.fn();
const remember = (...ids: number[]) =>
  stored.stafferPickHistory.set(
    ids.map((id) => ({id, stafferName: `Staffer ${id}`})),
    LoginDataServiceUtils.getUserUniqueId(),
  );
beforeEach(async () => {
  await logIn(company());
  await remember();
});

const open = (props?: Partial<Parameters<typeof StafferPickerView>[0]>) =>
  renderScreen(<StafferPickerView onPressStaffer={onPressStaffer} {...props} />);
const search = async (text: string) => {
  const box = screen.getByPlaceholderText('Search');
  await userEvent.clear(box);
  await userEvent.type(box, text, {submitEditing: true});
};

test('leads down through the departments; a pick is remembered', async () => {
  open({selectedStaffers: [{id: 105}]});
  await press('button', 'Sales');
  expect(await screen.findByRole('checkbox', {name: '王芳'})).not.toBeChecked();
  await press('button', 'Key Accounts');
  expect(await screen.findByRole('checkbox', {name: '赵敏'})).toBeChecked();
  await press('checkbox', '李强');
  expect(onPressStaffer).toHaveBeenCalledWith(expect.objectContaining({id: 104, stafferName: '李强'}));

  await press('button', 'Back to Previous');
  await press('button', 'Back to Previous');
  expect(await screen.findByRole('checkbox', {name: '李强'})).toBeOnTheScreen();
  expect(company().requests(ServerEndpoints.stafferList)).toHaveLength(2);
});

test('searches the whole company, and returns to the department from which the search began', async () => {
  open({initialDepartment: {id: 5}});
  expect(await screen.findByRole('checkbox', {name: '孙丽'})).toBeOnTheScreen();
  await search(' 马 ');
  await press('checkbox', '马俊\\(Printing Workshop\\)');
  expect(onPressStaffer).toHaveBeenLastCalledWith(expect.objectContaining({stafferName: '马俊'}));
  await search('   ');
  expect(await screen.findByRole('checkbox', {name: '孙丽'})).toBeOnTheScreen();
  await press('button', 'Back to Previous');
  expect(await screen.findByRole('button', {name: 'Sales'})).toBeOnTheScreen();
});

test('shows the user once, and three of those picked before until there is a wish for more', async () => {
  await remember(1, 101, 2, 3, 4);
  open({selectedStaffers: [{id: 101}]});
  await press('button', 'Expand History');
  const people = () => screen.getAllByRole('checkbox');
  expect(people()).toHaveLength(5);
  expect(screen.getByRole('checkbox', {name: '陈建国'})).toBeChecked();
  await press('button', 'Collapse History');
  expect(people()).toHaveLength(4);
});

test('a user who is not on the staff has a row without a name, and is never the chosen one', async () => {
  const {loginData} = TLLoginDataService;
  if (loginData) await TLLoginDataService.update({...loginData, stafferId: 0, stafferName: ''});
  open({selectedStaffers: [{id: 0}]});
  await screen.findByRole('button', {name: 'Sales'});
  expect(screen.getByRole('checkbox', {name: 'Anonymous'})).not.toBeChecked();
});

test('a department that fails to load says why, and the others can still be reached', async () => {
  open();
  await screen.findByRole('button', {name: 'Design Office'});
  company().addFault({
    path: ServerEndpoints.stafferList,
    envelope: {code: 500, msg: 'No staff today'},
    times: 1,
  });
  await press('button', 'Sales');
  expect(await screen.findByRole('alert', {name: 'No staff today'})).toBeOnTheScreen();
  await press('button', 'Overseas Sales');
  expect(await screen.findByRole('checkbox', {name: 'Emma Clarke'})).toBeOnTheScreen();
});
