import {SystemConfigService} from '@/core/state/SystemConfigService';
import {getOutputValueTypeName, parseRegisterInfo} from './registerFigures';

const task = {procPerc: '0.5', makePerc: '0.8', total: '200', times: '3', opType: 'AREA', innerCost: 50};
const percent = {outpType: 'PERCENT', unit: '%'};

test.each([
  ['a process with a percentage is registered by it', 'AMOUNT', {}, {...percent, cost: '80'}],
  ['work for another tally set has its own price', 'AMOUNT', {innerTsId: 3}, {...percent, cost: '20'}],
  ['without one by quantity', 'AMOUNT', {procPerc: '0'}, {outpType: 'AMOUNT', unit: 'Area', amount: '200'}],
  ['unless the company registers by percent', 'PERCENT', {procPerc: ''}, {...percent, amount: '200'}],
])('%s', (_, mode, fields, expected) => {
  expect(parseRegisterInfo(mode, true, {...task, ...fields})).toEqual(expected);
});

test('counts the multiplier where the company uses it, and hides the cost from who may not see it', () => {
  SystemConfigService.data = {outpTimes: 'Y'};
  expect(parseRegisterInfo('PERCENT', true, task).cost).toBe('240');
  expect(parseRegisterInfo('PERCENT', true, {...task, times: ''}).cost).toBe('80');
  expect(parseRegisterInfo('PERCENT', false, task).cost).toBe('***');
});

test.each([
  ['output by piece', getOutputValueTypeName('OA', 'LENG_W', 'cm'), '（Per Piece, cm）'],
  ['output by finished product', getOutputValueTypeName('PA', 'AMOUNT', 'cm'), '（Total）'],
  ['no output type', getOutputValueTypeName(), '--'],
])('%s is called so', (_, name, expected) => {
  expect(name).toBe(expected);
});
