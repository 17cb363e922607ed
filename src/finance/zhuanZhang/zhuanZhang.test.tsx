import {act, screen, userEvent} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {documentRoutes} from '@/documents/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {CreateZhuanZhangQuKuanDanScreen} from './CreateZhuanZhangQuKuanDan';

const company = sampleCompany();

test('money is moved between two accounts of the tally set, under a number typed by hand', async () => {
  company().changeServer({codeRules: {TRANSFER_BILL: 'MANUAL'}});
  await logIn(company());
  renderScreen(<CreateZhuanZhangQuKuanDanScreen route={{params: undefined}} />, documentRoutes);
  await press('checkbox', '工商银行');
  await screen.findByRole('tab', {name: 'Deposit Account', selected: true});
  expect(screen.queryByText(/HSBC/)).toBeNull(); // of another tally set
  await press('checkbox', 'Cash');
  await userEvent.type(await screen.findByLabelText(/Bill Number/), 'ZZ-1');
  await userEvent.type(screen.getByLabelText(/^Transfer Amount/), '500');
  await press('button', 'Save');
  expect(await screen.findByText('Not Examined')).toBeVisible();
  expect(company().requests(ServerEndpoints.saveOrUpdateZhuanZhangQuKuanDan)[0]?.body).toMatchObject({
    billCode: 'ZZ-1',
    generateRule: 'MANUAL',
    fromAccountId: 1,
    toAccountId: 4,
    tallySetId: 1,
    cost: 500,
  });
});

test('nobody can choose accounts before the tally set is known', async () => {
  await logIn(company());
  const path = ServerEndpoints.TarselSettingListPage;
  company().addFault({path, envelope: {code: 500, msg: 'Too busy'}, times: 1});
  renderScreen(<CreateZhuanZhangQuKuanDanScreen route={{params: undefined}} />, documentRoutes);
  expect(await screen.findByText('Too busy')).toBeVisible();
  expect(screen.queryByRole('tab')).toBeNull();
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(await screen.findByRole('tab', {name: 'Withdrawal Account', selected: true})).toBeVisible();
});
