import {useRoute} from '@react-navigation/native';
import {screen} from '@testing-library/react-native';
import {setStringAsync} from 'expo-clipboard';
import {Linking, Text} from 'react-native';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {ToastService} from '@/ui/toasts/ToastService';
import {press, renderScreen} from '../../../../tests/renderScreen';
import type {BaseInfoText, DetailCapability} from '../GenericDetail';
import {linkManText, TLGenericDetailBaseInfo} from './TLGenericDetailBaseInfo';
import {TLGenericDetailTitleDesc} from './TLGenericDetailTitleDesc';

jest.mock('expo-clipboard', () => ({setStringAsync: jest.fn(async () => true)}));

const openURL = jest.spyOn(Linking, 'openURL');
const photoBrowser = {
  name: 'PhotoBrowser',
  getComponent: () => () => <Text>{JSON.stringify(useRoute().params)}</Text>,
};
const showRow = (desc: string, capability: DetailCapability) =>
  renderScreen(<TLGenericDetailTitleDesc title="Text：" desc={desc} capability={capability} />, [
    photoBrowser,
  ]);

beforeEach(() => openURL.mockReset().mockResolvedValue(undefined));

test.each<[string, BaseInfoText, string[]]>([
  [
    'a contact with a phone dials the number alone',
    linkManText('Ann Li', '138'),
    ['Call Ann Li 138', 'tel:138'],
  ],
  ['a phone without a contact', linkManText(null, '138'), ['Call 138', 'tel:138']],
  ['a contact without a phone', linkManText('Ann Li'), []],
  ['an address to write to', {value: 'a@b.c', capability: 'mailto'}, ['Write to a@b.c', 'mailto:a@b.c']],
])('%s', async (_, text, [button, link]) => {
  renderScreen(<TLGenericDetailBaseInfo texts={[text, {label: 'without a value'}]} />);
  expect(screen.queryByText(/without/)).toBeNull();
  if (button) await press('button', button);
  else expect(screen.queryByRole('button')).toBeNull();
  expect(openURL.mock.calls).toEqual(link ? [[link]] : []);
});

test.each<[string, string, DetailCapability, string]>([
  ['a host opens over http', 'signs.example', 'browse', 'http://signs.example'],
  ['a secure address stays secure', 'HTTPS://signs.example', 'browse', 'HTTPS://signs.example'],
  ['a file opens by its address', 'http://x/plan.pdf', 'asAttachFile', 'http://x/plan.pdf'],
])('%s, once the user agrees to leave the app', async (_, value, capability, expected) => {
  showRow(value, capability);
  await press('button', capability === 'browse' ? `Open ${value}` : 'Tap to Preview');
  expect(openURL).not.toHaveBeenCalled();
  await press('button', 'OK');
  expect(openURL.mock.calls).toEqual([[expected]]);
});

test('a picture on the web opens in the app', async () => {
  showRow('signs.example/A.PNG', 'browse');
  await press('button', 'Open');
  expect(await screen.findByText(/http:\/\/signs.example\/A.PNG/)).toBeVisible();
  expect(openURL).not.toHaveBeenCalled();
});

test('a text is copied as it is', async () => {
  showRow('HT-31', 'copy');
  await press('button', 'Copy HT-31');
  expect(setStringAsync).toHaveBeenCalledWith('HT-31');
});

test('an address asks for the map app unless there is a usual one; a missing app is reported', async () => {
  await TLCustomDataService.load('user');
  showRow('Harbour Road', 'openInMapApp');
  await press('button', 'Show Harbour Road');
  await press('button', 'Baidu Map');
  expect(openURL.mock.lastCall?.[0]).toMatch(/^baidumap:.*Harbour/);

  await TLCustomDataService.setCustomData({defaultMapType: 'TencentMap'});
  openURL.mockRejectedValue(new Error('no app'));
  const showError = jest.spyOn(ToastService, 'show');
  await press('button', 'Show Harbour Road');
  expect(openURL.mock.lastCall?.[0]).toMatch(/^qqmap:/);
  expect(showError.mock.lastCall?.[0].message).toMatch('installed Tencent Map');
});
