import {launchImageLibraryAsync} from 'expo-image-picker';
import {Platform} from 'react-native';
import {ImageCropPickerUtils} from './ImageCropPickerUtils';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: {manipulate: (source: unknown) => mockManipulate(source)},
  SaveFormat: {},
}));
jest.mock('expo-image', () => ({
  Image: {loadAsync: (...request: unknown[]) => mockLoad(...request)},
}));
jest.mock('./deviceFiles', () => ({
  getFileSize: async () => 1,
  deleteFile: async (path: string) => mockDelete(path),
}));
const launch = jest.mocked(launchImageLibraryAsync);
const mockManipulate = jest.fn();
const mockLoad = jest.fn();
const mockDelete = jest.fn();

const size = {width: 40, height: 30};

beforeEach(() => jest.replaceProperty(Platform, 'OS', 'android'));
afterEach(() => jest.restoreAllMocks());

test('pictures are named by their address; one without an address is left out', async () => {
  const uris = ['file:///cache/1.png', '', 'file:///cache/2.HEIC', 'blob:http://localhost/3'];
  const assets = uris.map((uri) => ({
    uri,
    ...size,
    mimeType: uri.startsWith('blob:') ? 'image/jpeg' : undefined,
  }));
  launch.mockResolvedValueOnce({canceled: false, assets});
  expect(await ImageCropPickerUtils.openPicker({multiple: true})).toMatchObject([
    {uri: uris[0], name: '1.png', mime: 'image/png', ...size},
    {uri: uris[2], name: '2.HEIC', mime: 'image/heic'},
    {uri: uris[3], name: '3.jpeg', mime: 'image/jpeg'},
  ]);
});

test('a photo that can not be read is told of, and the others stay; a huge one is loaded in its final size', async () => {
  mockManipulate.mockImplementation((source) => {
    if (source === 'file:///broken.jpg') throw new Error('no picture');
    const uri = source === 'file:///good.jpg' ? 'file:///small.jpg' : 'file:///shrunk.jpg';
    const image = {saveAsync: async () => ({uri}), release: () => {}};
    const context = {
      resize: () => context,
      crop: () => context,
      renderAsync: async () => image,
      release: () => {},
    };
    return context;
  });
  const assets = [
    {uri: 'file:///good.jpg', ...size},
    {uri: 'file:///broken.jpg', ...size},
    {uri: 'file:///huge.jpg', width: 16000, height: 12000},
  ];
  launch.mockResolvedValueOnce({canceled: false, assets});
  const onChosen = jest.fn(() => expect(mockManipulate).not.toHaveBeenCalled());
  const options = {...ImageCropPickerUtils.getPickImageOptions(true, true, false), onChosen};
  await expect(ImageCropPickerUtils.openPicker(options)).rejects.toMatchObject({
    message: 'A photo could not be taken or read.',
    images: [{uri: 'file:///small.jpg'}, {uri: 'file:///shrunk.jpg', width: 1280, height: 960}],
  });
  expect(onChosen).toHaveBeenCalledTimes(1);
  expect(mockLoad.mock.calls).toEqual([['file:///huge.jpg', {maxWidth: 1280, maxHeight: 960}]]);
  // The large copies don't stay on the phone.
  expect(mockDelete.mock.calls).toEqual([['file:///good.jpg'], ['file:///huge.jpg']]);
});

test.each([
  ['who turns back has picked nothing', [], 0],
  ['who has chosen is known to have done so', [{uri: 'file:///cache/1.png', ...size}], 1],
])('%s, and an iPhone waits until its album has gone', async (_, assets, choices) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.useFakeTimers();
  launch.mockResolvedValueOnce(assets.length ? {canceled: false, assets} : {canceled: true, assets: null});
  const [onChosen, end] = [jest.fn(), jest.fn()];
  const picking = ImageCropPickerUtils.openPicker({onChosen}).then(end);
  await jest.advanceTimersByTimeAsync(600);
  expect(onChosen).toHaveBeenCalledTimes(choices);
  expect(end).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  await picking;
  expect(end).toHaveBeenCalledWith(assets.map((asset) => expect.objectContaining(asset)));
  jest.useRealTimers();
});
