import {screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import type {ModuleRecord} from '@/core/state/LoginData';
import {registerModuleOpeners} from '@/modules/registerModules';
import {TLModuleService} from '@/modules/TLModuleService';
import {press, renderScreen} from '../../../tests/renderScreen';
import {createDocumentCard} from '../cards/createCard';
import {DocumentList} from './DocumentList';
import {DocumentListScreen} from './DocumentListScreen';

class OrderList extends DocumentList {
  documentName = 'Order';
  override card = createDocumentCard(() => ({}));
  override createModuleCode = 'XZYWD';
}

registerModuleOpeners({XZYWD: (navigation) => navigation.navigate('EditUser')});

test('the "+" of a list opens the form of a new document, where the user may create any', async () => {
  const granted = {id: 1, pid: 0, code: 'BUSI_BILL', name: '', enabled: 'Y'};
  const open = (code: string) => {
    TLModuleService.load([{code} as ModuleRecord], [granted]);
    const route = {key: 'list', name: 'DocumentList', params: {documentList: new OrderList('YWGL')}} as const;
    return renderScreen(<DocumentListScreen route={route} navigation={undefined as never} />, [
      {name: 'EditUser', getComponent: () => () => <Text>New order</Text>},
    ]);
  };
  const {unmount} = open('YWGL');
  expect(screen.queryByRole('button', {name: 'New Business Order'})).toBeNull();
  unmount();
  open('XZYWD');
  await press('button', 'New Business Order');
  expect(await screen.findByText('New order')).toBeOnTheScreen();
});
