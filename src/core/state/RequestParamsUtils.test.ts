import {QueryClientProvider} from '@tanstack/react-query';
import {renderHook, waitFor} from '@testing-library/react-native';
import {createElement, type PropsWithChildren} from 'react';
import {sampleCompany} from '../../../tests/company';
import type {DateFlag} from '../dates/dateFlags';
import {createHTTPTask} from '../net/createHTTPTask';
import {ServerEndpoints} from '../net/ServerEndpoints';
import {TLHTTPService} from '../net/TLHTTPService';
import {createQueryCacheClient} from '../query/createQueryCacheClient';
import type {LoginData} from './LoginData';
import {OperationService} from './OperationService';
import {RequestParamsUtils} from './RequestParamsUtils';
import {SystemConfigService} from './SystemConfigService';
import {TLLoginDataService} from './TLLoginDataService';
import {TLMyDepartmentService} from './TLMyDepartmentService';
import {getTLSettings, useCurrentTLSettingQuery, type TLSettingEventType} from './TLSettings';
import {TLTallySetService} from './TLTallySetService';

describe('list defaults', () => {
  const sets = ['A', 'B', 'C'].map((name, index) => ({id: index + 3, name}));

  test('cover the active tally sets and the chosen department', async () => {
    await TLTallySetService.load('user', sets);
    await TLTallySetService.setActiveTallySet('user', [sets[1]!, sets[2]!]);
    const ask = () => RequestParamsUtils.getDocumentListDefaultParams('tallyset', 'myDepartment');
    expect(ask()).toEqual({tallySetIds: '4,5', tallySet: 'B,C', departmentId: 0, departmentName: ''});
    await TLMyDepartmentService.setDepartment('user', {label: 'Sales', value: 4});
    expect(ask()).toMatchObject({departmentId: 4, departmentName: 'Sales'});
  });

  test('name one tally set, the first of all where none is active; the later tag counts', async () => {
    const ask = () =>
      RequestParamsUtils.getDocumentListDefaultParams(
        'examined',
        'tallyset',
        'tallyset_single',
        'notExamined',
      );
    expect(ask()).toEqual({examined: 'N', tallySetIds: 4, tallySet: 'B'});
    await TLTallySetService.setActiveTallySet('user', []);
    expect(ask()).toMatchObject({tallySetIds: 3, tallySet: 'A'});
  });
});

describe('a date range on 20 May 2026', () => {
  beforeEach(() => jest.useFakeTimers({now: new Date(2026, 4, 20, 15)}));
  afterEach(() => jest.useRealTimers());

  test.each<[string, DateFlag, number | undefined, number | undefined, (string | undefined)[]]>([
    ['is cut to the days that the user may see', 'last_90_days', 30, undefined, ['2026-04-20', '2026-05-20']],
    ['moves up to today from further back', 'last_year', 30, undefined, ['2026-04-20', '2026-05-20']],
    ['stays whole up to the very limit', 'this_month', 19, undefined, ['2026-05-01', '2026-05-31']],
    ['is cut from one day more', 'this_month', 18, undefined, ['2026-05-02', '2026-05-20']],
    ['in the future stays', 'tomorrow', 30, undefined, ['2026-05-21', '2026-05-21']],
    ['without an end stays, with both keys', 'unlimited', 30, 366, [undefined, undefined]],
    ['keeps no end where it has none', 'since_90_days', 30, undefined, ['2026-04-20', undefined]],
    ['heeds the smaller limit', 'last_year', 30, 366, ['2026-04-20', '2026-05-20']],
    ["heeds the list's limit alone", 'last_9999_days', undefined, 366, ['2025-05-19', '2026-05-20']],
    ['takes a limit of 0 for none', 'last_90_days', 0, 0, ['2026-02-19', '2026-05-20']],
  ])('%s', (_, flag, earlDataDays, maximumDays, [from, to]) => {
    SystemConfigService.data = {earlDataDays};
    OperationService.load([{id: 1, pid: 0, code: 'NO_EARL_DATA', name: ''}], false);
    const range = RequestParamsUtils.getDocumentListTimeIntervalParams(flag, 'from', 'to', true, maximumDays);
    expect(range).toStrictEqual({from, to});
  });

  test('tells the server of whole years', () => {
    const ask = (startDate: string, endDate: string) =>
      RequestParamsUtils.getDataParam({startDate, endDate}).dataParam;
    expect(ask('2026-01-01', '2026-12-31')).toBe('THIS_YEAR');
    expect(ask('2025-01-01', '2025-12-31')).toBe('LAST_YEAR');
    expect(ask('2026-01-01', '2026-05-20')).toBeUndefined();
  });
});

describe('from the server', () => {
  const company = sampleCompany();
  const choose = (eventType: TLSettingEventType, poId: number) =>
    createHTTPTask(ServerEndpoints.TarselSettingSave, {eventType, poId}).promise;

  beforeEach(async () => {
    const address = `http://127.0.0.1:${company().apiPort}`;
    TLHTTPService.resetWithBaseURLAndToken(address);
    const account = {username: 'finance', password: '123456'};
    const login = await createHTTPTask<LoginData>(ServerEndpoints.login, account).promise;
    TLHTTPService.resetWithBaseURLAndToken(address, login.token);
    const serverInfo = {host: '127.0.0.1', port: '8888', port_app: company().apiPort};
    await TLLoginDataService.init({...login, token: '', serverInfo});
    await TLTallySetService.load('finance', login.permission.tallySets);
  });

  test('the user examines what the privileges name, and un-examining is none of it', () => {
    const heading = {id: 999, pid: 0, code: null, name: 'Documents', enabled: 'Y'};
    TLLoginDataService.loginData?.permission.operations?.push(heading);
    const {privilegeCode} = RequestParamsUtils.getExaminePrivilegeCodeParams();
    expect(privilegeCode.split(',')).toEqual(
      'RECE PAY INVO ADJU INCO FEE TRAN LOAN_IN LOAN_OUT'.split(' ').map((kind) => `${kind}_EXAM`),
    );
  });

  test('who has no default, or has cleared it, gets the first option', async () => {
    const first = {tallySetId: 1, tallySetName: '华彩标识有限公司'};
    expect(await RequestParamsUtils.getBillTallyParams()).toEqual(first);
    await choose('BILL_TALLY_SET', 3);
    expect(await RequestParamsUtils.getBillTally()).toMatchObject({id: 3, innerBusi: 'Y'});
    const cleared = {code: 200, data: {rows: [{id: 0, name: ''}]}};
    company().addFault({path: ServerEndpoints.TarselSettingListPage, envelope: cleared, times: 1});
    expect(await RequestParamsUtils.getBillTallyParams()).toEqual(first);
    const none = {code: 200, data: null};
    company().addFault({path: ServerEndpoints.TarselSettingListPage, envelope: none});
    expect(await RequestParamsUtils.getBillTallyParams()).toEqual({});
  });

  test('warehouses come from all tally sets, other defaults from the active ones', async () => {
    await TLTallySetService.setActiveTallySet('this test', TLTallySetService.allTallySet.slice(1, 2));
    await getTLSettings('SCAN_CODE_WAREHOUSE');
    await getTLSettings('BILL_TALLY_SET');
    const asked = company().requests(ServerEndpoints.TarselSettingListPage);
    expect(asked.map(({body}) => (body as {tallySetIds: string}).tallySetIds)).toEqual(['1,2,3', '2']);
  });

  test.each([
    ['the chosen account, as the tally set has it', 1, undefined, 4, 'Cash(Shop)'],
    [
      "the tally set's first account in place of one it lacks",
      2,
      undefined,
      2,
      '建设银行(华彩标识苏州分公司)',
    ],
    ['the given account with its name', 1, 4, 4, 'Cash(Shop)'],
    ['no given account that the tally set lacks', 1, 3, 1, '工商银行(华彩标识有限公司)'],
    [
      'the given account with its name, without a tally set',
      undefined,
      3,
      3,
      'HSBC(Huacai Signs International)',
    ],
    ['the chosen account where nothing is given', undefined, undefined, 4, 'Cash(Shop)'],
    ['none where the tally set has none', 9, undefined, undefined, undefined],
  ])('payments take %s', async (_, tallySetId, given, accountId, accountName) => {
    await choose('COLLECTION_PAYMENT_ACCOUNT', 4);
    const params = await RequestParamsUtils.getDefaultCollectionPaymentParams(tallySetId, given);
    expect(params).toEqual({accountId, accountName});
  });

  test('new documents take the types and the address that are marked as default', async () => {
    expect(await RequestParamsUtils.getDefaultNoteType()).toEqual({ntId: 1, ntName: 'No Invoice'});
    expect(await RequestParamsUtils.getDefaultOutTypeParams()).toEqual({
      outTypeId: 2,
      outTypeName: 'Used in Production',
    });
    expect(await RequestParamsUtils.getDefaultLadiType()).toEqual({ladiType: 'SH', ladiTypeName: 'Delivery'});
    const [branch, main] = [
      {address: '星湖街 8 号', isDefault: 'N'},
      {address: '张杨路 1 号', isDefault: 'Y'},
    ];
    const path = `${ServerEndpoints.addressList}/5`;
    company().addFault({path, envelope: {code: 200, data: [branch, main]}, times: 1});
    expect(await RequestParamsUtils.getDefaultAddress(5)).toEqual(main);
    company().addFault({path, envelope: {code: 500, msg: 'broken'}});
    await expect(RequestParamsUtils.getDefaultAddress(5)).rejects.toThrow('broken');
  });

  test('a screen shows the last known default while it asks again', async () => {
    const client = createQueryCacheClient();
    const wrapper = ({children}: PropsWithChildren) => createElement(QueryClientProvider, {client}, children);
    const open = () => renderHook(() => useCurrentTLSettingQuery('OUTPUT_PERSON'), {wrapper});
    await choose('OUTPUT_PERSON', 107);
    const first = open();
    await waitFor(() => expect(first.result.current.data?.value).toBe(107));
    first.unmount();
    await choose('OUTPUT_PERSON', 108);
    const second = open();
    expect(second.result.current.data?.value).toBe(107);
    await waitFor(() => expect(second.result.current.data?.value).toBe(108));
    second.unmount();
    client.clear(); // or its clock for the entry would keep the process alive for a day
  });
});
