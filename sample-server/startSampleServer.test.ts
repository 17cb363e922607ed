/** @jest-environment node */
import {Control} from './Control';
import {createListener} from './createListener';
import {startSampleServer} from './startSampleServer';

// The app's test set-up replaces fetch by one that reaches nobody, and keeps the real one under this name.
const fetch = Reflect.get(globalThis, 'originalfetch') as typeof globalThis.fetch;

type Answer = {status: number; code: number; msg: string; data: Record<string, unknown>};
type Row = Record<string, unknown> & {id: number};

let server: Awaited<ReturnType<typeof startSampleServer>>;
let token = '';

beforeAll(async () => {
  server = await startSampleServer({webPort: 0, apiPort: 0});
});
beforeEach(() => server.reset());
afterAll(() => server.close());

async function send(method: string, path: string, body?: object, headers = {}): Promise<Answer> {
  const answer = await fetch(`http://127.0.0.1:${server.apiPort}/v1/api${path}`, {
    method,
    headers: {Authorization: `Bearer ${token}`, 'Content-Type': 'application/json', ...headers},
    body: body && JSON.stringify(body),
  });
  return {status: answer.status, ...((await answer.json()) as Omit<Answer, 'status'>)};
}

async function login(username: string, password = '123456') {
  const answer = await send('POST', '/login', {username, password});
  token = (answer.data?.token as string | undefined) ?? '';
  return answer;
}

const config = () => send('GET', '/common/system/config');
const orders = (params: object) =>
  send('POST', '/business/bill/list/page', {pageNum: 0, pageSize: 10, ...params});
const rowsOf = ({data}: Answer) => data.rows as Row[];

describe('logins', () => {
  test.each<[string, () => unknown, object]>([
    ['without a login', () => (token = ''), {status: 401, code: 401}],
    ['after a log-out', () => send('PUT', '/logout', {loginType: 'OLD'}), {status: 401, code: 401}],
    ['after a restart', () => server.changeServer({restart: true}), {status: 401, code: 10002}],
    [
      'after a login elsewhere',
      async () => {
        const mine = token;
        await login('sales');
        token = mine;
      },
      {status: 401, code: 10002},
    ],
    [
      'after the login of somebody else',
      () => send('POST', '/login', {username: 'boss', password: '123456'}),
      {code: 200},
    ],
  ])('%s', async (_, happen, expected) => {
    await login('sales');
    expect(await config()).toMatchObject({status: 200, code: 200});
    await happen();
    expect(await config()).toMatchObject(expected);
  });

  test('last as long as told', async () => {
    server.changeServer({tokenLife: -1});
    await login('sales');
    expect(await config()).toMatchObject({status: 401, code: 401});
  });

  test('a wrong password is refused in the language of the request', async () => {
    const wrong = {username: 'sales', password: 'wrong'};
    expect(await send('POST', '/login', wrong)).toMatchObject({
      status: 200,
      code: 500,
      msg: '账号或密码错误',
    });
    const english = await send('POST', '/login', wrong, {'Accept-Language': 'en-US'});
    expect(english.msg).toBe('Wrong account or password');
  });
});

describe('documents', () => {
  beforeEach(() => login('boss'));

  test('a filtered list pages without gaps, and its summary counts the same orders', async () => {
    const filter = {examined: 'N', tallySetIds: '1,3', sortType: 'COST'};
    const found: Row[] = [];
    for (let more = true; more;) {
      const {data} = await orders({...filter, offset: found.length});
      found.push(...(data.rows as Row[]));
      more = data.hasNextPage as boolean;
    }
    const {data: summary} = await send('POST', '/business/bill/list/stat', filter);
    expect(found.length).toBeGreaterThan(10);
    expect(new Set(found.map(({id}) => id)).size).toBe(found.length);
    expect(found.every(({examined, tallySetId}) => examined === 'N' && tallySetId !== 2)).toBe(true);
    expect(found).toEqual(found.toSorted((a, b) => Number(b.cost) - Number(a.cost)));
    expect(summary.count).toBe(found.length);
    expect(summary.costSum).toBeCloseTo(found.reduce((sum, {cost}) => sum + Number(cost), 0));
  });

  test('names come in the language of the request, and are stored in that of the company', async () => {
    const english = {'Accept-Language': 'en-US'};
    const [row] = rowsOf(await send('POST', '/allocate/bill/list/page', {examined: 'N'}));
    const read = async (headers = {}) =>
      (await send('GET', `/allocate/bill/detail/${row?.id}`, undefined, headers)).data;
    const chinese = await read();
    const translated = await read(english);
    expect([chinese.fromStoName, translated.fromStoName]).toEqual(['喷绘材料仓', 'Printing Materials']);
    expect(await send('POST', '/allocate/bill/saveOrUpdate', translated, english)).toMatchObject({code: 200});
    const {fromStoName, toStoName, remark, items} = chinese;
    expect(await read()).toMatchObject({fromStoName, toStoName, remark, items});
  });

  test('only what is not yet examined can be examined, and only by who may', async () => {
    const [order] = rowsOf(await orders({examined: 'N'}));
    const examine = (eventType: string) =>
      send('GET', `/business/bill/to/examine?billId=${order?.id}&eventType=${eventType}`);
    expect((await examine('UNEXAM')).code).toBe(500);
    expect((await examine('EXAM')).code).toBe(200);
    expect((await examine('EXAM')).code).toBe(500);
    const {data} = await send('GET', `/business/bill/detail/${order?.id}`);
    expect(data).toMatchObject({examined: 'Y', examinerName: '陈建国'});
    await login('sales');
    expect((await examine('UNEXAM')).code).toBe(403);
  });

  test('a save applies its changes of items, and is refused when somebody else was faster', async () => {
    const [row] = rowsOf(await orders({examined: 'N'}));
    const {data: order} = await send('GET', `/business/bill/detail/${row?.id}`);
    const [first] = order.items as Row[];
    const added = {
      operType: 'NEW',
      makeTypeId: 14,
      priceType: 'AMOUNT',
      amount: 3,
      price: 35,
      content: '名片',
    };
    const items = [{...first, operType: 'EDIT', priceType: 'AMOUNT', amount: 2, price: 10}, added];
    const removed = (order.items as Row[]).slice(1).map((item) => ({...item, operType: 'DELETE'}));
    const body = {...order, taxCost: 0, favCost: 5, items: [...items, ...removed]};
    expect((await send('POST', '/business/bill/saveOrUpdate', body)).code).toBe(200);
    const {data: saved} = await send('GET', `/business/bill/detail/${row?.id}`);
    expect(saved).toMatchObject({
      cost: 120,
      items: [
        {id: first?.id, cost: 20},
        {finishedContent: '名片', cost: 105},
      ],
    });
    expect((await send('POST', '/business/bill/saveOrUpdate', body)).msg).toContain('已被他人修改');
  });

  test('a customer has only the addresses that somebody has entered', async () => {
    await send('POST', '/establishment/saveOrUpdate', {customerName: 'Bakery', address: ''});
    const [bakery] = rowsOf(await send('POST', '/establishment/list/page', {searchKey: 'Bakery'}));
    expect((await send('GET', `/establishment/address/list/${bakery?.id}`)).data).toEqual([]);
  });

  test.each(['/report/make/type/business/sum', '/purchase/bill/provider/sum'])(
    'in the sums of products at %s, quantity and average price make the amount',
    async (report) => {
      const items = [30, 50].map((unitPrice) => ({productId: 1, amount: 2, unitPrice}));
      await send('POST', '/purchase/bill/saveOrUpdate', {billType: 'BUY', providerId: 1, items});
      const path = `${report}/list/page`;
      const sums = rowsOf(await send('POST', path, {pageSize: 500, tallySetIds: '1,2,3'}));
      expect(sums.length).toBeGreaterThan(5);
      for (const {amount, unitPrice, cost} of sums) {
        expect(Number(amount) * Number(unitPrice)).toBeCloseTo(Number(cost));
      }
    },
  );

  test('a supplier who only got something back owes it, as it was adjusted', async () => {
    const save = async (path: string, body: object) =>
      Number((await send('POST', `${path}/saveOrUpdate`, body)).data.id);
    const providerId = await save('/establishment', {estType: 'PROVIDER', customerName: 'Mill'});
    const items = [{productId: 1, amount: 2, unitPrice: 50}];
    const billId = await save('/purchase/bill', {billType: 'BACK', providerId, items});
    const adjustment = {relType: 'PURCHASE_BILL', adjustType: 'PUR_BACK_ABATE'};
    await save('/adjust/bill', {...adjustment, items: [{billId, thisCost: 30}]});

    const sums = async (params: object) => (await send('POST', '/purchase/bill/list/stat', params)).data;
    expect(await sums({providerId})).toMatchObject({costSum: 70, debtCostSum: -70});
    expect(await sums({providerId, billType: 'BACK'})).toMatchObject({debtCostSum: 70});
    const {data} = await send('GET', `/purchase/bill/detail/${billId}`);
    expect(data).toMatchObject({cost: 70, costSum: 100});
  });

  type Order = Row & {items: Row[]; cost: number};

  test('what is ordered can be made once it is examined, and then be delivered', async () => {
    const items = [1, 2].map((wcId) => ({operType: 'NEW', wcId, amount: 2, price: 10, isDeli: 'Y'}));
    const sent = {customerId: 1, taxCost: 0, favCost: 0, items};
    const {id, billCode} = (await send('POST', '/business/bill/saveOrUpdate', sent)).data;
    const read = async () => (await send('GET', `/business/bill/detail/${Number(id)}`)).data as Order;
    const findParts = async () =>
      rowsOf(await send('POST', '/business/bill/make/list/page', {searchKey: billCode}));
    await send('GET', `/business/bill/to/examine?billId=${Number(id)}&eventType=EXAM`);
    await send('PUT', `/business/bill/urgent/${Number(id)}?flag=Y`);
    await send('PUT', `/business/bill/stop/${Number(id)}?flag=Y`);
    const marks = {urgentFlag: 'Y', stop: 'Y'};
    expect(await findParts()).toMatchObject([marks, marks]);
    for (const wcId of [1, 2]) {
      expect(await read()).toMatchObject({completed: 'N'});
      await send('POST', '/business/bill/complete/to/work', {billId: id, wcId, eventType: 'COMP'});
    }
    const lines = (await read()).items.map((item) => ({
      businessBillItemId: item.id,
      currentDeliveryQuantity: 2,
    }));
    await send('POST', '/delivery/bill/saveOrUpdate', {businessBillId: id, items: lines});
    expect(await read()).toMatchObject({completed: 'Y', delivered: 'Y'});
    await send('GET', `/business/bill/to/cancel?billId=${Number(id)}&reason=wrong`);
    expect(await findParts()).toEqual([]);
  });

  test.each<[string, string, (order: Order) => object, object]>([
    [
      'a delivery delivers',
      '/delivery/bill',
      ({id, items}) => ({
        businessBillId: id,
        items: items.map((item) => ({businessBillItemId: item.id, currentDeliveryQuantity: item.amount})),
      }),
      {delivered: 'Y'},
    ],
    [
      'a receipt pays',
      '/receive/bill',
      ({id, cost}) => ({
        remark: '',
        items: [{businessBillId: id, totalCost: cost, collCost: 0, thisCost: cost - 1, favCost: 1}],
      }),
      {collected: 'Y', debtCost: 0, favCost: 1},
    ],
  ])('%s its order, until it is cancelled', async (_, path, createBody, expected) => {
    const [row] = rowsOf(await orders({examined: 'Y', delivered: 'N', collected: 'N', faved: 'N'}));
    const read = async () => (await send('GET', `/business/bill/detail/${row?.id}`)).data as Order;
    const {timestamp: _before, ...order} = await read();
    const {data} = await send('POST', `${path}/saveOrUpdate`, createBody(order as Order));
    expect(await read()).toMatchObject(expected);
    await send('GET', `${path}/to/cancel?billId=${Number(data.id)}&reason=wrong`);
    expect(await read()).toMatchObject(order);
  });

  test('an order remembers what was paid and let off, whatever becomes of its receipts', async () => {
    const items = [{operType: 'NEW', amount: 10, price: 100}];
    const sent = {customerId: 1, taxCost: 0, favCost: 5, items};
    const id = Number((await send('POST', '/business/bill/saveOrUpdate', sent)).data.id);
    const read = async () => {
      const {debtCost, favCost, collectedCost} = (await send('GET', `/business/bill/detail/${id}`)).data;
      return [debtCost, favCost, collectedCost];
    };
    const pay = async (thisCost: number, favCost: number, more = {}) => {
      const [debt, , collCost] = (await read()) as [number, number, number];
      const line = {businessBillId: id, totalCost: debt + collCost, collCost, thisCost, favCost};
      const body = {items: [line], ...more};
      return Number((await send('POST', '/receive/bill/saveOrUpdate', body)).data.id);
    };
    const change = (what: string, billId: number) =>
      send('GET', `/receive/bill/to/${what}&billId=${billId}&reason=wrong`);

    const short = await pay(300, 5); // the short form repeats the discount of the order
    await pay(200, 5);
    expect(await read()).toEqual([495, 5, 500]);
    const long = await pay(390, 5, {remark: ''});
    expect(await read()).toEqual([100, 10, 890]);
    await change('examine?eventType=EXAM', long);
    await change('examine?eventType=UNEXAM', long);
    const {timestamp} = (await send('GET', `/receive/bill/detail/${long}`)).data;
    await pay(480, 15, {id: long, remark: '', timestamp});
    expect(await read()).toEqual([0, 20, 980]);
    await send('POST', '/adjust/bill/saveOrUpdate', {
      relType: 'BUSINESS_BILL',
      adjustType: 'COLLECT_ADD',
      items: [{billId: id, thisCost: 50}],
    });
    expect(await read()).toEqual([50, 20, 980]);
    await change('cancel?', short);
    expect(await read()).toEqual([350, 20, 680]);
    await change('cancel?', long);
    expect(await read()).toEqual([845, 5, 200]);
  });
});

test('a fault meets as many requests as told, and all requests are noted', async () => {
  await login('boss');
  server.addFault({path: '/v1/api/common/system/config', envelope: {code: 500, msg: 'broken'}, times: 1});
  server.addFault({path: '/v1/api/common/*', drop: true, times: 1});
  expect(await config()).toMatchObject({status: 200, code: 500, msg: 'broken'});
  await expect(config()).rejects.toThrow();
  expect((await config()).code).toBe(200);
  expect(server.requests('/v1/api/common/system/config')).toHaveLength(3);
  expect(server.requests('/v1/api/login')[0]?.body).toEqual({username: 'boss', password: '123456'});
});

test.each([
  ['a program of this machine', {remoteAddress: '127.0.0.1'}, 200],
  ['another machine', {remoteAddress: '192.168.1.20'}, 403],
  ['a page in a browser of this machine', {headers: {origin: 'https://example.com'}}, 403],
])('%s asks for what the server has received', async (_, asker, statusCode) => {
  const control = new Control();
  const {app, answer} = createListener(control);
  answer(control.answers, (call) => call);
  const told = await app.inject({url: '/%5F_control/requests', ...asker});
  expect(told.statusCode).toBe(statusCode);
  expect(told.headers).not.toHaveProperty('access-control-allow-origin');
});
