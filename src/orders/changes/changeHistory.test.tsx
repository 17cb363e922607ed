import {screen} from '@testing-library/react-native';
import {documentRoutes} from '@/documents/routes';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {YeWuDanGaiDanLiShiList} from './YeWuDanGaiDanLiShiList';

const company = sampleCompany();

test("today's changes say what has changed, and open without another request", async () => {
  await logIn(company());
  renderScreen(
    <DocumentListContainer documentList={new YeWuDanGaiDanLiShiList('YWDGDLS')} />,
    documentRoutes,
  );
  expect((await screen.findAllByText(/Discounted Amount、Piece Count/)).length).toBeGreaterThan(0);
  await press('button', 'YW');
  expect(await screen.findByText('860 → 980')).toBeOnTheScreen();
  expect(screen.queryByText(/^Area/)).toBeNull();
  expect(company().requests('/v1/api/business/bill/detail')).toEqual([]);
});
