import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Platform} from 'react-native';
import {PermissionService, type PermissionStatus} from '@/core/files/PermissionService';
import {TLFileManager} from '@/core/files/TLFileManager';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {TLButton} from '@/ui/buttons/TLButton';
import {press, renderScreen} from '../../../tests/renderScreen';
import type {PhotoBrowserScreenParams} from './PhotoBrowserScreen';
import {photoRoutes} from './routes';

const photos = ['a', 'b', 'c'].map((name) => `http://server/${name}.jpg`);

function Opener(params: Partial<PhotoBrowserScreenParams>) {
  const navigation = useAppNavigation();
  return <TLButton title="Open" onPress={() => navigation.navigate('PhotoBrowser', {photos, ...params})} />;
}

async function open(params: Partial<PhotoBrowserScreenParams>) {
  renderScreen(<Opener {...params} />, photoRoutes);
  await press('button', 'Open');
}

function onAndroid(held: PermissionStatus, answer: PermissionStatus) {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(PermissionService, 'check').mockResolvedValue(held);
  jest.spyOn(PermissionService, 'request').mockResolvedValue(answer);
  return jest.spyOn(TLFileManager, 'downloadPhotoToLocalAlbum').mockResolvedValue('');
}

afterEach(() => jest.restoreAllMocks());

const gallery = () => screen.queryByLabelText(/^Photo \d\/\d$/);

test('saves the photo in front, and comes back to it', async () => {
  const download = onAndroid('denied', 'granted');
  await open({initialIndex: 1});
  fireEvent(screen.getByLabelText('Photo 2/3'), 'accessibilityAction', {
    nativeEvent: {actionName: 'increment'},
  });
  await press('button', 'Save');
  expect(await screen.findByText('Storage Permission Required')).toBeOnTheScreen();
  expect(gallery()).toBeNull();
  expect(download).not.toHaveBeenCalled();
  await press('button', 'Confirm');
  expect(download).toHaveBeenCalledWith(photos[2], expect.anything());
  expect(await screen.findByLabelText('Photo 3/3')).toBeOnTheScreen();
});

test('says so when the user does not allow it', async () => {
  const download = onAndroid('denied', 'blocked');
  await open({});
  await press('button', 'Save');
  await press('button', 'Confirm');
  expect(await screen.findByText('Save failed')).toBeOnTheScreen();
  expect(download).not.toHaveBeenCalled();
});

test('a download that hangs can be stopped', async () => {
  const download = onAndroid('granted', 'granted');
  const stop = jest.spyOn(TLFileManager, 'stopDownload');
  download.mockImplementation((_, jobId) => {
    jobId?.setValue(7);
    return new Promise(() => {});
  });
  await open({});
  await press('button', 'Save');
  const cancel = await screen.findByRole('button', {name: 'Cancel'});
  await waitFor(() => {
    fireEvent.press(cancel); // at first it may be the second tap of a double tap on "Save"
    expect(stop).toHaveBeenCalledWith(7);
  });
});

test('photos that must not leave the app offer no way to save them', async () => {
  await open({preventDownload: true});
  expect(gallery()).toBeOnTheScreen();
  expect(screen.queryByRole('button', {name: 'Save'})).toBeNull();
});
