import {useRoute} from '@react-navigation/native';
import {screen, userEvent} from '@testing-library/react-native';
import {Linking, Text} from 'react-native';
import {ImageCropPickerUtils} from '@/core/files/ImageCropPickerUtils';
import {PermissionService} from '@/core/files/PermissionService';
import type {TLImageData} from '@/core/files/TLImageData';
import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import type {Route} from '@/core/navigation/routes';
import {press, renderScreen} from '../../../tests/renderScreen';
import {takenPhoto} from '../../../tests/takenPhoto';
import {Form} from '../Form';
import {FormView} from '../FormView';
import {WorkCenterPicker} from '../pickers/values/workCenterPickers';
import {formRoutes} from '../routes';
import {FormFieldImagePicker, type FormFieldImagePickerProps} from './FormFieldImagePicker';

const photoField = (props: FormFieldImagePickerProps) =>
  new FormFieldImagePicker({fieldName: 'photos', title: 'Photos', ...props});

class PhotoForm extends Form<{photos: TLImageData[]}> {
  constructor(
    photos: TLImageData[],
    private readonly props: FormFieldImagePickerProps,
  ) {
    super({photos});
  }
  override getFields() {
    return [photoField(this.props)];
  }
}

const photoBrowser: Route = {
  name: 'PhotoBrowser',
  getComponent: () => () => <Text>{JSON.stringify(useRoute().params)}</Text>,
};

function open(photos: TLImageData[], props: FormFieldImagePickerProps) {
  const onSubmit = jest.fn<void, [{photos: TLImageData[]}]>();
  const form = new PhotoForm(photos, props);
  renderScreen(<FormView form={form} onSubmitFormValues={onSubmit} />, [...formRoutes, photoBrowser]);
  return async () => {
    await press('button', 'Submit');
    return onSubmit.mock.lastCall?.[0].photos ?? [];
  };
}

const stored = (name: string) =>
  new TLImageDataRemote(`http://x/${name}`, `/${name}`, name, `http://x/small-${name}`);

beforeEach(() => {
  jest.spyOn(PermissionService, 'check').mockResolvedValue('granted');
  jest.spyOn(Date, 'now').mockReturnValue(1); // all in the same moment, with the same chance
  jest.spyOn(Math, 'random').mockReturnValue(0);
  jest.spyOn(ImageCropPickerUtils, 'openPicker').mockResolvedValue(['b', 'c'].map(takenPhoto));
});
afterEach(() => jest.restoreAllMocks());

test('new pictures join the others; describing or removing one leaves the rest as they are', async () => {
  const first = stored('a');
  const submit = open([first], {canInputRemark: true, canInputType: true});
  await press('button', 'Album Photos');
  await userEvent.type(await screen.findByLabelText('Remarks Photo 2'), 'front');
  await userEvent.press(screen.getAllByRole('radio', {name: 'Contract'})[1]!);
  const photos = await submit();
  expect(photos).toMatchObject([
    {uri: 'http://x/a'},
    {uri: 'file:///b', remark: 'front', type: 'Contract'},
    {uri: 'file:///c', remark: '', type: 'In-House'},
  ]);
  expect(photos[0]).toBe(first);

  await press('button', 'Clear Photo 2');
  const rest = await submit();
  expect(rest).toHaveLength(2);
  expect(rest[1]).toBe(photos[2]);
});

test.each([
  ['a tile', {}, 'PDF'],
  ['a line', {canInputRemark: true}, 'contract.pdf'],
])(
  'as %s a file that is no picture says which one it is, and opens in the browser',
  async (_, props, text) => {
    const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
    const files = ['contract.pdf', 'front.png'].map(
      (name) => new TLImageDataRemote(`http://x/${name}`, name, name),
    );
    open(files, props);
    expect(await screen.findByText(text)).toBeVisible();
    expect(screen.getByRole('button', {name: 'Clear contract.pdf'})).toBeVisible();
    for (const name of ['contract.pdf', 'OK']) await press('button', name);
    expect(openURL.mock.calls).toEqual([['http://x/contract.pdf']]);
    await press('button', 'Photo 2');
    expect(await screen.findByText(/"photos":\["http:\/\/x\/front.png"\],"initialIndex":0/)).toBeVisible();
  },
);

test('a picture takes a work centre, and leaves it again', async () => {
  const data = [{label: 'Printing', value: 7}];
  jest.spyOn(WorkCenterPicker.prototype, 'getValues').mockResolvedValue({data, hasNextPage: false});
  const submit = open([stored('a')], {canInputWorkCenter: true});
  await press('button', 'Select Work Center');
  await press('checkbox', 'Printing');
  await screen.findByRole('button', {name: 'Printing'});
  expect(await submit()).toMatchObject([{wcId: 7, wcName: 'Printing', relativePath: '/a'}]);
  await press('button', 'Delete');
  expect(await submit()).toMatchObject([{wcId: undefined, wcName: undefined}]);
});

test('a field for one picture offers to add it only while there is none', async () => {
  open([stored('a')], {multiple: false});
  expect(screen.queryByRole('button', {name: 'Album Photos'})).toBeNull();
  await press('button', 'Clear Photo 1');
  expect(screen.getByRole('button', {name: 'Album Photos'})).toBeOnTheScreen();
});

test('a press shows the pictures in full size, beginning with the pressed one', async () => {
  open([stored('a'), stored('b')], {});
  await press('button', 'Photo 2');
  const shown = {photos: ['http://x/a', 'http://x/b'], initialIndex: 1, preventDownload: true};
  expect(await screen.findByText(JSON.stringify(shown))).toBeOnTheScreen();
});

test.each<[FormFieldImagePickerProps, number, string | undefined, before?: number]>([
  [{required: true}, 0, 'Photos cannot be empty!'],
  [{maxImageCount: 3}, 3, undefined],
  [{maxImageCount: 3}, 4, 'Cannot exceed 3 photos'],
  [{}, 19, 'Cannot exceed 18 photos'],
  [{maxImageCount: 0}, 99, undefined],
  [{maxImageCount: 3}, 4, undefined, 5], // one of those that were stored has gone
])('%j, with %i pictures: %s', (props, count, message, before = 0) => {
  const [photos, initial] = [count, before].map((length) => Array.from({length}, () => stored('a')));
  expect(photoField(props).validate(photos, {initialValues: {photos: initial}, formValues: {}})).toBe(
    message,
  );
});
