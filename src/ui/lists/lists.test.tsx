/*
 * Checks what a list shows at its end, in place of its rows and while it is pulled down. The
 * status and no-data rules are tested as plain functions over tables, the rest by rendering
 * components and looking for roles, labels and texts. Where a toast is expected, ToastHost is
 * rendered beside the control, as it is what draws the alert.
 */
import {NavigationContainer} from '@react-navigation/native';
import {act, render, screen, userEvent} from '@testing-library/react-native';
import {Platform, RefreshControl} from 'react-native';
import {ToastHost} from '../toasts/ToastHost';
import {isListNoData, isNoData} from './isNoData';
import {ScreenLoadingView} from './ScreenLoadingView';
import {getInfiniteListFooterStatus, TLInfiniteListFooter, TLListFooterStatus} from './TLInfiniteListFooter';
import {TLListEmptyView} from './TLListEmptyView';
import {TLRefreshControl} from './TLRefreshControl';

// `userEvent` waits between pressing and letting go. With fake timers it moves the clock itself,
// so a press costs no real time.
beforeEach(() => jest.useFakeTimers());

// The flags overlap on purpose: `empty` has a next page and a running fetch, `noMore` a running
// fetch. Swapping the checks in the function would fail these rows.
test.each([
  ['empty', false, true, true],
  ['noMore', true, false, true],
  ['loading', true, true, true],
  ['tap', true, true, false],
] as const)(
  'the footer is "%s" with data %s, a next page %s, loading %s',
  (status, hasData, hasNext, isFetching) => {
    // The name from the table picks the enum's number, which is what the function returns.
    expect(getInfiniteListFooterStatus(hasData, hasNext, isFetching)).toBe(TLListFooterStatus[status]);
  },
);

test('only the tappable footer asks for the next page', async () => {
  const onPress = jest.fn();
  render(<TLInfiniteListFooter status={TLListFooterStatus.tap} onPress={onPress} />);
  await userEvent.press(screen.getByRole('button', {name: 'Tap to load more'}));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The same `onPress` is still given, but while loading there is no button that could call it
  // twice.
  screen.rerender(<TLInfiniteListFooter status={TLListFooterStatus.loading} onPress={onPress} />);
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

// Only undefined, null and an empty array count as nothing. The values 0 and {} are falsy or empty
// in other senses, yet they are data.
test.each([
  [undefined, true],
  [null, true],
  [[], true],
  [[0], false],
  [0, false],
  [{}, false],
])('no data: %j is %s', (data, expected) => {
  expect(isNoData({status: 'success', data})).toBe(expected);
  // The same data under another status is never "no data", as the query hasn't succeeded.
  expect(isNoData({status: 'pending', data})).toBe(false);
});

// Just one page with an empty array means no rows. For {pages: []} the first page is undefined, so
// its data is no array and the answer is false; two empty pages fail on the count of the others.
test.each([
  [undefined, true],
  [{}, true],
  [{pages: [{data: []}]}, true],
  [{pages: [{data: [1]}]}, false],
  [{pages: [{}]}, false],
  [{pages: []}, false],
  [{pages: [{data: []}, {data: []}]}, false],
])('no rows: %j is %s', (data, expected) => {
  expect(isListNoData({status: 'success', data})).toBe(expected);
  expect(isListNoData({status: 'error', data})).toBe(false);
});

test('an empty list says why: a failure counts more than a load, and a load more than nothing', () => {
  // Both props are set, so this shows which one wins; the rerenders then take them away one by
  // one.
  render(<TLListEmptyView isInitialLoading error="No answer" />);
  expect(screen.getByRole('alert', {name: 'No answer'})).toBeOnTheScreen();
  screen.rerender(<TLListEmptyView isInitialLoading />);
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  screen.rerender(<TLListEmptyView />);
  expect(screen.getByText('No Data')).toBeOnTheScreen();
});

describe('pulling', () => {
  // One mock serves all four rows and isn't cleared here. The row that calls it stands last, so
  // the three before it still count 0 calls.
  const onRefresh = jest.fn();
  const loaded = async () => ({error: null});
  test.each([
    ['says that the reload succeeded', {refetchFn: loaded}, 'Refresh Successful'],
    ['shows the error of a query', {refetchFn: async () => ({error: new Error('No answer')})}, 'No answer'],
    ['shows what was thrown', {refetchFn: () => Promise.reject(new Error('Offline'))}, 'Offline'],
    ['leaves everything to an own handler', {refetchFn: loaded, onRefresh}, undefined],
  ])('%s', async (_, control, toast) => {
    render(
      <NavigationContainer>
        <TLRefreshControl {...control} />
        <ToastHost />
      </NavigationContainer>,
    );
    // The handler is called directly in place of a pull. The async `act` lets the promise of the
    // reload settle and the toast appear before the checks.
    await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    if (toast) expect(screen.getByRole('alert')).toHaveTextContent(new RegExp(toast));
    else expect(screen.queryByRole('alert')).toBeNull();
    expect(onRefresh).toHaveBeenCalledTimes(toast ? 0 : 1);
  });
});

test('a list that was pulled down shows that it loads, until it has', async () => {
  let end = () => {};
  // Each call hands its `resolve` to `end`, so the test decides when the reload finishes.
  const refetchFn = () => new Promise<void>((resolve) => (end = resolve));
  render(
    <NavigationContainer>
      <TLRefreshControl refetchFn={refetchFn} />
    </NavigationContainer>,
  );
  // A function, because the props have to be read anew after each render.
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  // The reload runs up to its first await within this `act`, so the control already shows as
  // refreshing while the promise is open.
  act(() => void control().onRefresh());
  expect(control().refreshing).toBe(true);
  await act(async () => end());
  expect(control().refreshing).toBe(false);
});

test('a browser, which cannot be pulled, has a button to try again', async () => {
  // The view reads the platform when it renders, so the change has to come first.
  jest.replaceProperty(Platform, 'OS', 'web');
  const onRefresh = jest.fn();
  const view = (isLoading: boolean) => (
    <NavigationContainer>
      <ScreenLoadingView isLoading={isLoading} error="No answer" onRefresh={onRefresh} />
    </NavigationContainer>
  );
  render(view(false));
  await userEvent.press(screen.getByRole('button', {name: 'Retry'}));
  expect(onRefresh).toHaveBeenCalledTimes(1);
  // The error is still there, but during a load the view passes no retry handler, and the button
  // goes.
  screen.rerender(view(true));
  expect(screen.queryByRole('button')).toBeNull();
});
