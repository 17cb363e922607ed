import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {useState, type ComponentType} from 'react';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {TLActionSheetModalConfirm} from './TLActionSheetModalConfirm';
import {TLActionSheetModalOpenMapApp} from './TLActionSheetModalOpenMapApp';

type Sheet = ComponentType<{visible: boolean; onRequestClose: (visible: boolean) => void}>;

let show: () => void;

function openScreen(Sheet: Sheet) {
  function Screen() {
    const [visible, setVisible] = useState(true);
    show = () => setVisible(true);
    return <Sheet visible={visible} onRequestClose={setVisible} />;
  }
  render(<Screen />);
}

const press = (name: string) => userEvent.press(screen.getByRole('button', {name}));
const pressBack = () => fireEvent(screen.root, 'requestClose');

test('a confirmed step runs once, when the sheet has gone, and not after a later refusal', async () => {
  const logOut = jest.fn(() => expect(screen.queryByText('Log out?')).toBeNull());
  openScreen((sheet) => <TLActionSheetModalConfirm {...sheet} title="Log out?" onPressConfirm={logOut} />);
  await press('Confirm');
  expect(logOut).toHaveBeenCalledTimes(1);

  for (const refuse of [() => press('Cancel'), pressBack]) {
    act(show);
    await refuse();
    expect(screen.queryByText('Log out?')).toBeNull();
  }
  expect(logOut).toHaveBeenCalledTimes(1);
});

test('a map app becomes the default only when it is chosen with the tick', async () => {
  await TLCustomDataService.load('user');
  const openMap = jest.fn();
  openScreen((sheet) => <TLActionSheetModalOpenMapApp {...sheet} onPressMapType={openMap} />);
  const saved = () => TLCustomDataService.customData?.defaultMapType;

  await press('Baidu Map');
  expect([openMap.mock.lastCall, saved()]).toEqual([['BaiduMap'], undefined]);

  act(show);
  await userEvent.press(screen.getByRole('checkbox', {name: 'Always use this map'}));
  pressBack();
  expect([openMap.mock.calls.length, saved()]).toEqual([1, undefined]);

  act(show);
  expect(screen.getByRole('checkbox')).toBeChecked();
  await press('Tencent Map');
  expect([openMap.mock.lastCall, saved()]).toEqual([['TencentMap'], 'TencentMap']);
  expect(TLCustomDataService.customData?.playAudio).toBe(true);
});
