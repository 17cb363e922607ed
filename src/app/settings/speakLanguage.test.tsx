import {useQuery, useQueryClient, type QueryClient} from '@tanstack/react-query';
import {act, screen, userEvent, waitFor} from '@testing-library/react-native';
import {CreateDocumentScreenView} from '@/documents/creation/CreateDocumentScreenView';
import {CreateRuKuDan} from '@/warehouse/ruKu/CreateRuKuDan';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {renderScreen} from '../../../tests/renderScreen';
import {speakLanguage} from './speakLanguage';

const company = sampleCompany();

test('another language asks again for what came in the old one, but what was typed in a form stays', async () => {
  await logIn(company());
  let client!: QueryClient;
  const load = jest.fn(async () => 'names');
  function List() {
    client = useQueryClient();
    useQuery({queryKey: ['list'], queryFn: load});
    return <CreateDocumentScreenView creater={new CreateRuKuDan()} onRequestClose={() => {}} />;
  }
  renderScreen(<List />);
  await userEvent.type(await screen.findByLabelText(/^Remark/), 'left side');
  await act(() => speakLanguage('zh-CN', client));
  await waitFor(() => expect(load).toHaveBeenCalledTimes(2));
  await act(() => new Promise((done) => setTimeout(done, 200)));
  expect(screen.getByDisplayValue('left side')).toBeVisible();
});
