import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ToastService} from '../toasts/ToastService';
import {runWithOverlay} from './runWithOverlay';
import {TLLoadingModal} from './TLLoadingModal';
import {LoadingModalController} from './useLoadingModal';

jest.unmock('./successTimes');
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function openScreen() {
  const overlay = new LoadingModalController();
  const {unmount} = render(<TLLoadingModal controller={overlay} />);
  return {overlay, leave: unmount};
}

const pressBack = () => fireEvent(screen.root, 'requestClose');
const tapOn = (text: string) => fireEvent(screen.getByText(text), 'responderRelease', {nativeEvent: {}});
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test('what follows a success runs once, when the overlay has gone', async () => {
  const {overlay} = openScreen();
  const next = jest.fn(() => expect(screen.queryByText('Saved')).toBeNull());
  act(() => overlay.showLoading('Saving'));
  act(() => overlay.showSuccess('Saved', next));
  expect(screen.getByText('Saved')).toBeVisible();
  await pass(999);
  expect(next).not.toHaveBeenCalled();
  await pass(1);
  act(() => overlay.onClose());
  expect(next).toHaveBeenCalledTimes(1);
});

test('a failure shown just after a success stays until the user answers', async () => {
  const {overlay} = openScreen();
  const [afterSuccess, afterFailure] = [jest.fn(), jest.fn()];
  act(() => overlay.showSuccess('Saved', afterSuccess));
  act(() => overlay.showFail('Not sent', new Error('no network'), afterFailure));
  await pass(1000);
  expect(screen.getByText('no network')).toBeVisible();
  fireEvent.press(screen.getByRole('button'));
  expect(screen.queryByText('no network')).toBeNull();
  expect(afterSuccess).not.toHaveBeenCalled();
  expect(afterFailure).toHaveBeenCalledTimes(1);
});

test('a failure after the user has left is told where they are now', async () => {
  const {overlay, leave} = openScreen();
  act(() => overlay.showLoading('Saving'));
  leave();
  overlay.showFail('Not saved', new Error('no network'));
  expect(ToastService.current.toasts).toMatchObject([{message: 'Not saved: no network', type: 'danger'}]);
});

const cancel = jest.fn();
test.each([
  ['running work', (o) => o.showLoading('text'), {tap: 'stays', back: 'hides'}],
  ['running work with a way out', (o) => o.showLoading('text', cancel), {tap: 'cancels', back: 'cancels'}],
  ['a question', (o) => o.showDialog('text'), {tap: 'hides', back: 'hides'}],
  [
    'a question that hears a refusal',
    (o) => o.showDialog('text', '', cancel, cancel),
    {tap: 'cancels', back: 'cancels'},
  ],
  ['a failure', (o) => o.showFail('text'), {tap: 'hides', back: 'hides'}],
] as [string, (overlay: LoadingModalController) => void, {tap: string; back: string}][])(
  'a tap beside the buttons and the back key on %s',
  (_, show, expected) => {
    const {overlay} = openScreen();
    const outcome = (leave: () => void) => {
      cancel.mockClear();
      act(() => show(overlay));
      act(() => jest.advanceTimersByTime(300));
      leave();
      return cancel.mock.calls.length ? 'cancels' : screen.queryByText('text') ? 'stays' : 'hides';
    };
    expect({tap: outcome(() => tapOn('text')), back: outcome(pressBack)}).toEqual(expected);
  },
);

test('a double tap on what begins an upload does not cancel it, a later tap does', async () => {
  const {overlay} = openScreen();
  cancel.mockClear();
  act(() => overlay.showLoading('Signing'));
  act(() => overlay.showLoading('Uploading 1/2', cancel));
  tapOn('Uploading 1/2');
  expect(cancel).not.toHaveBeenCalled();
  await pass(300);
  act(() => overlay.showLoading('Uploading 2/2', cancel));
  tapOn('Uploading 2/2');
  expect(cancel).toHaveBeenCalledTimes(1);
});

test('a double tap does not close the success of quick work unread, a later tap does', async () => {
  const {overlay} = openScreen();
  act(() => overlay.showLoading('Saving'));
  act(() => overlay.showSuccess('Saved'));
  tapOn('Saved');
  expect(screen.getByText('Saved')).toBeVisible();
  await pass(300);
  tapOn('Saved');
  expect(screen.queryByText('Saved')).toBeNull();
});

test('a double tap on OK confirms once, and the action finds the overlay gone', () => {
  const {overlay} = openScreen();
  const action = jest.fn(() => expect(screen.queryByText('Sure?')).toBeNull());
  const confirm = jest.fn(() => overlay.dismiss(action));
  act(() => overlay.showDialog('Sure?', undefined, confirm));
  const ok = screen.getByText('OK');
  act(() => {
    fireEvent.press(ok);
    fireEvent.press(ok);
  });
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(action).toHaveBeenCalledTimes(1);
});

test('an overlay hidden before it could show lets the follow-up run', () => {
  const {overlay} = openScreen();
  const action = jest.fn();
  act(() => {
    overlay.showLoading();
    overlay.dismiss(action);
  });
  expect(action).toHaveBeenCalledTimes(1);
});

describe('runWithOverlay', () => {
  const run = jest.fn(() => new Promise<string>((resolve) => setTimeout(resolve, 500, 'DD-1')));
  const then = jest.fn();
  const work = {loading: 'Saving', success: 'Saved', fail: 'Not saved', run, then};
  beforeEach(() => jest.clearAllMocks());

  test('a second press does nothing while the work runs, but says so after the back key', async () => {
    const {overlay} = openScreen();
    const notice = jest.spyOn(ToastService, 'show');
    const press = () => act(() => runWithOverlay(overlay, work));
    press();
    press();
    await pass(300);
    expect(notice).not.toHaveBeenCalled();
    pressBack();
    press();
    expect(notice).toHaveBeenCalledTimes(1);
    expect(run).toHaveBeenCalledTimes(1);
    await pass(200);
    expect(screen.getByText('Saved')).toBeVisible();
    await pass(1000);
    expect(then.mock.calls).toEqual([['DD-1']]);
    press();
    expect(run).toHaveBeenCalledTimes(2);
  });

  test('a failure shows its text, nothing follows, and the user can try again', async () => {
    const {overlay} = openScreen();
    run.mockRejectedValueOnce(new Error('sold out'));
    act(() => runWithOverlay(overlay, work));
    await pass(0);
    expect(screen.getByText('Not saved')).toBeVisible();
    expect(screen.getByText('sold out')).toBeVisible();
    fireEvent.press(screen.getByText('OK'));
    expect(then).not.toHaveBeenCalled();
    act(() => runWithOverlay(overlay, {...work, success: undefined}));
    await pass(500);
    expect(then).toHaveBeenCalledTimes(1);
  });

  test('where the screen stays, a success is a glance', async () => {
    const {overlay} = openScreen();
    act(() => runWithOverlay(overlay, {...work, then: undefined}));
    await pass(500);
    expect(screen.getByText('Saved')).toBeVisible();
    await pass(200);
    expect(screen.queryByText('Saved')).toBeNull();
  });

  test('nothing follows on a screen that the user has left', async () => {
    const {overlay, leave} = openScreen();
    act(() => runWithOverlay(overlay, work));
    pressBack();
    leave();
    await pass(1000);
    expect(then).not.toHaveBeenCalled();
  });
});
