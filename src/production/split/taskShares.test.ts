import {getSplitParams, readShares, updateMainStafferPerc, type TaskSplitInfo} from './taskShares';

const maker: TaskSplitInfo = {stafId: 1, stafName: 'Ann', perc: '1', isMng: 'Y'};
const helper = (stafId: number, perc: string): TaskSplitInfo => ({stafId, stafName: 'Li', perc, isMng: 'N'});

type Params = Partial<ReturnType<typeof getSplitParams>>;

test.each<[string, TaskSplitInfo[], TaskSplitInfo[], Params]>([
  ['the helpers only', [maker], [maker, helper(2, '0.3'), helper(3, '')], {percStr: '0.3,0', stafIds: '2,3'}],
  ['a share that came as a number', [], readShares([{...helper(2, ''), perc: 0.3}, maker]), {percStr: '0.3'}],
  ['who does not help any more', [maker, helper(2, '0.3')], [maker], {percStr: '0', stafIds: '2'}],
])('the server is told %s', (_, loaded, people, expected) => {
  expect(getSplitParams(loaded, updateMainStafferPerc(people))).toMatchObject(expected);
});

test.each([
  ['nobody', [], 'No staff selected!'],
  ['all of it', [helper(2, '0.6'), helper(3, '0.4')], /^Total split value/],
  ['less than nothing', [helper(2, '-0.5')], 'Please enter 0~1'],
  ['what would be read as two shares', [helper(2, '0,3')], 'Please enter 0~1'],
])('a task can not be shared by giving %s', (_, helpers, message) => {
  const people = updateMainStafferPerc([maker, ...helpers]);
  expect(() => getSplitParams([maker], people)).toThrow(message);
});
