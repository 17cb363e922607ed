import {WorkQueue} from './WorkQueue';

test('work runs one after another, also past a failure, which reaches its own caller only', async () => {
  const queue = new WorkQueue();
  const steps: string[] = [];
  const work = (name: string, end: () => string) => async () => {
    steps.push(`${name} begins`);
    await Promise.resolve();
    steps.push(`${name} ends`);
    return end();
  };
  const fail = () => {
    throw new Error('no storage');
  };
  const results = await Promise.allSettled([
    queue.run(work('first', fail)),
    queue.run(work('second', () => 'done')),
  ]);
  expect(steps).toEqual(['first begins', 'first ends', 'second begins', 'second ends']);
  expect(results).toMatchObject([{reason: new Error('no storage')}, {value: 'done'}]);
});
