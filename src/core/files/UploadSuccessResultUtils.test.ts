import {Localization} from '@/i18n/Localization';
import {LoginDataServiceUtils} from '../state/LoginDataServiceUtils';
import type {AccessoryModel} from './AccessoryModel';
import {TLImageDataLocal} from './TLImageDataLocal';
import {accessoriesToImageDatas, imgABCToImageDatasRemote} from './toImageData';
import {
  getUploadSuccessResultWithOperType,
  imageDatasToUploadSuccessResults,
} from './UploadSuccessResultUtils';

beforeEach(() => jest.spyOn(LoginDataServiceUtils, 'getFileServerUrl').mockReturnValue('http://x'));
afterEach(() => jest.restoreAllMocks());

const accessory = (id: number, more?: Partial<AccessoryModel>): AccessoryModel => ({
  id,
  fileName: `${id}.jpg`,
  filePath: `/${id}`,
  ...more,
});

const plain = accessory(1);
const described = accessory(2, {
  fileDesc: 'front',
  extId: 7,
  wcName: 'Print',
  accType: 'COOPER',
  smallImg: '/s',
});
const untyped = accessory(3, {accType: null});
const blank = accessory(5, {accType: '', fileDesc: '', extId: 0}); // both as some servers send it
const unknown = accessory(6, {accType: 'DRAWING'}); // a type that this version has no name for
const stored = [plain, described, untyped, blank, unknown];

type Images = ReturnType<typeof accessoriesToImageDatas>;

test.each<[string, (images: Images) => Images, string[]]>([
  ['of nothing', (images) => images, []],
  ['without a removed file', (images) => images.slice(1), ['DELETE /1 #1']],
  [
    'with a replaced file, the new one first',
    ([, ...images]) => [...images, ...accessoriesToImageDatas([accessory(4)])],
    ['NEW /4', 'DELETE /1 #1'],
  ],
  [
    'with described files added again after all others',
    ([, second, third, ...rest]) => [
      second!.with({remark: 'back'}),
      third!.with({type: 'Contract'}),
      ...rest,
    ],
    ['DELETE /1 #1', 'DELETE /2 #2', 'NEW /2', 'DELETE /3 #3', 'NEW /3'],
  ],
  [
    'with a file that left its work centre',
    (images) => images.map((image) => image.with({wcId: undefined, wcName: undefined})),
    ['DELETE /2 #2', 'NEW /2'],
  ],
])('an edit %s', (_, edit, expected) => {
  const results = imageDatasToUploadSuccessResults(edit(accessoriesToImageDatas(stored)));
  const changes = getUploadSuccessResultWithOperType(results, stored);
  expect(changes.map(({operType, filePath, id}) => `${operType} ${filePath}${id ? ` #${id}` : ''}`)).toEqual(
    expected,
  );
});

test('a file keeps what is known of it; its type has a name in the language of the user', () => {
  jest.spyOn(Localization, 'language', 'get').mockReturnValue('zh-CN');
  const images = accessoriesToImageDatas([described]);
  expect(images).toMatchObject([
    {uri: 'http://x/2', previewUri: 'http://x/s', remark: 'front', type: '外协'},
  ]);
  const local = new TLImageDataLocal('file:///a.jpg', 'a.jpg');
  expect(imageDatasToUploadSuccessResults([local, ...images])).toEqual([
    {
      fileName: '2.jpg',
      filePath: '/2',
      smallImg: '/s',
      fileDesc: 'front',
      wcId: 7,
      wcName: 'Print',
      type: '外协',
    },
  ]);
});

test('files without an address are left out', () => {
  expect(accessoriesToImageDatas([accessory(1, {filePath: ''}), plain])).toHaveLength(1);
  expect(imgABCToImageDatasRemote({imgBig: '', imgSmall: '/s', imgBigC: '/c'})).toMatchObject([
    {uri: 'http://x/c', name: '/c', relativePath: '/c', previewUri: undefined},
  ]);
});
