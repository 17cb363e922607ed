import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {ImageCropPickerUtils} from '@/core/files/ImageCropPickerUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentDetailView} from '@/documents/details/DocumentDetailView';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import {changedDocuments} from '../../../tests/changedDocuments';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {phoneUploads} from '../../../tests/phoneUploads';
import {press, renderScreen} from '../../../tests/renderScreen';
import {anZhuang, type Fields} from '../../../tests/sampleDocuments';
import {takenPhoto} from '../../../tests/takenPhoto';
import {AnZhuangDetail} from '../anZhuang/AnZhuangDetail';
import {anZhuangOperations} from '../anZhuang/anZhuangOperations';
import {installationRoutes} from '../routes';
import {AnZhuangList} from '../lists/AnZhuangList';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import {AnZhuangFanWanGongView} from './AnZhuangFanWanGongView';
import {AnZhuangWanGongForm} from './AnZhuangWanGongForm';
import {AnZhuangWanGongView} from './AnZhuangWanGongView';
import {toCompletionBody, toCompletionValues} from './completionValues';

const {anZhuangWanGong: COMPLETE, anZhuangWanGongSaoMa: COMPLETE_SCANNED} = ServerEndpoints;
const {anZhuangSaveNotComplete: SAVE, UploadFile3: UPLOAD} = ServerEndpoints;
const company = sampleCompany();
const changed = changedDocuments();
phoneUploads();

const photo = (id: number, uploadTime?: string) => ({
  id,
  fileName: `${id}.jpg`,
  filePath: `/${id}.jpg`,
  uploadTime,
});

const order: DocumentRecord<InstallationOrder> = {
  documentKey: '7_AZGL',
  id: 7,
  billCode: 'AZ7',
  setupBillCode: 'AZ7',
  examined: 'Y',
  comp: 'P',
  setupIdStr: ';12:0.6;15:0.4;',
  setupNameStr: 'Ann Li 0.6;Wang 0.4',
  items: [
    {id: 1, projectName: 'Letters', comp: 'Y'},
    {id: 2, projectName: 'Banner', completionImages: [photo(21, '2026-12-01 10:00'), photo(22)]},
    {id: 3, projectName: 'Poster', completionImages: [photo(31)]},
    {id: 4, projectName: 'Light box'},
  ],
};

test('only open items are sent, and a photo keeps its time when its remark changes', async () => {
  await logIn(company());
  const values = toCompletionValues(order);
  expect(values.items.map(({id}) => id)).toEqual([2, 3, 4]);
  const items = values.items
    .filter(({id}) => id !== 3)
    .map((item) => ({
      ...item,
      completionImages: item.completionImages.map((one) => one.with({remark: 'after'})),
    }));
  const body = toCompletionBody({...values, items}, order, order);
  expect(body).toMatchObject({id: 7, itemIdStr: '2;4', setupIdStr: ';12:0.6;15:0.4;'});
  expect(body.completionImages).toMatchObject([
    {filePath: '/21.jpg', extId: 2, fileDesc: 'after', uploadTime: '2026-12-01 10:00'},
    {filePath: '/22.jpg', extId: 2, uploadTime: values.realDate},
  ]);
});

test.each([
  ['no photo is asked for', 'N', [4], undefined],
  ['an item that is done needs its photo', 'Y', [2, 4], 'SETUP_ITEM_HAS_NO_IMAGE_ERROR'],
  ['others need none', 'Y', [2], undefined],
  ['something must be done', 'N', [], 'Please choose at least one item!'],
])('%s', (_, scanSetuImg, done, expected) => {
  SystemConfigService.data = {scanSetuImg} as typeof SystemConfigService.data;
  const values = toCompletionValues(order);
  const form = new FormState(new AnZhuangWanGongForm(values));
  form.change(
    'items',
    values.items.map((item) => ({...item, switchValue: done.includes(item.id)})),
  );
  form.submit();
  expect(form.toldError('items')).toBe(expected);
});

describe('on site', () => {
  let open: DocumentRecord<InstallationOrder>;

  beforeEach(async () => {
    await logIn(company());
    const list = new AnZhuangList('AZGL');
    const {data} = await list.getListData({examined: 'Y', completed: 'N'}).promise;
    open = await new AnZhuangDetail().getDocumentDetail(data[0]!);
    jest.spyOn(ImageCropPickerUtils, 'openPicker').mockResolvedValue([takenPhoto('done.jpg')]);
  });

  const onSuccess = jest.fn();
  const onFail = jest.fn();
  const calls = {onSuccess, onFail};
  beforeEach(() => jest.clearAllMocks());

  test('on a breaking network the photo is uploaded once, and a completion that was done counts', async () => {
    renderScreen(<AnZhuangWanGongView data={open} {...calls} />, formRoutes);
    await press('button', 'Album');
    await screen.findByLabelText(/^Remarks Photo 1/);
    company().addFault({path: COMPLETE, drop: true, times: 1});
    await press('button', 'Save and Complete');
    await press('button', 'OK');
    expect(onSuccess).not.toHaveBeenCalled();

    company().addFault({path: COMPLETE, isCarriedOut: true, drop: true, times: 1});
    await press('button', 'Save and Complete');
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
    expect(onSuccess).toHaveBeenCalledWith(expect.objectContaining({id: open.id, comp: 'Y'}));
    expect(company().requests(UPLOAD)).toHaveLength(1);
    expect(onFail).not.toHaveBeenCalled();
  });

  test('what a colleague has completed meanwhile does not stand for the photos that got lost', async () => {
    renderScreen(<AnZhuangWanGongView data={open} {...calls} />, formRoutes);
    await press('button', 'Album');
    await screen.findByLabelText(/^Remarks Photo 1/);
    const itemIdStr = open.items?.map(({id}) => id).join(';');
    const completed = {id: open.id, itemIdStr, completionImages: []};
    await createHTTPTask(COMPLETE, completed).promise;
    company().addFault({path: COMPLETE, drop: true, times: 1});
    await press('button', 'Save and Complete');
    expect(await screen.findByText('No Answer')).toBeVisible();
    expect(onSuccess).not.toHaveBeenCalled();
  });

  test.each([
    ['Save and Complete', AnZhuangWanGongView, {}],
    ['Reverse Completion', AnZhuangFanWanGongView, {comp: 'Y'}],
  ] as const)('%s: for no photos a server may write null', async (button, View, state) => {
    const items = open.items?.map((item) => ({...item, completionImages: null}));
    renderScreen(<View data={{...open, ...state, items}} {...calls} />, formRoutes);
    await press('button', button);
    await waitFor(() => expect(changed).toHaveLength(1));
    expect(company().requests(COMPLETE)).toHaveLength(1);
  });

  test('a scanned order is completed now, or only saved', async () => {
    renderScreen(<AnZhuangWanGongView data={open} isFromScanQrCode {...calls} />, formRoutes);
    await press('button', 'Save without Completing');
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
    expect(company().requests(SAVE)[0]?.body).toMatchObject({id: open.id, cost: open.cost});
    await press('button', 'Save and Complete');
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(2));
    expect(company().requests(COMPLETE_SCANNED)[0]?.body).not.toHaveProperty('realDate');
    expect(changed).toMatchObject([{id: open.id}, {id: open.id}]);
  });

  test.each([
    ['Save and Complete', 'P'],
    ['Save without Completing', 'N'],
  ])('%s: photos of an item that is only begun are stored, too', async (button, comp) => {
    renderScreen(<AnZhuangWanGongView data={open} {...calls} />, formRoutes);
    await press('button', 'Album');
    await screen.findByLabelText(/^Remarks Photo 1/);
    fireEvent(screen.getAllByRole('switch').at(-1)!, 'valueChange', false);
    await press('button', button);
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
    const {items, ...stored} = anZhuang.get(company().company, open.id)!;
    expect([stored.comp, (items as Fields[]).at(-1)]).toMatchObject([
      comp,
      {comp: 'N', completionImages: [{fileName: 'done.jpg'}]},
    ]);
  });

  test('who scans a completed order reads so, and goes on once', async () => {
    renderScreen(<AnZhuangWanGongView data={{...open, comp: 'Y'}} isFromScanQrCode {...calls} />);
    expect(await screen.findByText(/has been completed, no further action needed/)).toBeVisible();
    expect(screen.queryByRole('button', {name: 'Save and Complete'})).toBeNull();
    await press('button', 'OK');
    await waitFor(() => expect(onFail).toHaveBeenCalledTimes(1));
  });

  test('the completion of one item is taken back', async () => {
    const [first, ...others] = open.items ?? [];
    renderScreen(<AnZhuangFanWanGongView data={{...open, comp: 'Y'}} />, formRoutes);
    for (const {projectName} of others) {
      fireEvent(screen.getByRole('switch', {name: projectName}), 'valueChange', false);
    }
    await press('button', 'Reverse Completion');
    await waitFor(() => expect(company().requests(COMPLETE)).toHaveLength(1));
    expect(company().requests(COMPLETE)[0]?.body).toMatchObject({
      eventType: 'UNCOMP',
      itemIdStr: String(first?.id),
      setupIdStr: open.setupIdStr,
    });
  });
});

describe('an order that is shown', () => {
  const DETAIL = `${ServerEndpoints.AnZhuangDanDetail}/*`;
  const find = (comp: string) =>
    anZhuang.rows(company().company).find((one) => one.examined === 'Y' && one.comp === comp)!;

  const open = async ({id}: {id: number}, operation: string) => {
    await logIn(company());
    renderScreen(
      <DocumentDetailView
        document={{id, billCode: '', documentKey: 'from the list'}}
        documentDetail={new AnZhuangDetail()}
        operations={anZhuangOperations()}
        documentName=""
      />,
      [...formRoutes, ...installationRoutes],
    );
    await screen.findByRole('button', {name: operation});
  };

  test.each([
    ['Save and Complete', COMPLETE],
    ['Save without Completing', SAVE],
  ])('%s: photos and an amount that colleagues have stored since then stay', async (button, path) => {
    const {id, cost} = find('N');
    const store = (unitPrice: number, photoIds: number[]) =>
      anZhuang.change(company().company, id, ({items}) => ({
        items: (items as Fields[]).map((item) => ({
          ...item,
          unitPrice,
          completionImages: photoIds.map((photoId) => photo(photoId)),
        })),
      }));
    await open({id}, 'Complete');
    store(99, [1]);
    await press('button', 'Complete');
    await screen.findAllByRole('switch');
    store(98, [1, 2]); // while the form is open
    const {cost: corrected, items} = anZhuang.get(company().company, id)!;
    expect(corrected).not.toBe(cost);
    await press('button', button);
    await waitFor(() => expect(changed).toHaveLength(1));
    const completionImages = (items as Fields[]).flatMap((item) =>
      ['/1.jpg', '/2.jpg'].map((filePath) => ({extId: item.id, filePath})),
    );
    expect(company().requests(path)[0]?.body).toMatchObject({cost: corrected, completionImages});
  });

  test('offers no completion once a colleague has completed it', async () => {
    const {id, items} = find('N');
    await open({id}, 'Complete');
    const itemIdStr = (items as Fields[]).map((item) => item.id).join(';');
    await createHTTPTask(COMPLETE, {id, itemIdStr, completionImages: []}).promise;
    await press('button', 'Complete');
    await press('button', 'OK');
    expect(await screen.findByRole('button', {name: 'Reverse Completion'})).toBeVisible();
  });

  test.each([
    ['N', 'Complete', 'Save and Complete', 'Reverse Completion'],
    ['Y', 'Reverse Completion', 'Reverse Completion', 'Complete'],
  ])(
    'can be filled in in a cellar, is sent once it can be read, and shows what was accepted (%s)',
    async (comp, operation, button, next) => {
      await open(find(comp), operation);
      company().addFault({path: DETAIL, drop: true});
      await press('button', operation);
      await screen.findAllByRole('switch');
      for (const name of [button, 'OK']) await press('button', name);
      expect(company().requests(COMPLETE)).toEqual([]); // it could undo what a colleague has stored

      company().clearFaults();
      const answer = company().hold({path: COMPLETE});
      await press('button', button);
      await waitFor(() => expect(company().requests(COMPLETE)).toHaveLength(1));
      company().addFault({path: DETAIL, drop: true});
      answer();
      await press('button', 'OK');
      expect(await screen.findByRole('button', {name: next})).toBeVisible();
    },
  );
});
