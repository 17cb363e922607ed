import {screen} from '@testing-library/react-native';
import {OperationService} from '@/core/state/OperationService';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {renderScreen} from '../../../tests/renderScreen';
import {CaiGouTuiHuoListXZFK, CaiGouTuiHuoListXZTZ} from './CaiGouTuiHuoListSingleTallySet';
import {WaiXieListXZFK, WaiXieListXZTZ} from './WaiXiePickerListSingleTallySet';
import {YeWuListXZKPD, YeWuListXZSKD, YeWuListXZTZD} from './YeWuListSingleTallySet';

const company = sampleCompany();
beforeEach(() => logIn(company()));

const KEY = ['bills'];
/** What callers pass; the list knows better. */
const wrong = {examined: 'N', closed: 'Y', paied: 'Y', tallySetIds: '2,3', tallySet: 'Both'};

test.each<[string, DocumentList, object]>([
  ['receipts', new YeWuListXZSKD(KEY, wrong), {examined: 'Y', collected: 'N', closed: 'N'}],
  ['adjusted orders', new YeWuListXZTZD(KEY, wrong), {examined: 'Y', closed: 'N'}],
  ['invoices', new YeWuListXZKPD(KEY, wrong), {eventType: 'NEED_INVO', closed: 'N'}],
  ['outsourcing payments', new WaiXieListXZFK(KEY, wrong), {examined: 'Y', paied: 'N'}],
  ['adjusted outsourcing', new WaiXieListXZTZ(KEY, wrong), {examined: 'Y'}],
  ['purchase payments', new CaiGouTuiHuoListXZFK(KEY, wrong), {examined: 'Y', paied: 'N'}],
  ['adjusted returns', new CaiGouTuiHuoListXZTZ(KEY, 'BACK', wrong), {examined: 'Y', billType: 'BACK'}],
])('the bills of %s come from one tally set, and only those that fit', (_, list, expected) => {
  const [first] = TLTallySetService.activeTallySet;
  expect(list.getListDefaultParams()).toMatchObject({
    ...expected,
    originType: 'SELECT',
    tallySetIds: first?.id,
    tallySet: first?.name,
  });
});

test('what is owed on an order is for those who may know', async () => {
  const list = () => new YeWuListXZSKD(KEY);
  const {unmount} = renderScreen(<DocumentListContainer documentList={list()} selectable />);
  expect((await screen.findAllByText(/Receivable: ¥\d/)).length).toBeGreaterThan(0);
  unmount();
  OperationService.load([{id: 1, pid: 0, code: 'NO_BUSI_COST', name: ''}], false);
  renderScreen(<DocumentListContainer documentList={list()} selectable />);
  await screen.findAllByRole('checkbox', {name: /^YW/});
  expect(screen.queryByText(/Receivable/)).toBeNull();
});
