import {sampleCompany} from '../../../tests/company';
import {keepDownload, savePhoto} from './deviceFiles';
import {NumberRef} from './NumberRef';
import {TLFileManager} from './TLFileManager';

const company = sampleCompany();

jest.mock('./deviceFiles', () => ({
  keepDownload: jest.fn((name: string) => `file:///caches/${name}`),
  savePhoto: jest.fn(async (path: string) => path),
}));
beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.useRealTimers());

const address = (path: string) => `http://127.0.0.1:${company().webPort}${path}`;

test.each([
  ['/photos/店招 1.jpg', '/photos/店招 1.jpg', '店招 1.jpg'],
  ['/photos/a%20b.jpg', '/photos/a b.jpg', 'a%20b.jpg'],
  ['/photos/50%.jpg', '/photos/50%.jpg', '50%.jpg'],
  ['/photos/..', '/', 'download'],
])('%s is asked for as it stands, and kept by its last part', async (path, asked, name) => {
  company().addFault({path: '/*', body: 'sign'});
  expect(await TLFileManager.downloadFile(address(path))).toBe(`file:///caches/${name}`);
  expect(keepDownload).toHaveBeenCalledWith(name, new Uint8Array(Buffer.from('sign')));
  expect(company().requests()).toMatchObject([{path: asked}]);
});

test.each<[string, object, (job: number) => void, string]>([
  ['that the server refuses', {status: 404, body: {msg: 'none'}}, () => {}, 'Not Found'],
  ['that breaks off', {drop: true}, () => {}, 'No connection to the server. Please check the network.'],
  [
    'whose server is silent for 5 seconds',
    {delayMs: 200},
    () => jest.advanceTimersByTime(5000),
    'The server took too long to answer.',
  ],
  ['that is stopped', {delayMs: 200}, (job) => TLFileManager.stopDownload(job), 'Cancelled.'],
])('a download %s saves nothing', async (_, fault, happen, message) => {
  jest.useFakeTimers({advanceTimers: true});
  company().addFault({path: '/app/vers.txt', ...fault});
  const job = new NumberRef(-1);
  const saving = TLFileManager.downloadPhotoToLocalAlbum(address('/app/vers.txt'), job);
  happen(job.getValue());
  await expect(saving).rejects.toThrow(message);
  expect(keepDownload).not.toHaveBeenCalled();
  expect(savePhoto).not.toHaveBeenCalled();
});

test('a slow download goes on as long as something comes', async () => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'queueMicrotask']}); // streams hand their parts on by these
  const parts = ['a', 'b', 'c'];
  const pull = async (body: ReadableStreamDefaultController) => {
    await new Promise((resolve) => setTimeout(resolve, 4000));
    const part = parts.shift();
    if (part) body.enqueue(new TextEncoder().encode(part));
    else body.close();
  };
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(new ReadableStream({pull})));
  const downloading = TLFileManager.downloadFile('http://slow.test/abc.txt');
  await jest.advanceTimersByTimeAsync(20_000);
  await downloading;
  expect(keepDownload).toHaveBeenCalledWith('abc.txt', new Uint8Array(Buffer.from('abc')));
});

test('a photo that is still on the phone needs no download', async () => {
  expect(await TLFileManager.downloadPhotoToLocalAlbum('file:///taken.jpg')).toBe('file:///taken.jpg');
  expect(company().requests()).toEqual([]);
});
