import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Dimensions, Text} from 'react-native';
import type {ModuleRecord} from '@/core/state/LoginData';
import type {DocumentListItemProps} from '@/documents/lists/DocumentListItemProps';
import {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {registerModules} from '@/modules/registerModules';
import {TLModuleService} from '@/modules/TLModuleService';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {InterestScreen} from './InterestScreen';

const company = sampleCompany();
const path = '/v1/api/business/bill/list/page';

type Order = {id: number; billCode: string};

class Orders extends DocumentList<Order> {
  documentName = 'Order';
  override card = ({item}: DocumentListItemProps<Order>) => (
    <Text>{`${this.documentUniqueID} ${item.billCode}`}</Text>
  );
  override endPoint = path;
  override fixedParams = {eventType: 'OF_THE_REQUEST', from: this.documentUniqueID};
}
class OwnEvent extends Orders {
  override defaultParams = {eventType: 'ITS_OWN'};
}

const made = jest.fn();
class OrdersModule extends DocumentManageModule {
  getDocumentList() {
    made(this.code);
    return new (this.code === 'WGWSH' ? OwnEvent : Orders)(this.code) as DocumentList;
  }
}
registerModules({CQWSH: () => OrdersModule, WGWSH: () => OrdersModule, WDKH: () => OrdersModule});

const asked = () =>
  company()
    .requests(path)
    .map(({body}) => {
      const {from, eventType} = body as Record<string, string>;
      return `${from} ${eventType}`;
    });

test('a tab asks for its own event, once, when it is first seen', async () => {
  await logIn(company());
  const data = {rows: [{id: 1, billCode: 'YW1'}], hasNextPage: false};
  company().addFault({path, status: 200, envelope: {code: 200, data}});
  const moduleCodes = ['DTJH', 'CQWSH', 'WGWSH', 'WDKH'];
  TLModuleService.load(
    moduleCodes.map((code) => ({code, roleCode: 'LB'}) as ModuleRecord),
    [],
  );
  const route = {key: '', name: 'Interest', params: {moduleCodes, initialIndex: 1}} as const;
  renderScreen(<InterestScreen route={route} navigation={undefined as never} />);
  await screen.findByText('CQWSH YW1');
  expect(screen.getByRole('tab', {selected: true})).toHaveTextContent('Overdue Undelivered');
  expect(asked()).toEqual(['CQWSH OVERDUE_NOT_DELIVERY']);

  await press('tab', 'Completed Undelivered');
  await screen.findByText('WGWSH YW1');
  await press('tab', 'Same-Day Delivery');
  const notice = screen.getByText(/^Same-Day Delivery is not available/);
  const {width} = Dimensions.get('window');
  const swipeTo = (index: number) =>
    fireEvent.scroll(notice, {nativeEvent: {contentOffset: {x: index * width, y: 0}}});
  swipeTo(1);
  swipeTo(3);
  await screen.findByText('WDKH YW1');
  // A module without an event leaves its list the one that it has.
  await waitFor(() =>
    expect(asked()).toEqual(['CQWSH OVERDUE_NOT_DELIVERY', 'WGWSH ITS_OWN', 'WDKH OF_THE_REQUEST']),
  );
  expect(made.mock.calls).toEqual([['CQWSH'], ['WGWSH'], ['WDKH']]);
});
