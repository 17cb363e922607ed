import {act, screen, userEvent, waitFor} from '@testing-library/react-native';
import {Platform, Text} from 'react-native';
import {ImageCropPickerUtils} from '@/core/files/ImageCropPickerUtils';
import {PermissionService} from '@/core/files/PermissionService';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {settings} from '@/core/settings';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {phoneUploads} from '../../../tests/phoneUploads';
import {press, renderScreen} from '../../../tests/renderScreen';
import {takenPhoto} from '../../../tests/takenPhoto';
import {FeedbackScreen} from './FeedbackScreen';
import {useCheckForUpdates} from './useCheckForUpdates';

const company = sampleCompany();

afterEach(() => jest.restoreAllMocks());

describe('feedback', () => {
  phoneUploads();
  const uploads = () => company().requests(ServerEndpoints.UploadFile);
  const sent = () => company().requests(ServerEndpoints.submitFeedback);

  test('goes to the service that the server names, without the token; a second try sends only the rest', async () => {
    await logIn(company());
    jest.spyOn(PermissionService, 'check').mockResolvedValue('granted');
    const photos = ['a.jpg', 'b.jpg'].map(takenPhoto);
    jest.spyOn(ImageCropPickerUtils, 'openPicker').mockResolvedValue(photos);
    renderScreen(<FeedbackScreen />);
    await userEvent.type(screen.getByLabelText('Feedback'), ' More colours! ');
    await press('radio', 'Other');
    await press('button', 'Album');
    company().addFault({path: ServerEndpoints.submitFeedback, envelope: {code: 500, msg: 'Full'}, times: 1});
    await press('button', 'Submit');
    expect(await screen.findByText('Full')).toBeOnTheScreen();
    await press('button', 'OK');
    await press('button', 'Submit');
    await waitFor(() => expect(sent()).toHaveLength(2));
    expect(uploads()).toHaveLength(2);
    expect(sent()[1]?.body).toEqual({
      questionName: 'Other',
      questionType: 3,
      content: 'More colours!',
      files: [{netUrl: expect.stringMatching(/^\/upload/)}, {netUrl: expect.stringMatching(/^\/upload/)}],
      createBy: 1,
      estName: 'boss',
      version: 'kalo',
    });
    for (const {headers} of [...uploads(), ...sent()]) expect(headers).not.toHaveProperty('authorization');
  });

  test('can’t be sent where the server names no service', async () => {
    company().changeServer({info: {app2EvalUrl: ''}});
    await logIn(company());
    renderScreen(<FeedbackScreen />);
    await userEvent.type(screen.getByLabelText('Feedback'), 'Hello');
    await press('button', 'Submit');
    expect(await screen.findByText('The server offers no address for feedback.')).toBeOnTheScreen();
  });
});

describe('a newer version of the app', () => {
  function Home() {
    useCheckForUpdates();
    return <Text>Home</Text>;
  }
  const updateScreen = {name: 'NewerVersionApp', getComponent: () => () => <Text>Update</Text>};

  test.each([
    ['android', '1.4.2\n1.5.0', true],
    ['ios', '1.4.2\n1.5.0', false], // the store would offer 1.5.0, which the server may not know
    ['ios', '1.4.1\n1.4.2', true],
    ['android', '1.4.0\n1.4.1', false],
  ] as const)('%s, published %j: stops the user: %s', async (system, versions, isStopped) => {
    await logIn(company());
    jest.replaceProperty(Platform, 'OS', system);
    const list = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(versions));
    renderScreen(<Home />, [updateScreen]);
    await act(async () => {});
    await waitFor(() => expect(list).toHaveBeenCalledWith(settings.versionListURL, expect.anything()));
    await act(async () => {});
    expect(screen.queryByText('Update') !== null).toBe(isStopped);
  });
});
