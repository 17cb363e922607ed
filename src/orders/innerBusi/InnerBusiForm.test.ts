import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {InnerBusiForm} from './InnerBusiForm';
import type {InnerBusinessValue} from './InnerBusinessValue';
import {InternalProductionQueryTallySetPicker} from './InternalProductionQueryTallySetPicker';

test.each<[string, number, InnerBusinessValue, 'innerCost' | 'innerRate', InnerBusinessValue]>([
  ['the amount follows the percentage', 80, {innerRate: '12.5'}, 'innerRate', {innerCost: '10'}],
  ['the percentage follows the amount', 80, {innerCost: '10'}, 'innerCost', {innerRate: '12.5'}],
  ['nothing has no percentage', 0, {innerCost: '5'}, 'innerCost', {innerRate: '0'}],
])('%s', (_, cost, values, changed, expected) => {
  expect(new InnerBusiForm({}, cost).updateOtherFieldValue(values, changed)).toEqual({
    ...values,
    ...expected,
  });
});

const company = sampleCompany();

test('the billing tally set cannot be the one that produces', async () => {
  await logIn(company());
  const {data} = await new InternalProductionQueryTallySetPicker(3).getValues({pageNum: 1});
  expect(data.map(({value}) => value)).toEqual([1, 2]);
  expect(company().requests('/v1/api/tally/set/select/list').at(-1)?.body).toMatchObject({
    eventType: 'INNER_PROD',
  });
});
