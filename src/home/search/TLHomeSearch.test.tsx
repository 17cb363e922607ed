import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {useState} from 'react';
import {BackHandler, Keyboard, Platform, Text} from 'react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {announceDocument} from '@/core/notifications/announceDocument';
import {OperationService} from '@/core/state/OperationService';
import {plainStore} from '@/core/state/plainStore';
import type {OperationType} from '@/documents/DocumentRecord';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {registerSearchLists} from '@/documents/lists/searchLists';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {CoveringScreen, press, renderScreen} from '../../../tests/renderScreen';
import type {SearchKeywords} from './HomeSearchResultsView';
import {getSearchHistory, updateSearchHistory} from './recentSearches';
import {TLHomeSearch} from './TLHomeSearch';

const company = sampleCompany();

registerSearchLists({
  business_bill: (roleCode) =>
    ({
      documentName: `order of ${roleCode}`,
      documentDetail: {},
      createDocumentKey: ({id}: {id: number}) => `${id}_YWGL`,
      getOperations: () => [],
    }) as unknown as DocumentList,
});

const searchKeywords: SearchKeywords = new Map([
  ['customer', ['Customer Name']],
  ['business_bill', ['Contact', 'Customer Name']],
]);
const searchParams = {roleType: 'LB'};
const onRequestClose = jest.fn();

function Home({initialText = ''}) {
  const [searchKey, setSearchKey] = useState(initialText);
  const props = {searchKey, searchKeywords, searchParams, onRequestClose};
  return <TLHomeSearch {...props} onPressSearchHistory={setSearchKey} />;
}

const detail = {
  name: 'DocumentDetail',
  getComponent:
    () =>
    ({route: {params}}: {route: {params: {documentName: string; document: {documentKey: string}}}}) => (
      <Text>{`Opened ${params.documentName} ${params.document.documentKey}`}</Text>
    ),
};

/** The company's own orders would take a while to make. */
const found = (data: object) =>
  company().addFault({path: ServerEndpoints.Search, status: 200, envelope: {code: 200, data}});
const order = {id: 7, billCode: 'YW7', cost: 80, imprest: 0};

const historyIs = (texts: string | null) =>
  texts === null ? plainStore.remove('homeSearchHistory') : plainStore.set('homeSearchHistory', texts);

test.each([
  ['a repeated search moves to the front', '["A","B"]', ['B'], ['B', 'A']],
  ['spaces make another text', '["A"]', [' A'], [' A', 'A']],
  ['the ten latest stay', null, 'abcdefghijk'.split(''), 'kjihgfedcb'.split('')],
  ['an unreadable history starts afresh', '["A', ['B'], ['B']],
])('%s', async (_, before, searches, expected) => {
  await historyIs(before);
  for (const text of searches) await updateSearchHistory(text);
  expect(await getSearchHistory()).toEqual(expected);
});

test('a search is repeated from the history, sent trimmed and kept as it was typed', async () => {
  await logIn(company());
  found({businessBills: [order]});
  await historyIs('["A"," 酒店 "]');
  renderScreen(<Home />, [detail]);
  expect(await screen.findByText('Please enter Customer Name/Contact to search')).toBeVisible();
  await press('button', '酒店');
  await screen.findByText('YW7');
  expect(company().requests(ServerEndpoints.Search)).toMatchObject([
    {body: {searchKey: '酒店', recordNumber: 3, roleType: 'LB'}},
  ]);
  expect(await getSearchHistory()).toEqual([' 酒店 ', 'A']);
  await press('button', 'YW');
  expect(await screen.findByText('Opened order of LB 7_YWGL')).toBeVisible();
});

test('kinds with records come first; amounts show to those who may see them', async () => {
  await logIn(company());
  found({businessBills: [order]});
  const {unmount} = renderScreen(<Home initialText="YW7" />);
  await screen.findByText('YW7');
  const titles = screen.getAllByRole('heading').map((title) => title.props.children);
  expect(titles).toEqual(['Business Bill', 'Customer']);
  expect(screen.getByText('No data found! Please enter Customer Name to search')).toBeVisible();
  expect(within(screen.getByRole('button')).getByText(/¥80/)).toBeVisible();
  expect(screen.queryByText(/Prepayment/)).toBeNull();
  unmount();

  OperationService.load([{id: 1, pid: 0, code: 'NO_BUSI_COST', name: '', enabled: 'Y'}], false);
  renderScreen(<Home initialText="YW7" />);
  await screen.findByText('YW7');
  expect(screen.queryByText(/¥80/)).toBeNull();
});

test('what was done to a found document shows once the user is back, and the keyboard stays', async () => {
  await logIn(company());
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const opened = {name: 'DocumentDetail', getComponent: () => CoveringScreen};
  const change = async (type: OperationType, data: object) => {
    await press('button', 'YW');
    company().clearFaults();
    found(data);
    act(() => announceDocument(type, {documentKey: '7_YWGL'}));
    await press('button', 'Back');
  };
  found({businessBills: [{...order, examined: 'N'}]});
  renderScreen(<Home initialText="YW7" />, [opened]);
  await screen.findByText('Not Examined');
  await change('update', {businessBills: [{...order, examined: 'Y'}]});
  expect(await screen.findByText('Examined')).toBeVisible();
  await change('delete', {});
  await waitFor(() => expect(screen.queryByText('YW7')).toBeNull());
  expect(company().requests(ServerEndpoints.Search)).toHaveLength(3);
  expect(dismiss).toHaveBeenCalledTimes(1);
});

test('the next text can be typed while the answer to the first one is on its way', async () => {
  await logIn(company());
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const answer = company().hold({path: ServerEndpoints.Search, envelope: {code: 200, data: {}}});
  renderScreen(<Home initialText="YW7" />);
  await waitFor(() => expect(company().requests(ServerEndpoints.Search)).toHaveLength(1));
  dismiss.mockClear();
  answer();
  expect(await screen.findAllByText(/^No data found/)).toHaveLength(2);
  expect(dismiss).not.toHaveBeenCalled();
});

test('an order that several work centres make goes with the search that found it', async () => {
  await logIn(company());
  const order7 = (wcName: string) => ({id: 7, billCode: 'YW7', wcName});
  found({makeBusinessBills: [order7('Printing'), order7('Packing')]});
  const ordersToMake: SearchKeywords = new Map([['pending_business_bill', ['Contact']]]);
  function Workshop() {
    const [searchKey, setSearchKey] = useState('YW7');
    const props = {searchKey, searchKeywords: ordersToMake, searchParams, onRequestClose};
    return (
      <>
        <TLHomeSearch {...props} onPressSearchHistory={setSearchKey} />
        <Text onPress={() => setSearchKey('YW8')}>Next search</Text>
      </>
    );
  }
  renderScreen(<Workshop />);
  await waitFor(() => expect(screen.getAllByText('YW7')).toHaveLength(2));
  company().clearFaults();
  found({});
  fireEvent.press(screen.getByText('Next search'));
  await screen.findByText(/^No data found/);
  // Queries would miss a card that React has lost sight of; the user would not.
  const texts = JSON.stringify(screen.toJSON(), (key, value: unknown) =>
    key === 'props' ? undefined : value,
  );
  expect(texts).not.toContain('YW7');
});

test('Android’s back button ends the search, unless a document lies over it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const listeners = new Set<() => unknown>();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    const listen = listener as () => unknown;
    listeners.add(listen);
    return {remove: () => listeners.delete(listen)};
  });
  const pressBack = () => [...listeners].some((listen) => listen());
  await logIn(company());
  found({businessBills: [order]});
  renderScreen(<Home initialText="YW7" />, [detail]);
  await screen.findByText('YW7');
  expect(pressBack()).toBe(true);
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  await press('button', 'YW');
  await screen.findByText(/^Opened/);
  act(() => void pressBack());
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});
