import {screen, userEvent} from '@testing-library/react-native';
import {press, renderScreen} from '../../../../tests/renderScreen';
import {TLGenericDetailProjectDetail} from './TLGenericDetailProjectDetail';

test('a press on the heading or beside it folds the rest in or out, one on the picture does not', async () => {
  renderScreen(
    <TLGenericDetailProjectDetail
      title="Letters"
      subTitle="CP-1"
      originImageUrl="http://x/a.png"
      expandItems={[{type: 'titleDesc', title: 'Size: ', desc: '2 m'}]}
    />,
    [{name: 'PhotoBrowser', getComponent: () => () => null}],
  );
  const isUnfolded = () => Boolean(screen.queryByText('2 m', {includeHiddenElements: true}));
  expect(isUnfolded()).toBe(false);
  await press('button', 'Letters');
  expect(isUnfolded()).toBe(true);
  await userEvent.press(screen.getByText('CP-1'));
  expect(isUnfolded()).toBe(false);
  await press('button', 'Photo 1');
  expect(isUnfolded()).toBe(false);
});
