import {screen, waitFor} from '@testing-library/react-native';
import {anZhuang, type Fields} from '../../../tests/sampleDocuments';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press} from '../../../tests/renderScreen';
import {scanCode} from '../../../tests/scanCode';
import {AnZhuangSaoMaPaiZhaoModule} from './scanModules';

const PHOTOS = ServerEndpoints.anZhuangPaiZhao;
const company = sampleCompany();
beforeEach(() => logIn(company()));

const find = (comp: string) => {
  const orders = anZhuang.rows(company().company);
  return orders.find((order) => order.examined === 'Y' && order.comp === comp)!;
};

test('photos are stored for all items, beside what a colleague has stored; a lost answer is looked after', async () => {
  const {id, setupBillCode, items} = find('N');
  company().addFault({path: PHOTOS, isCarriedOut: true, drop: true, times: 1});
  const goOn = scanCode(AnZhuangSaoMaPaiZhaoModule, String(setupBillCode));
  await screen.findByRole('button', {name: 'Save'});
  const theirs = {fileName: 'theirs.jpg', filePath: '/theirs.jpg'};
  anZhuang.change(company().company, id, () => ({
    items: (items as Fields[]).map((item, place) => ({...item, completionImages: place ? [] : [theirs]})),
  }));
  await press('button', 'Save');
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  const itemIdStr = (items as Fields[]).map((item) => item.id).join(';');
  expect(company().requests(PHOTOS)).toHaveLength(1);
  expect(company().requests(PHOTOS)[0]?.body).toMatchObject({id, itemIdStr, completionImages: [theirs]});
});

test('a completed installation takes no more photos', async () => {
  const goOn = scanCode(AnZhuangSaoMaPaiZhaoModule, String(find('Y').setupBillCode));
  expect(await screen.findByText(/uploading installation photos is not allowed/)).toBeVisible();
  await press('button', 'OK');
  expect(goOn).toHaveBeenCalledTimes(1);
});
