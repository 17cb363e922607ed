import {act, screen, waitFor} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {announceDocument} from '@/core/notifications/announceDocument';
import {NotificationDocumentOperationFinish} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {documentRoutes} from '@/documents/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {songHuo} from '../../../tests/sampleDocuments';
import {deliveryRoutes} from '../routes';
import type {DeliveryRouteTask, RouteDeliveryBill} from './DeliveryRouteData';
import {DeliveryRouteView} from './DeliveryRouteView';
import {
  AddToRouteSection,
  CreateRouteSection,
  type DeliveryPointItem,
  type RouteSection,
  type DeliveryRouteListSection,
} from './routeSections';
import {deliveryRouteTaskDataToSections} from './taskToSections';
import {
  updateDeliveryRouteListWithSortingType,
  updateDeliveryRouteListWithUpdatedDocument,
} from './updateDeliveryRouteList';

const startPoints = [
  {id: 1, name: 'Factory'},
  {id: 2, name: 'Warehouse'},
];
const bill = (id: number, more?: Partial<RouteDeliveryBill>): RouteDeliveryBill => ({
  id,
  billCode: `SH${id}`,
  address: 'Harbour Road',
  lat: 31,
  lng: 121,
  ...more,
});
const running = {
  routeId: 45,
  lists: [
    {id: 1, routeId: 45, items: [bill(11), bill(12)]},
    {id: 2, routeId: 45, items: [bill(13)]},
  ],
};
const build = (task: DeliveryRouteTask, areaId = 3) =>
  deliveryRouteTaskDataToSections(task, startPoints, 'JH', areaId);

/** The keys of a section's rows, in their order. */
const keysOf = ([section]: DeliveryRouteListSection[]) => section?.data.map(({key}) => key);

describe('whether a delivery can join a route', () => {
  beforeEach(() => void (SystemConfigService.data = {isMap: 'Y'}));

  const noPlace = {lat: '', lng: 0};
  test.each<[string, Partial<RouteDeliveryBill>, Partial<DeliveryRouteTask>, number, string | undefined]>([
    ['it can', {}, {}, 3, undefined],
    ['not without an area', {address: ''}, {}, 0, 'No delivery area'],
    ['not without an address', {...noPlace, address: '', signed: 'Y'}, {}, 3, 'No delivery address'],
    ['not without a place, as a map plans it', noPlace, {}, 3, 'Address has no map location'],
    ['a logistics company finds it', noPlace, {deliType: 'LOGI'}, 3, undefined],
    ['a running route takes it', noPlace, {doingRoute: running}, 3, undefined],
    ['not when it is signed for', {signed: 'Y'}, {}, 3, 'Already signed'],
  ])('%s', (_, fields, task, areaId, reason) => {
    const sections = build({deliType: 'SELF', notRoute: {lists: [bill(1, fields)]}, ...task}, areaId);
    const [valid, invalid] = sections.slice(task.doingRoute ? 1 : 0);
    expect(valid).toBeInstanceOf(task.doingRoute ? AddToRouteSection : CreateRouteSection);
    expect(valid?.data).toHaveLength(reason ? 0 : 1);
    expect(invalid?.data).toMatchObject(reason ? [{invalidReason: reason}] : []);
  });
});

test('a new route begins as the last one was planned, where that can still be chosen', async () => {
  await TLCustomDataService.load('user');
  await TLCustomDataService.setCustomData({preferenceStartPointId: 2, preferenceTactics: '13'});
  const [section] = build({notRoute: {lists: [bill(1), bill(2)]}});
  const {initialEditableData} = section as CreateRouteSection;
  expect(initialEditableData.createDeliveryRouteParams).toEqual({deliAddrId: 2, tactics: '10'});
  expect(initialEditableData.selectedDeliverBill).toEqual(section?.data);
});

test('what is delivered last is picked first, and back again', () => {
  const picking = build({doingRoute: running});
  const driving = updateDeliveryRouteListWithSortingType(picking);
  expect(keysOf(picking)).toEqual(['2DeliveryPoint', '1DeliveryPoint', 'StartPoint']);
  expect(keysOf(driving)).toEqual(['StartPoint', '1DeliveryPoint', '2DeliveryPoint']);
  expect(updateDeliveryRouteListWithSortingType(driving)).toEqual(picking);
});

test('a changed delivery changes its stop alone', () => {
  const before = build({doingRoute: running});
  const update = (documentKey: string) =>
    updateDeliveryRouteListWithUpdatedDocument(before, {...bill(12, {pick: 'Y'}), documentKey});
  const [section] = update('12_45') as [RouteSection];
  const [other, stop] = section.data as [DeliveryPointItem, DeliveryPointItem];
  expect(stop.documents).toMatchObject([{id: 11}, {id: 12, pick: 'Y'}]);
  expect(other).toBe(before[0]?.data[0]);
  expect(update('12_46')[0]).toBe(before[0]);
});

describe('on the screen', () => {
  const company = sampleCompany();
  const day = DateUtils.getNowDate();
  const initialParams = {startDate: day, endDate: day, deliverAreaId: 1, deliverAreaName: 'Pudong'};
  const open = () =>
    renderScreen(<DeliveryRouteView initialParams={initialParams} />, [...documentRoutes, ...deliveryRoutes]);
  const show = async () => {
    await logIn(company(), 'delivery');
    open();
  };
  const drive = async () => {
    await show();
    await press('button', 'Generate Delivery Route');
    await screen.findByText('Current Delivery Route', {exact: false});
  };
  /** On the server alone. */
  const signAll = () => {
    for (const {id} of songHuo.rows(company().company)) {
      songHuo.change(company().company, id, () => ({signed: 'Y'}));
    }
  };
  const generated = () => company().requests(ServerEndpoints.deliveryRouteGenerate);

  test('a route takes the deliveries in the order in which they were chosen, and shows what is done to them', async () => {
    await show();
    const [first] = await screen.findAllByRole('checkbox');
    const code = first?.props.accessibilityLabel as string;
    await press('checkbox', code);
    await press('checkbox', code);
    await press('button', 'Generate Delivery Route');
    await screen.findByText('Current Delivery Route', {exact: false});
    const body = generated()[0]?.body as {items: string[]};
    expect(body).toMatchObject({areaId: 1, deliDate: day, tactics: '10', deliAddrId: 1});
    const id = Number(/^SH\d{6}(\d+)/.exec(code)?.[1]); // numbers end with the id
    expect([body.items.length, body.items.at(-1)]).toEqual([9, `${id}`]);

    const task = createHTTPTask<DeliveryRouteTask>(ServerEndpoints.deliveryRouteTask, initialParams);
    const {doingRoute} = await task.promise;
    const picked = {...bill(id, {pick: 'Y'}), documentKey: `${id}_${doingRoute?.routeId}`};
    act(() => announceDocument('update', picked));
    expect(await screen.findByText('Picked')).toBeVisible();
  });

  test('a stop says "Signed" as soon as a delivery is found to be, though it still offered to sign', async () => {
    await drive();
    signAll();
    expect(screen.queryByText('Signed')).toBeNull();
    await press('button', 'Sign');
    await screen.findByText('Sign Description');
    await press('button', 'Back');
    expect(await screen.findByText('Signed')).toBeVisible();
  });

  test('the last signature completes the route, and only then it is asked for again', async () => {
    await drive();
    const asked = () => company().requests(ServerEndpoints.deliveryRouteTask);
    const {doingRoute} = await createHTTPTask<DeliveryRouteTask>(asked()[0]!.path, initialParams).promise;
    const bills = doingRoute?.lists?.flatMap(({items}) => items ?? []) ?? [];
    const before = asked().length;
    const answer = company().hold({path: ServerEndpoints.deliveryRouteTask});
    for (const {id} of bills) {
      expect(screen.getByRole('button', {name: 'Cancel'})).toBeVisible();
      songHuo.change(company().company, id, () => ({signed: 'Y'}));
      const signed = {...bill(id, {signed: 'Y'}), documentKey: `${id}_${doingRoute?.routeId}`};
      await act(async () => announceDocument('update', signed));
    }
    await waitFor(() => expect(screen.queryByRole('button', {name: 'Cancel'})).toBeNull());
    answer();
    expect(await screen.findByText('Completed Delivery Route: 1', {exact: false})).toBeVisible();
    expect(asked()).toHaveLength(before + 1);
  });

  test('a signature whose answer was lost shows at its stop once the server can be asked', async () => {
    await drive();
    signAll();
    const fail = new NotificationDocumentOperationFinish('update', [], [{documentKey: ''}]);
    act(() => NotificationService.send(fail));
    expect(await screen.findByText('Completed Delivery Route: 1', {exact: false})).toBeVisible();
  });

  test('without a signal a route keeps its stops, whether it is pulled down or to be cancelled', async () => {
    await drive();
    company().addFault({path: ServerEndpoints.deliveryRouteTask, drop: true});
    await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    expect(await screen.findByRole('alert', {name: /^No connection/})).toBeVisible();
    company().addFault({path: ServerEndpoints.deliveryRouteCancel, drop: true});
    for (const name of ['Cancel', 'OK', 'OK']) await press('button', name);
    expect(await screen.findByRole('alert', {name: /^No connection/})).toBeVisible();
    expect(screen.getByText('Current Delivery Route', {exact: false})).toBeVisible();
  });

  test('a running route shows without what only a new one needs, which is asked for again with it', async () => {
    await drive();
    const missing = [ServerEndpoints.deliveryAddressListAll, ServerEndpoints.querySystemConfig];
    for (const path of missing) company().addFault({path, drop: true, times: 1});
    screen.unmount();
    open();
    await screen.findByText('Current Delivery Route', {exact: false});
    await press('button', 'Cancel');
    await press('button', 'OK');
    expect(await screen.findByRole('button', {name: 'Generate Delivery Route'})).toBeEnabled();
  });

  test('a route that was not made, for want of a connection, is made of the same deliveries', async () => {
    await show();
    const [first] = await screen.findAllByRole('checkbox');
    await press('checkbox', first?.props.accessibilityLabel as string);
    company().addFault({path: ServerEndpoints.deliveryRouteGenerate, drop: true, times: 1});
    await press('button', 'Generate Delivery Route');
    await press('button', 'OK');
    await press('button', 'Generate Delivery Route');
    await screen.findByText('Current Delivery Route', {exact: false});
    const [lost, made] = generated();
    expect(made?.body).toEqual(lost?.body);
  });

  test('after a lost answer the route is there, and is not made again', async () => {
    await show();
    await screen.findByRole('button', {name: 'Generate Delivery Route'});
    const lost = {drop: true, times: 1};
    company().addFault({path: ServerEndpoints.deliveryRouteGenerate, isCarriedOut: true, ...lost});
    company().addFault({path: ServerEndpoints.deliveryRouteTask, ...lost});
    await press('button', 'Generate Delivery Route');
    await press('button', 'OK');
    await press('button', 'Generate Delivery Route');
    await screen.findByText('Current Delivery Route', {exact: false});
    await waitFor(() => expect(generated()).toHaveLength(1));
  });

  test('nor by who has left while the server planned it, and comes back', async () => {
    const answer = company().hold({path: ServerEndpoints.deliveryRouteGenerate, times: 1});
    await show();
    await press('button', 'Generate Delivery Route');
    await waitFor(() => expect(generated()).toHaveLength(1));
    screen.unmount();
    open();
    await press('button', 'Generate Delivery Route');
    answer();
    await screen.findByText('Current Delivery Route', {exact: false});
    expect(generated()).toHaveLength(1);
  });

  test('a new order of the stops also shows to those who have gone back while it was saved', async () => {
    await drive();
    const answer = company().hold({path: ServerEndpoints.deliveryRouteChangeOrder});
    for (const name of ['Adjust Sequence', 'Save', 'Back']) await press('button', name);
    const asked = () => company().requests(ServerEndpoints.deliveryRouteTask);
    const before = asked().length;
    answer();
    await waitFor(() => expect(asked()).toHaveLength(before + 1));
  });
});
