import {act, screen} from '@testing-library/react-native';
import {plainStore} from '@/core/state/plainStore';
import {press, renderScreen} from '../../../tests/renderScreen';
import {NewVersionTipsView} from './NewVersionTipsView';

const isShown = async () => {
  const {unmount} = renderScreen(<NewVersionTipsView />);
  await act(async () => {});
  const found = screen.queryByText('New Version Features') !== null;
  return {found, unmount};
};

test('the tips are told until somebody on this phone has seen enough of them', async () => {
  const first = await isShown();
  expect(first.found).toBe(true);
  await press('button', 'No longer prompt');
  await act(async () => {});
  expect(screen.queryByText('New Version Features')).toBeNull();
  first.unmount();
  expect((await isShown()).found).toBe(false);
  expect(await plainStore.get('1.4.1_newVersionTips')).toBe('ignore'); // the name that installed apps know
});
