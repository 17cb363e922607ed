import {HistoryServerUtils} from './HistoryServerUtils';

test('a server verified again moves to the top; quick changes all count', async () => {
  const [one, other] = [
    {host: 'one.test', port: '1'},
    {host: 'other.test', port: '1'},
  ];
  await Promise.all([one, other, one].map((server) => HistoryServerUtils.add(server)));
  expect(await HistoryServerUtils.get()).toEqual([one, other]);
  expect(await HistoryServerUtils.delete({...one, port: '2'})).toEqual([one, other]);
  expect(await HistoryServerUtils.delete(one)).toEqual([other]);
});
