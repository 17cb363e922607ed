import {renderHook, waitFor} from '@testing-library/react-native';
import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoadingModalController} from '@/ui/modals/useLoadingModal';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {phoneUploads} from '../../../tests/phoneUploads';
import {takenPhoto} from '../../../tests/takenPhoto';
import {useImageUploader} from './useImageUploader';

const company = sampleCompany();
phoneUploads();
beforeEach(() => logIn(company()));

const path = ServerEndpoints.UploadFile3;
const photo = (name: string) => takenPhoto(name).with({remark: `from ${name}`});
const stored = new TLImageDataRemote('http://x/b.jpg', '/b.jpg', 'b.jpg', undefined, undefined, 'id', 'back');
const images = [photo('a.jpg'), stored, photo('c.jpg')];

function openScreen() {
  const overlay = new LoadingModalController();
  const titles: (string | undefined)[] = [];
  overlay.addListener('changed', () => titles.push(overlay.content.title));
  const {result} = renderHook(useImageUploader);
  return {overlay, titles, upload: (photos = images) => result.current(photos, overlay)};
}

/** What has arrived on the server, by the name that it came under. */
const received = () =>
  company()
    .requests(path)
    .map(({body}) => (body as {file: {name: string}}).file.name);

test('the results keep the order of the pictures, of which only the new ones are sent', async () => {
  const {titles, upload} = openScreen();
  const results = await upload();
  expect([...results.keys()]).toEqual(images);
  expect([...results.values()]).toMatchObject([
    {name: 'a.jpg', remark: 'from a.jpg', relativePath: expect.stringMatching(/^\/upload/)},
    {name: 'b.jpg', remark: 'back', relativePath: '/b.jpg'},
    {name: 'c.jpg', remark: 'from c.jpg'},
  ]);
  expect(titles).toEqual(['Uploading photo (1/2)...', 'Uploading photo (2/2)...']);
  expect(received()).toEqual(['a.jpg', 'c.jpg']);
});

test('a photo whose remark has changed is not sent again, and takes the new remark along', async () => {
  const {upload} = openScreen();
  await upload();
  const described = images.map((image) => image.with({remark: 'new'}));
  expect([...(await upload(described)).values()].map(({remark}) => remark)).toEqual(['new', 'new', 'new']);
  expect(received()).toEqual(['a.jpg', 'c.jpg']);
});

test.each<[string, {status?: number; body?: object}, string]>([
  ['after a failure', {status: 500, body: {msg: 'The disk is full'}}, 'The disk is full'],
  ['after a cancel', {}, 'Cancelled.'],
])('%s the next try sends only the rest', async (_, fault, message) => {
  const {overlay, titles, upload} = openScreen();
  overlay.addListener('changed', () => {
    if (titles.length !== 2) return;
    const answer = company().hold({path, ...fault});
    const hasArrived = waitFor(() => expect(received()).toHaveLength(2));
    void hasArrived.then(() => (fault.status ? answer() : overlay.content.onCancel?.()));
  });
  await expect(upload()).rejects.toThrow(message);
  company().clearFaults();
  expect([...(await upload()).values()].map(({name}) => name)).toEqual(['a.jpg', 'b.jpg', 'c.jpg']);
  expect(titles.at(-1)).toBe('Uploading photo (1/1)...');
  expect(received()).toEqual(['a.jpg', 'c.jpg', 'c.jpg']);
});
