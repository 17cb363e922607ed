import {useNavigation} from '@react-navigation/native';
import {screen} from '@testing-library/react-native';
import {Button} from 'react-native';
import type {AppNavigation} from '@/core/navigation/routes';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {sampleCompany} from '../../tests/company';
import {logIn} from '../../tests/logIn';
import {phoneUploads} from '../../tests/phoneUploads';
import {press, renderScreen} from '../../tests/renderScreen';
import {takenPhoto} from '../../tests/takenPhoto';
import {Form} from './Form';
import {FormFieldImagePicker} from './images/FormFieldImagePicker';
import {formRoutes} from './routes';

const company = sampleCompany();
phoneUploads();
beforeEach(() => logIn(company()));

class PhotoForm extends Form {
  override getFields() {
    return ['front', 'back'].map((fieldName) => new FormFieldImagePicker({fieldName}));
  }
}

const record = {front: [takenPhoto('a.jpg'), takenPhoto('b.jpg')], back: []};

const receive = jest.fn();

function Opener() {
  const navigation = useNavigation<AppNavigation>();
  const queryKey = ['photos'];
  useScreenCallbackData(queryKey, receive);
  const open = () =>
    navigation.navigate('Form', {title: 'Photos', form: new PhotoForm(record), queryKey, uploadImages: true});
  return <Button title="Open" onPress={open} />;
}

test('hands back pictures that are on the server; a failed upload can be tried again', async () => {
  renderScreen(<Opener />, formRoutes);
  await press('button', 'Open');
  company().addFault({path: ServerEndpoints.UploadFile3, status: 500, body: {msg: 'The disk is full'}});
  await press('button', 'Submit');
  expect(await screen.findByText('The disk is full')).toBeOnTheScreen();
  expect(receive).not.toHaveBeenCalled();

  company().clearFaults();
  await press('button', 'OK');
  await press('button', 'Submit');
  await screen.findByRole('button', {name: 'Open'});
  const uploaded = {relativePath: expect.stringMatching(/^\/upload/), uri: expect.stringMatching(/^http/)};
  expect(receive).toHaveBeenCalledWith({
    front: [expect.objectContaining({name: 'a.jpg', ...uploaded}), expect.objectContaining({name: 'b.jpg'})],
    back: [],
  });
});
