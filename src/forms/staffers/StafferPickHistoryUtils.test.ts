import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {plainStore} from '@/core/state/plainStore';
import {StafferPickHistoryUtils} from './StafferPickHistoryUtils';

const key = `${LoginDataServiceUtils.getUserUniqueId()}_stafferPickHistory`;
const pick = (id: number) => StafferPickHistoryUtils.add({id, stafferName: `Staffer ${id}`});
const ids = async () => (await StafferPickHistoryUtils.get()).map(({id}) => id);

test.each([
  ['keeps all of several quick picks, each once', [1, 2, 1], [1, 2]],
  ['forgets the oldest of eleven', [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11], [11, 10, 9, 8, 7, 6, 5, 4, 3, 2]],
])('%s', async (_, picks, expected) => {
  await plainStore.remove(key);
  await Promise.all(picks.map(pick));
  expect(await ids()).toEqual(expected);
});

test('begins anew where what is stored can not be read', async () => {
  await plainStore.set(key, '[{"id":');
  expect(await ids()).toEqual([]);
  await pick(5);
  expect(await ids()).toEqual([5]);
});
