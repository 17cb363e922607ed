import {useRoute} from '@react-navigation/native';
import {screen} from '@testing-library/react-native';
import {Linking, Text} from 'react-native';
import {press, renderScreen} from '../../../../tests/renderScreen';
import {accessoriesToImageModels} from '../ImageModelUtils';
import {TLGenericDetailImages} from './TLGenericDetailImages';
import {TLGenericDetailPhotosSmaller} from './TLGenericDetailPhotosSmaller';

const photoBrowser = {
  name: 'PhotoBrowser',
  getComponent: () => () => <Text>{JSON.stringify(useRoute().params)}</Text>,
};

test.each([
  ['tiles', TLGenericDetailImages, 'PDF'],
  ['small photos', TLGenericDetailPhotosSmaller, 'plan.pdf'],
])(
  'among %s a file says what it is, opens in the browser, and is not leafed through',
  async (_, Row, text) => {
    const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
    const files = ['plan.pdf', 'b.jpg'].map((fileName, id) => ({id, fileName, filePath: `http://x/${id}`}));
    renderScreen(<Row images={accessoriesToImageModels(files)} />, [photoBrowser]);
    expect(await screen.findByText(text)).toBeVisible();
    for (const name of ['plan.pdf', 'OK']) await press('button', name);
    expect(openURL.mock.calls).toEqual([['http://x/0']]);
    await press('button', 'Photo 2');
    expect(await screen.findByText(JSON.stringify({photos: ['http://x/1'], initialIndex: 0}))).toBeVisible();
  },
);
