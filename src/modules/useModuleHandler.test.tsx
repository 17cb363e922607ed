import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {fireEvent, screen} from '@testing-library/react-native';
import {Text, View} from 'react-native';
import type {ModuleRecord} from '@/core/state/LoginData';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {ToastService} from '@/ui/toasts/ToastService';
import {renderScreen} from '../../tests/renderScreen';
import {DocumentManageModule} from './DocumentManageModule';
import {HomeChartModule, HomeRankListModule} from './HomeChartModule';
import type {Module} from './Module';
import {createModule, registerModules} from './registerModules';
import {ScanQRCodeModule} from './ScanQRCodeModule';
import {useModuleHandler} from './useModuleHandler';

const list = (documentName: string) => ({documentName}) as DocumentList;

class Orders extends DocumentManageModule {
  getDocumentList = () => list('orders');
}
class Scanner extends ScanQRCodeModule {
  getView = jest.fn();
}
/** Nothing of a chart is needed to open it. */
const asClass = (Class: typeof HomeChartModule) => Class as unknown as new (record: ModuleRecord) => Module;

abstract class Ranking extends HomeRankListModule {
  override getDocumentList = () => list(`ranking ${this.code}`);
}

registerModules({
  YWGL: () => Orders,
  SMKG: () => Scanner,
  XSZB: () => asClass(HomeChartModule),
  KHXSPH: () => asClass(Ranking),
});
type Params = {documentList?: DocumentList; handler?: {name: string}; moduleCode?: string};

const opened = (name: string) => ({
  name,
  getComponent:
    () =>
    ({route: {params}}: {route: {params: Params}}) => (
      <View testID="opened">
        <Text>{`${name} ${params.documentList?.documentName ?? params.handler?.name ?? params.moduleCode}`}</Text>
      </View>
    ),
});

const Tab = createBottomTabNavigator();

function Workbench() {
  const open = useModuleHandler();
  return ['YWGL', 'SMKG', 'XSZB', 'KHXSPH', 'NEW'].map((code) => (
    <Text key={code} onPress={() => open(createModule({code} as ModuleRecord))}>
      {code}
    </Text>
  ));
}

const openTabs = () =>
  renderScreen(
    <Tab.Navigator>
      <Tab.Screen name="WorkBench" component={Workbench} />
    </Tab.Navigator>,
    ['DocumentList', 'ScanQRCode', 'HomeChart'].map(opened),
  );

test.each([
  ['a module with a list', 'YWGL', 'DocumentList orders'],
  ['a module that scans', 'SMKG', 'ScanQRCode Scan Start'],
  ['a chart', 'XSZB', 'HomeChart XSZB'],
  ['a ranking opens its whole list, not its chart', 'KHXSPH', 'DocumentList ranking KHXSPH'],
])('%s', (_, code, expected) => {
  openTabs();
  const button = screen.getByText(code);
  fireEvent.press(button);
  fireEvent.press(button); // a double tap opens one screen
  expect(screen.getAllByTestId('opened')).toHaveLength(1);
  expect(screen.getByText(expected)).toBeOnTheScreen();
});

test('what this version doesn’t know says so', () => {
  const notice = jest.spyOn(ToastService, 'show').mockImplementation();
  openTabs();
  fireEvent.press(screen.getByText('NEW'));
  expect(screen.queryByTestId('opened')).toBeNull();
  expect(notice.mock.calls).toMatchObject([[{message: expect.stringContaining('not available')}]]);
});
