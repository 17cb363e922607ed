import {beginFrom, whenMadeFrom} from './madeFrom';

test('photos that are on their way for ever, on a dead line, do not hold up the next document for ever', async () => {
  jest.useFakeTimers();
  const order = {billCode: 'YW1', documentKey: '1_YWGL'};
  beginFrom(order, new Promise(() => {}));
  const wait = whenMadeFrom(order);
  jest.runAllTimers();
  await expect(wait).resolves.toBeUndefined();
});
