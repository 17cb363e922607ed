import {isPicture, type Photo} from './Photo';
import {TLImageDataLocal} from './TLImageDataLocal';

test.each<[string, Photo, boolean]>([
  ['its name says so', {uri: 'http://x/1', name: 'door.JPG'}, true],
  ['its address says so', {uri: 'http://x/door.webp', name: 'Door 2.final'}, true],
  ['a browser on Windows has saved it', {uri: 'http://x/1.jfif', previewUri: 'http://x/1.jfif'}, true],
  ['nothing says otherwise', {uri: 'http://x.com:80/file?id=1', name: 'Signed 12.24'}, true],
  ['the server has made a preview of it', {uri: 'http://x/1.raw', previewUri: 'http://x/2'}, true],
  ['it was taken here', new TLImageDataLocal('blob:1', 'door'), true],
  ['there is nothing to show', {}, true],
  ['it is a contract', {uri: 'http://x/1', name: 'contract.pdf'}, false],
  ['it is a contract that is its own preview', {uri: 'http://x/1.pdf', previewUri: 'http://x/1.pdf'}, false],
])('whether a photo is a picture: %s', (_, photo, expected) => {
  expect(isPicture(photo)).toBe(expected);
});
