import {act, screen, userEvent, waitFor} from '@testing-library/react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {logoutHasFinished} from '@/core/state/logout';
import {stored} from '@/core/state/stored';
import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {UserAvatarService} from '@/core/state/UserAvatarService';
import {ImageCropPickerUtils} from '@/core/files/ImageCropPickerUtils';
import {PermissionService} from '@/core/files/PermissionService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {phoneUploads} from '../../../tests/phoneUploads';
import {press, renderScreen} from '../../../tests/renderScreen';
import {takenPhoto} from '../../../tests/takenPhoto';
import {EditQueryTallysetScreen} from './EditQueryTallysetScreen';
import {EditUserScreen} from './EditUserScreen';
import {getSortedOperations} from './getSortedOperations';
import {ModifyPasswordScreen} from './ModifyPasswordScreen';

const company = sampleCompany();

afterEach(() => jest.restoreAllMocks());

describe('the password', () => {
  const open = async () => {
    await logIn(company());
    TLLoginStatusService.status = 'login';
    await stored.password.set('123456');
    renderScreen(<ModifyPasswordScreen />);
  };
  const change = async (current: string, next: string, again = next) => {
    const typed = {'Current Password': current, 'New Password': next, 'Confirm Password': again};
    for (const [name, text] of Object.entries(typed)) {
      await userEvent.clear(screen.getByLabelText(name));
      await userEvent.type(screen.getByLabelText(name), text);
    }
    await press('button', 'Change Password');
  };
  const requests = () => company().requests(ServerEndpoints.modifyPassword);

  test('is changed, forgotten by the phone, and asked for again', async () => {
    await open();
    jest.spyOn(stored.password, 'remove').mockRejectedValueOnce(new Error('The key chain is locked'));
    await change('123456', ' secret ');
    await waitFor(() => expect(TLLoginStatusService.status).toBe('logout'));
    await act(logoutHasFinished);
    expect(TLLoginDataService.loginData).toBeUndefined();
    expect(requests()).toMatchObject([{body: {password: 'secret', oldPassword: '123456'}}]);
    expect(requests()[0]?.headers).not.toHaveProperty('accept-terminal-type');
    await expect(logIn(company())).rejects.toThrow('Wrong account or password');
  });

  test('stays when the server refuses, and the form keeps what was typed', async () => {
    await open();
    await change('wrong', 'secret');
    expect(await screen.findByText('原密码错误')).toBeOnTheScreen();
    expect(TLLoginStatusService.status).toBe('login');
    expect(await stored.password.get()).toBe('123456');
    expect(screen.getByLabelText('New Password')).toHaveDisplayValue('secret');
  });

  test('may have been changed when the answer is lost', async () => {
    await open();
    company().addFault({path: ServerEndpoints.modifyPassword, drop: true});
    await change('123456', 'secret');
    expect(await screen.findByText(/may have been changed/)).toBeOnTheScreen();
    expect(TLLoginStatusService.status).toBe('login');
  });

  test.each([
    ['is too short', '12345', '12345', 'New Password cannot be less than 6 characters!'],
    ['was typed in two ways', 'secret', 'secrets', 'Does not match new password!'],
  ])('is not sent when it %s', async (_, next, again, message) => {
    await open();
    await change('123456', next, again);
    expect(await screen.findByText(message)).toBeOnTheScreen();
    expect(requests()).toHaveLength(0);
  });
});

test('the account ends only when the server has deleted it', async () => {
  await logIn(company());
  TLLoginStatusService.status = 'login';
  renderScreen(<EditUserScreen />);
  const logOff = async () => {
    await press('button', 'Delete Account');
    await press('button', 'OK');
  };
  company().addFault({
    path: ServerEndpoints.logoff,
    envelope: {code: 500, msg: 'The last boss stays'},
    times: 1,
  });
  await logOff();
  expect(await screen.findByText('The last boss stays')).toBeOnTheScreen();
  expect(TLLoginDataService.loginData).toBeDefined();
  await press('button', 'OK');
  await logOff();
  await waitFor(() => expect(TLLoginStatusService.status).toBe('logout'));
  expect(TLLoginDataService.loginData).toBeUndefined();
});

describe('the avatar', () => {
  phoneUploads();

  test('is uploaded, told to the server and shown', async () => {
    await logIn(company());
    jest.spyOn(PermissionService, 'check').mockResolvedValue('granted');
    const pick = jest.spyOn(ImageCropPickerUtils, 'openPicker').mockResolvedValue([takenPhoto('me.jpg')]);
    renderScreen(<EditUserScreen />);
    await press('button', 'Avatar');
    await press('button', 'Choose from');
    await waitFor(() => expect(UserAvatarService.avatarUrl).toMatch(/\/upload\/\d+\.jpg$/));
    expect(pick).toHaveBeenCalledWith(expect.objectContaining({cropping: true, width: 210, height: 210}));
    const {avatar} = TLLoginDataService.loginData ?? {};
    expect(company().company.staffer(LoginDataServiceUtils.getStafferId())?.headImage).toBe(avatar);
  });
});

test('lists cover the tally sets that are chosen, in their own order, and never none', async () => {
  await logIn(company());
  renderScreen(<EditQueryTallysetScreen />);
  const [first, second, third] = TLTallySetService.allTallySet;
  const names = [third, first, second].map((tallySet) => tallySet?.name ?? '');
  for (const name of names) await press('checkbox', name);
  expect(screen.getByRole('button', {name: 'Confirm'})).toBeDisabled();
  for (const name of names.slice(0, 2)) await press('checkbox', name);
  await press('button', 'Confirm');
  await waitFor(() => expect(TLTallySetService.activeTallySet).toEqual([first, third]));
});

test('privileges stand under their heading; those of a lower level or without one under "Other"', async () => {
  const privilege = (id: number, pid: number) => ({id, pid, code: `P${id}`, name: `${id}`, enabled: 'Y'});
  jest
    .spyOn(LoginDataServiceUtils, 'getAllOperations')
    .mockReturnValue([privilege(3, 1), privilege(1, 0), privilege(4, 3), privilege(2, 0), privilege(5, 99)]);
  expect(getSortedOperations().map(({name}) => name)).toEqual(['1', '3', '2', 'Other', '4', '5']);
});
