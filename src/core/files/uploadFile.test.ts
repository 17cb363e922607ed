import {File} from 'expo-file-system';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {phoneUploads} from '../../../tests/phoneUploads';
import {ServerEndpoints} from '../net/ServerEndpoints';
import {SimpleHTTPError} from '../net/SimpleHTTPService';
import {LoginRefusal} from '../net/TLHTTPService';
import {TLLoginDataService} from '../state/TLLoginDataService';
import {uploadFeedbackImage, uploadFile} from './uploadFile';

const company = sampleCompany();
phoneUploads();

const {UploadFile3, UploadFile} = ServerEndpoints;
const photo = ['file:///sign.jpg', 'sign.jpg', 'image/jpeg'] as const;

test('without a login nothing is sent', async () => {
  await expect(uploadFile(...photo)).rejects.toThrow('Please log in again before you upload.');
  await expect(uploadFeedbackImage(...photo)).rejects.toThrow('The server offers no address for uploads.');
  expect(company().requests()).toEqual([]);
});

describe('with a login', () => {
  beforeEach(() => logIn(company()));

  test('the token goes to the company alone', async () => {
    expect(await uploadFile(...photo)).toMatchObject({fileName: 'sign.jpg', filePath: expect.any(String)});
    expect(await uploadFeedbackImage(...photo)).toEqual(expect.any(String));
    const sent = (path: string) => company().requests(path).at(-1);
    expect(sent(UploadFile3)?.headers).toMatchObject({
      authorization: expect.stringMatching(/^Bearer ./),
      'accept-terminal-type': 'APP',
      'accept-language': 'en-US',
    });
    expect(sent(UploadFile)?.headers).toMatchObject({'accept-terminal-type': 'APP'});
    expect(sent(UploadFile)?.headers).not.toHaveProperty('authorization');
  });

  test('a file of unknown type has one all the same: Android sends none without', async () => {
    const {filePath} = await uploadFile('file:///plan', 'plan', '');
    expect(company().company.files.get(filePath)?.type).toBe('application/octet-stream');
  });

  test.each([
    ['an answer without data', {envelope: {code: 200, msg: ''}}, /^$/],
    ['a refusal', {envelope: {code: 500, msg: 'The disk is full'}}, 'The disk is full'],
    ['one with empty data', {envelope: {code: 500, msg: 'The disk is full', data: {}}}, 'The disk is full'],
    ['an error status, even with data', {status: 500, body: {msg: 'broken', data: {}}}, 'broken'],
    [
      "a proxy's error page",
      {status: 413, body: '<h1>Too large</h1>'},
      'The photo could not be uploaded (HTTP 413).',
    ],
    ['a lost connection', {drop: true}, 'No connection to the server. Please check the network.'],
  ])('%s is a failure', async (_, fault, message) => {
    company().addFault({path: UploadFile3, ...fault});
    await expect(uploadFile(...photo)).rejects.toThrow(message);
  });

  test('a photo that the phone has cleared away is not called a lost connection', async () => {
    jest.spyOn(File.prototype, 'size', 'get').mockReturnValueOnce(0);
    await expect(uploadFile(...photo)).rejects.toThrow('A photo could not be taken or read.');
  });

  test('what refuses the file inside an answer that went through says nothing about the login', async () => {
    company().addFault({path: UploadFile3, envelope: {code: 10_002, msg: 'Too many photos'}});
    const failure: unknown = await uploadFile(...photo).catch((error) => error);
    expect(failure).toBeInstanceOf(SimpleHTTPError);
    expect(failure).not.toBeInstanceOf(LoginRefusal);
  });

  test('an answer with the address of the file is a success, whatever its code says', async () => {
    const data = {filePath: '/a.jpg'};
    company().addFault({path: UploadFile3, envelope: {code: 500, msg: 'old server', data}});
    expect(await uploadFile(...photo)).toEqual(data);
  });

  afterAll(() => TLLoginDataService.unload());
});
