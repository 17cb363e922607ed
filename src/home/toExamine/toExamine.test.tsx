import {screen} from '@testing-library/react-native';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {documentRoutes} from '@/documents/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {registerOutput} from '@/output/register';
import {getTextWidth, READABLE} from '@/ui/textWidths';
import {registerWarehouse} from '@/warehouse/register';
import {DaiShenHeSummaryScreen, toGroups} from './DaiShenHeSummaryScreen';
import {createListToExamine} from './listsToExamine';

jest.mock('react-native/Libraries/Utilities/useWindowDimensions');
jest.mocked(useWindowDimensions).mockReturnValue({width: 320, height: 640, scale: 2, fontScale: 1});

registerWarehouse();
registerOutput();
const company = sampleCompany();

test('groups keep their order, and what has nothing to examine is left out', () => {
  const count = (parentCode: string, code: string, value?: number) => ({parentCode, code, value});
  const counts = [
    count('KCDS', 'CKD', 2),
    count('CGDS', 'CGD', 0),
    count('KCDS', 'LKD', 1),
    count('YWDS', 'YWD', 3),
    count('KCDS', 'DBD'),
    count('NEW', 'XXD', 9),
  ];
  expect(toGroups(counts).map(({name, entries}) => [name, ...entries.map(({code}) => code)])).toEqual([
    ['Business to Examine', 'YWD'],
    ['Stock to Examine', 'CKD', 'LKD'],
  ]);
});

test('words stay whole and readable on a narrow phone', async () => {
  await logIn(company(), 'boss');
  renderScreen(<DaiShenHeSummaryScreen />, documentRoutes);
  const label = await screen.findByText('Outsourcing Order');
  const {fontSize} = StyleSheet.flatten(label.props.style) as {fontSize: number};
  expect(getTextWidth('Outsourcing') * fontSize).toBeLessThan(65);
  expect(fontSize).toBeGreaterThan(READABLE);
});

test('an examined document leaves its list, and the counts are asked for once more on the way back', async () => {
  await logIn(company(), 'boss');
  renderScreen(<DaiShenHeSummaryScreen />, documentRoutes);
  await press('button', '\\d+ Stock-in Order');
  const {length} = await screen.findAllByText('Not Examined');
  const asked = company().requests(ServerEndpoints.RuKuDanList).at(-1)?.body;
  expect(asked).toMatchObject({eventType: 'TODO', examined: 'N', startDate: expect.any(String)});
  expect(asked).not.toHaveProperty('endDate'); // documents are dated ahead, too
  await press('button', 'Examine');
  await screen.findByText(/success/i);
  expect(screen.getAllByText('Not Examined')).toHaveLength(length - 1);

  const counted = () => company().requests(ServerEndpoints.DaiShenHeSummary).length;
  expect(counted()).toBe(1);
  await press('button', 'Back');
  expect(await screen.findByRole('button', {name: `${length - 1} Stock-in Order`})).toBeVisible();
  expect(counted()).toBe(2);
});

test('requisitions that wait have no filter by what happens only later', async () => {
  await logIn(company());
  const list = createListToExamine('LLD')!;
  const fields = list.getFilterConfig()!.getForm({}).getFields();
  const menus = list.getQuickFilterConfig()!.getDropDownMenuConfig();
  const filters = [
    ...fields.map((field) => field.transformFormValueToSubmitValue({})),
    ...menus.flatMap(({data}) => data.map(({value}) => value)),
  ].flatMap((params) => Object.keys(params ?? {}));
  expect(filters).toEqual(expect.arrayContaining(['startDate', 'storehouseId', 'sortType']));
  expect(filters.filter((name) => /^(examine|outed)/.test(name))).toEqual([]);
});
