import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {Platform} from 'react-native';
import {ImageCropPickerUtils, PickingError} from '@/core/files/ImageCropPickerUtils';
import {PermissionService, type PermissionKind, type PermissionStatus} from '@/core/files/PermissionService';
import {press} from '../../../tests/renderScreen';
import {takenPhoto} from '../../../tests/takenPhoto';
import {TLImagePickerModal} from './TLImagePickerModal';

const photos = [takenPhoto('a.jpg')];
const onPickedImages = jest.fn();
const onDismiss = jest.fn();

function Opener({source = 'camera'}: {source?: PermissionKind}) {
  const [visible, setVisible] = useState(true);
  return (
    <TLImagePickerModal
      visible={visible}
      selectedPermissionType={source}
      onRequestClose={() => setVisible(false)}
      onPickedImages={onPickedImages}
      onDismiss={onDismiss}
    />
  );
}

function openOn(system: 'android' | 'ios', held: PermissionStatus, answer: PermissionStatus) {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(PermissionService, 'check').mockResolvedValue(held);
  const request = jest.spyOn(PermissionService, 'request').mockResolvedValue(answer);
  const camera = jest.spyOn(ImageCropPickerUtils, 'openCamera').mockResolvedValue(photos);
  const show = async (source?: PermissionKind) => {
    render(<Opener source={source} />);
    await act(async () => {}); // the phone answers
  };
  return {request, camera, show};
}

beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.restoreAllMocks());

test('Android hears what the permission is for before the phone asks', async () => {
  const {request, show} = openOn('android', 'denied', 'granted');
  await show();
  expect(screen.getByText('For taking photos and scanning codes')).toBeOnTheScreen();
  expect(request).not.toHaveBeenCalled();
  await press('button', 'Confirm');
  expect(onPickedImages).toHaveBeenCalledWith(photos);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('iOS asks at once', async () => {
  await openOn('ios', 'denied', 'limited').show();
  expect(onPickedImages).toHaveBeenCalledWith(photos);
});

test.each([
  ['ios', 'blocked', 'granted', 'No camera permission'],
  ['ios', 'denied', 'blocked', 'Request camera permission failed'],
] as const)('%s: a permission that is %s, then %s: %s', async (system, held, answer, message) => {
  const {camera, show} = openOn(system, held, answer);
  await show();
  expect(screen.getByText(message)).toBeOnTheScreen();
  await press('button', 'OK');
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(camera).not.toHaveBeenCalled();
});

test('who turns back in the camera is back at once, without a message', async () => {
  const {camera, show} = openOn('ios', 'granted', 'granted');
  camera.mockResolvedValue([]);
  await show();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(onPickedImages).not.toHaveBeenCalled();
});

test('the album needs no permission; a photo that it could not read is told of, and the others stay', async () => {
  const {show} = openOn('android', 'denied', 'blocked');
  jest.spyOn(ImageCropPickerUtils, 'openPicker').mockRejectedValue(new PickingError('no picture', photos));
  await show('storage');
  expect(onPickedImages).toHaveBeenCalledWith(photos);
  expect(onDismiss).not.toHaveBeenCalled();
  expect(screen.getByText('A photo could not be taken or read.')).toBeOnTheScreen();
  await press('button', 'OK');
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('while chosen photos are brought to their size, an impatient tap does not lose them', async () => {
  const {show} = openOn('android', 'granted', 'granted');
  let finish: (images: typeof photos) => void = () => {};
  jest.spyOn(ImageCropPickerUtils, 'openPicker').mockImplementation(({onChosen}) => {
    onChosen?.();
    return new Promise((resolve) => (finish = resolve));
  });
  await show('storage');
  fireEvent(screen.root, 'requestClose');
  await act(async () => finish(photos));
  expect(onPickedImages).toHaveBeenCalledWith(photos);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
