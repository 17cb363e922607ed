import {useRoute} from '@react-navigation/native';
import {screen} from '@testing-library/react-native';
import {Linking, Text} from 'react-native';
import {press, renderScreen} from '../../../../tests/renderScreen';
import {GenericDetailItemUtils} from '../GenericDetailItemUtils';
import {TLGenericDetailAccessories} from './TLGenericDetailAccessories';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const photoBrowser = {
  name: 'PhotoBrowser',
  getComponent: () => () => <Text>{JSON.stringify(useRoute().params)}</Text>,
};

function show(avoidDownload: boolean) {
  const files = ['a.png', 'plan.pdf', 'b.jpg'].map((fileName, id) => ({
    id,
    fileName,
    filePath: `http://x/${fileName}`,
  }));
  const [row] = GenericDetailItemUtils.Accessories(files, avoidDownload);
  renderScreen(row && <TLGenericDetailAccessories {...row} />, [photoBrowser]);
}

test('a file opens in the browser once the user agrees; a picture opens among the pictures', async () => {
  show(false);
  await press('button', 'plan.pdf');
  expect(openURL).not.toHaveBeenCalled();
  await press('button', 'OK');
  expect(openURL.mock.calls).toEqual([['http://x/plan.pdf']]);
  await press('button', 'b.jpg');
  const opened = {photos: ['http://x/a.png', 'http://x/b.jpg'], initialIndex: 1, preventDownload: false};
  expect(await screen.findByText(JSON.stringify(opened))).toBeVisible();
});

test('where files may not leave the app, only pictures open, and nobody can save them', async () => {
  show(true);
  expect(screen.getAllByRole('button')).toHaveLength(2);
  expect(screen.queryByRole('button', {name: /plan/})).toBeNull();
  await press('button', 'a.png');
  expect(await screen.findByText(/"preventDownload":true/)).toBeVisible();
});
