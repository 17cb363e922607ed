import {screen} from '@testing-library/react-native';
import {uploadSuccessResultToImageData} from '@/core/files/toImageData';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoadingModalController} from '@/ui/modals/useLoadingModal';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {phoneUploads} from '../../../tests/phoneUploads';
import {renderScreen} from '../../../tests/renderScreen';
import {takenPhoto} from '../../../tests/takenPhoto';
import {AccessoryManagementScreen} from './AccessoryManagementScreen';
import {AttachmentChanges, type AttachedImage} from './AttachmentChanges';

const company = sampleCompany();
phoneUploads();
beforeEach(() => logIn(company()));

const {UploadFile3, saveAccessory, deleteAccessory, queryAccessory} = ServerEndpoints;
const photo = takenPhoto('a.jpg');

const attached = (): AttachedImage => ({
  id: 1,
  image: uploadSuccessResultToImageData({filePath: '/b.png', fileName: 'b.png'}),
});

/** The changes that have reached the server, in their order. */
const received = () =>
  company()
    .requests()
    .map(({path}) => path)
    .filter((path) => [UploadFile3, saveAccessory, `${deleteAccessory}/1`].includes(path));

test.each([
  ['an upload', UploadFile3, [UploadFile3, UploadFile3, saveAccessory, `${deleteAccessory}/1`]],
  ['a save', saveAccessory, [UploadFile3, saveAccessory, saveAccessory, `${deleteAccessory}/1`]],
  [
    'a removal',
    `${deleteAccessory}/1`,
    [UploadFile3, saveAccessory, `${deleteAccessory}/1`, `${deleteAccessory}/1`],
  ],
])('after %s that failed, the next try does only the rest', async (_, path, expected) => {
  const old = attached();
  const changes = new AttachmentChanges(7, 'ESTABLISHMENT', new LoadingModalController());
  company().addFault({path, times: 1, envelope: {code: 500, msg: 'The disk is full'}});
  await expect(changes.save([photo], [old])).rejects.toThrow('The disk is full');
  await changes.save([photo], [old]);
  await changes.save([photo], [old]);
  expect(received()).toEqual(expected);
  expect(company().requests(saveAccessory).at(-1)?.body).toMatchObject({
    agentId: 7,
    agentType: 'ESTABLISHMENT',
    netUrl: expect.stringMatching(/^http.*\/upload/),
  });
});

test.each([
  ['at once', false],
  ['before the next try if they could not be read at once', true],
])(
  'after a lost answer the attachments are read %s, and no picture is saved twice',
  async (_, failsFirst) => {
    const changes = new AttachmentChanges(7, 'ESTABLISHMENT', new LoadingModalController());
    company().addFault({path: saveAccessory, isCarriedOut: true, drop: true, times: 1});
    if (failsFirst) {
      company().addFault({path: `${queryAccessory}/ESTABLISHMENT/7`, drop: true, times: 1});
      await expect(changes.save([photo], [])).rejects.toThrow('may have');
    }
    await changes.save([photo], []);
    expect(received()).toEqual([UploadFile3, saveAccessory]);
  },
);

test('pictures that stay are neither sent nor removed', async () => {
  const old = attached();
  await new AttachmentChanges(7, 'ESTABLISHMENT', new LoadingModalController()).save([old.image], [old]);
  expect(received()).toEqual([]);
});

test('a customer whose pictures could not be loaded does not look like one without pictures', async () => {
  const path = `${queryAccessory}/ESTABLISHMENT/7`;
  company().addFault({path, envelope: {code: 500, msg: 'The disk is full'}});
  const route = {key: '', name: 'AccessoryManagement' as const, params: {id: 7}};
  renderScreen(<AccessoryManagementScreen route={route} navigation={undefined as never} />);
  expect(await screen.findByText('The disk is full')).toBeVisible();
  expect(screen.queryByText('Update')).toBeNull();
});
