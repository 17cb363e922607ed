import {act, screen, userEvent, waitFor} from '@testing-library/react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {TLMyDepartmentService} from '@/core/state/TLMyDepartmentService';
import {registerFigureDetails} from '@/modules/figureDetails';
import {ToastService} from '@/ui/toasts/ToastService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {RoleSummary} from './RoleSummary';

const company = sampleCompany();
const openDetails = jest.fn();
registerFigureDetails({XiaoShouChanZhiMingXi: openDetails, KeHuXiaoShouPaiHang: openDetails});
beforeEach(() => openDetails.mockClear());

const output = ServerEndpoints.queryDepartmentOutputValue;
const achievement = ServerEndpoints.queryDepartmentAchievement;
const answer = (path: string, data: object) =>
  company().addFault({path, status: 200, envelope: {code: 200, data}});
const sent = (path: string) =>
  company()
    .requests(path)
    .map(({body}) => body);
const figure = (label: string) => screen.findByRole('button', {name: label});

const show = (code: string, timestamp = '2026-12-23 08:00:00') =>
  renderScreen(<RoleSummary role={{code}} timestamp={timestamp} />);

test('a salesperson sees their own figures in whole numbers', async () => {
  await logIn(company(), 'sales');
  answer(output, {monthOutputValueSum: 1234.5, todayOutputValueSum: 0});
  answer(achievement, {monthAchievementCostSum: 99.4});
  show('XSY');
  expect(await figure('Personal Output (Monthly) 1235')).toBeVisible();
  expect(await figure('Personal Output (Today) 0')).toBeVisible();
  expect(await figure('Personal Achievement (Monthly) 99')).toBeVisible();
  expect(await figure('Personal Achievement (Today) 0')).toBeVisible();
  const tallySetIds = '1,2,3';
  expect(sent(output)).toEqual([{sysCode: 'kalo', userId: 4, tallySetIds, roleType: 'XSY'}]);
  expect(sent(achievement)).toEqual([{tallySetIds, roleType: 'XSY'}]);
  await userEvent.press(await figure('Personal Achievement (Monthly) 99'));
  expect(openDetails.mock.calls).toMatchObject([
    [{}, {initialParams: {roleType: 'XSY', eventType: 'ORDER_CUSTOMER_COUNT'}}],
  ]);
});

test('a new department asks once more; a figure that didn’t come is no zero', async () => {
  await logIn(company(), 'salesmanager');
  answer(output, {monthOutputValueSum: 1234.5, todayOutputValueSum: null});
  const {unmount} = show('XSFZR');
  expect(await figure('Department Output (This Month) 1234.5')).toBeVisible();
  expect(await figure('Department Output (Today) 0')).toBeVisible();
  await act(() => TLMyDepartmentService.setDepartment('user', {label: '大客户组', value: 3}));
  expect(await screen.findByText('Current Query Department: 大客户组')).toBeVisible();
  await waitFor(() => expect(sent(output)).toMatchObject([{departmentId: 2}, {departmentId: 3}]));
  await press('button', 'Department Output .This Month. 1234.5');
  expect(openDetails.mock.calls).toMatchObject([
    [
      {},
      {roleCode: 'XSFZR', initialParams: {originType: 'HOME', departmentId: 3, departmentName: '大客户组'}},
    ],
  ]);
  unmount();

  company().clearFaults();
  company().addFault({path: output, status: 500});
  show('XSFZR', '2026-12-23 08:00:01');
  expect(await figure('Department Output (This Month) --')).toBeVisible();
});

test('a list that this version doesn’t have says so', async () => {
  const notice = jest.spyOn(ToastService, 'show').mockImplementation();
  await logIn(company(), 'worker');
  answer(output, {todayOutputValueSum: 5});
  show('SCY');
  await userEvent.press(await figure('Personal Output (Today) 5'));
  expect(notice.mock.calls).toMatchObject([
    [{message: expect.stringContaining('Output Details is not available')}],
  ]);
});
