import {launchImageLibraryAsync} from 'expo-image-picker';
import {ImageCropPickerUtils} from './ImageCropPickerUtils';

jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}));
const launch = jest.mocked(launchImageLibraryAsync);

const uris = ['file:///cache/1.png', '', 'file:///cache/2.HEIC', 'blob:http://localhost/3'];
const size = {width: 40, height: 30};

test('pictures are named by their address; one without an address is left out', async () => {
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

test('who turns back has picked nothing', async () => {
  launch.mockResolvedValueOnce({canceled: true, assets: null});
  await expect(ImageCropPickerUtils.openPicker({})).rejects.toThrow('Cancelled.');
});
