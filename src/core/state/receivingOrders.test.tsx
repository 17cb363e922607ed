import {act, renderHook, waitFor} from '@testing-library/react-native';
import {QueryClientProvider} from '@tanstack/react-query';
import type {ReactNode} from 'react';
import {createQueryCacheClient} from '../query/createQueryCacheClient';
import {useRegisteredOutput} from './registeredOutput';
import {TLCustomDataService} from './TLCustomDataService';
import {
  TLReceivingOrderService,
  useIsReceivingOrder,
  useReceivingOrderStatusMutaion,
} from './TLReceivingOrderService';

const fetched = jest.spyOn(globalThis, 'fetch');
const answer = (data: unknown) => new Response(JSON.stringify({code: 200, data}));

test('the server tells whether the user receives orders, but not over what they have pressed since', async () => {
  fetched.mockImplementation(async () => answer('Y'));
  const {result} = renderHook(useIsReceivingOrder);
  await waitFor(() => expect(result.current).toBe(true));

  let release: (response: Response) => void = () => {};
  fetched.mockImplementation(() => new Promise((resolve) => (release = resolve)));
  const late = TLReceivingOrderService.ask();
  act(() => {
    TLReceivingOrderService.isReceivingOrder = false;
  });
  release(answer('Y'));
  await act(() => late);
  expect(result.current).toBe(false);
});

test('a question without an answer changes nothing, and is asked again; one that was answered is not', async () => {
  TLReceivingOrderService.isReceivingOrder = true;
  fetched.mockRejectedValueOnce(new TypeError('Network request failed'));
  await TLReceivingOrderService.ask();
  expect(TLReceivingOrderService.isReceivingOrder).toBe(true);

  fetched.mockImplementation(async () => answer('N'));
  TLReceivingOrderService.askAgain();
  await waitFor(() => expect(TLReceivingOrderService.isReceivingOrder).toBe(false));
  fetched.mockClear();
  TLReceivingOrderService.askAgain();
  expect(fetched).not.toHaveBeenCalled();
});

function renderSwitch() {
  const client = createQueryCacheClient();
  const wrapper = ({children}: {children: ReactNode}) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  return renderHook(useReceivingOrderStatusMutaion, {wrapper});
}

test('starting and stopping name the staffer, once for a double tap', async () => {
  fetched.mockImplementation(async () => answer(null));
  const {result} = renderSwitch();
  fetched.mockClear();
  const stop = () => result.current.mutateAsync({stat: 'N'});
  await act(() => Promise.all([stop(), stop()]));
  expect(fetched).toHaveBeenCalledTimes(1);
  expect(JSON.parse(fetched.mock.lastCall?.[1]?.body as string)).toMatchObject({stafId: 0, stat: 'N'});
});

test('they count for who got no answer, and for who has left the screen', async () => {
  const {result, unmount} = renderSwitch();
  TLReceivingOrderService.isReceivingOrder = false;
  fetched.mockRejectedValueOnce(new TypeError('Network request failed'));
  fetched.mockImplementation(async () => answer('Y'));
  await act(() => result.current.mutateAsync({stat: 'Y'}));
  expect(TLReceivingOrderService.isReceivingOrder).toBe(true);

  result.current.mutate({stat: 'N'});
  unmount();
  await waitFor(() => expect(TLReceivingOrderService.isReceivingOrder).toBe(false));
});

test('who has stopped without an answer has stopped, also where the server then tells nothing', async () => {
  const {result} = renderSwitch();
  TLReceivingOrderService.isReceivingOrder = true;
  fetched.mockRejectedValueOnce(new TypeError('Network request failed'));
  fetched.mockImplementation(async () => answer(null));
  await act(() => result.current.mutateAsync({stat: 'N'}));
  expect(TLReceivingOrderService.isReceivingOrder).toBe(false);
});

test('output is registered in the normal way until the user has chosen another', async () => {
  const {result} = renderHook(useRegisteredOutput);
  expect(result.current?.code).toBe('CGMS');
  await act(() => TLCustomDataService.load('user'));
  await act(() => TLCustomDataService.setCustomData({registeredOutputCode: 'HHMS'}));
  expect(result.current?.code).toBe('HHMS');
});
