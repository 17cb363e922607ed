import {screen, waitFor} from '@testing-library/react-native';
import {workCenters, yeWu, type Fields} from '../../../tests/sampleDocuments';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {changedDocuments} from '../../../tests/changedDocuments';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press} from '../../../tests/renderScreen';
import {scanCode} from '../../../tests/scanCode';
import {addMoreProgressInfo} from '../progress/TaskProgress';
import {SaoMaChaXunJinDuModule, SaoMaKaiGongModule, SaoMaWanGongModule} from './scanModules';

const START = '/v1/api/scan/code/start/work';
const COMPLETE = ServerEndpoints.yaoZhiZuoDeYeWuDanWanGong;
const company = sampleCompany();
const changed = changedDocuments();
beforeEach(() => logIn(company()));

/** An order by how each of its work centres starts: "N" by hand, "Y" by itself. */
function findOrder(flowAuto: string) {
  const order = yeWu.rows(company().company).find(({items, examined, completed}) => {
    const makers = workCenters.filter(({id}) => (items as Fields[]).some(({wcId}) => wcId === id));
    const isMeant = makers.map((maker) => maker.flowAuto).join('') === flowAuto;
    return examined === 'Y' && completed === 'N' && isMeant;
  });
  return {id: order?.id, billCode: String(order?.billCode)};
}

const eventsOf = (path: string) =>
  company()
    .requests(path)
    .map(({body}) => (body as Fields).eventType);

test('at the only work centre that starts by hand no tap is needed, and the next code follows', async () => {
  const {id, billCode} = findOrder('NY');
  const goOn = scanCode(SaoMaKaiGongModule, billCode);
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(company().requests(START)).toHaveLength(1);
  expect(company().requests(START)[0]?.body).toMatchObject({billId: id, eventType: 'MAKE'});
  expect(changed).toMatchObject([{id}]);
});

test('on a slow line, nobody is asked to scan on before the work has begun', async () => {
  const {billCode} = findOrder('NY');
  const path = `/v1/api/scan/code/wc/list/${billCode}`;
  const answer = company().hold({path});
  const goOn = scanCode(SaoMaKaiGongModule, billCode);
  await waitFor(() => expect(company().requests(path)).toHaveLength(1));
  expect(screen.queryByRole('button', {name: 'Continue Scan'})).toBeNull();
  answer();
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(company().requests(START)).toHaveLength(1);
});

test('of several work centres the user chooses, and may choose another one', async () => {
  const goOn = scanCode(SaoMaWanGongModule, findOrder('NN').billCode);
  await waitFor(() => expect(screen.getAllByRole('button', {name: /Manual Dispatch/})).toHaveLength(2));
  expect(eventsOf(COMPLETE)).toEqual([]);
  await press('button', '.*Manual Dispatch');
  await waitFor(() => expect(eventsOf(COMPLETE)).toEqual(['COMP']));
  expect(goOn).not.toHaveBeenCalled();
});

test.each(['pressed', 'scanned'])(
  'what is completed already can be reversed, but not when it is %s again after a lost answer',
  async (again) => {
    const {billCode} = findOrder('N');
    company().addFault({path: COMPLETE, isCarriedOut: true, drop: true, times: 1});
    let goOn = scanCode(SaoMaWanGongModule, billCode);
    expect(await screen.findByText('No Answer')).toBeVisible();
    await press('button', 'OK');
    if (again === 'pressed') await press('button', '.*Manual Dispatch');
    else goOn = scanCode(SaoMaWanGongModule, billCode);
    await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));

    await press('button', '.*Manual Dispatch');
    expect(await screen.findByText('Already Completed!')).toBeVisible();
    await press('button', 'OK');
    await waitFor(() => expect(goOn).toHaveBeenCalledTimes(2));
    expect(eventsOf(COMPLETE)).toEqual(['COMP', 'COMP', 'COMP', 'UNCOMP']);
  },
);

test('who goes back while it is under way, and scans the sheet again, waits for the same answer', async () => {
  const {billCode} = findOrder('N');
  const answer = company().hold({path: COMPLETE});
  scanCode(SaoMaWanGongModule, billCode);
  await waitFor(() => expect(eventsOf(COMPLETE)).toHaveLength(1));
  screen.unmount();
  const goOn = scanCode(SaoMaWanGongModule, billCode);
  await screen.findByText('Loading');
  answer();
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(eventsOf(COMPLETE)).toEqual(['COMP']);
});

test('a foreign code reaches the server whole; the user reads what to do, and the scanner goes on', async () => {
  const code = 'https://example.com/?a=1&eventType=COMP#汉';
  const goOn = scanCode(SaoMaChaXunJinDuModule, code);
  expect(await screen.findByText(/Check the code and scan it again, or type the number/)).toBeVisible();
  const [request] = company().requests(ServerEndpoints.YeWuDanDetail);
  expect(request?.query).toEqual({billCode: code, eventType: 'PROG'});
  expect(goOn).not.toHaveBeenCalled();
  await press('button', 'OK');
  expect(goOn).toHaveBeenCalledTimes(1);
});

test("where the server can't be asked, the code is not to blame", async () => {
  company().addFault({path: ServerEndpoints.YeWuDanDetail, drop: true, times: 1});
  scanCode(SaoMaChaXunJinDuModule, findOrder('N').billCode);
  expect(await screen.findByText(/No connection to the server/)).toBeVisible();
  expect(screen.queryByText(/Check the code/)).toBeNull();
});

test('the progress of a single work centre shows at once', async () => {
  scanCode(SaoMaChaXunJinDuModule, findOrder('N').billCode);
  expect((await screen.findAllByText('Not Started')).length).toBeGreaterThan(0);
  expect(screen.queryByRole('button', {name: 'Select Work Center'})).toBeNull();
});

test.each([
  [
    'two people with the same photo share it',
    [{imageBig: '/a'}, {imageBig: '/a'}],
    1,
    [undefined, undefined],
  ],
  [
    'one photo that differs keeps all apart',
    [{imageBig: '/a'}, {imageBig: '/a', imageBigB: '/b'}],
    0,
    [1, 2],
  ],
  ['one person shares nothing', [{imageBig: '/a'}], 0, [1]],
  ['the server has null where nobody has completed it', null, 0, []],
])('%s', (_, executors, shared, own) => {
  const row = addMoreProgressInfo({procId: 1, executors});
  expect(row.sharedImages?.length ?? 0).toBe(shared);
  expect(row.executors?.map(({images}) => images?.length)).toEqual(own);
});
