import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {HTTPTask, Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import {amountTile, countTile, summaryToItems, type SummaryItem} from '@/documents/display/summaryItems';
import type {DocumentListItemProps} from '@/documents/lists/DocumentListItemProps';
import type {DocumentListPage, LoadedPages} from '@/documents/lists/DocumentList';
import {TLDocumentListHeader} from '@/documents/toolbars/TLDocumentListHeader';
import {CustomerRankingList, type CustomerRank} from './customerRankings';
import {RankingListItem, type RankedRow} from './RankingList';
import {RankingModule} from './RankingModule';

type Row = RankedRow<CustomerRank & {sums?: SummaryItem[]}>;

const SUMS_KEY = 'SUMMARY';

/** What customers have paid (客户回款排行). The sums come with the first page and stand above it as a row. */
export class KeHuHuiKuanPaiHangList extends CustomerRankingList {
  override endPoint = ServerEndpoints.KeHuHuiKuanPaiHangChartDetail;
  override card = KeHuHuiKuanPaiHangListItem;

  constructor(title: string) {
    super('KHHKPH', title);
  }

  override getListData(params: Params, loaded?: LoadedPages<Row>): HTTPTask<DocumentListPage<Row>> {
    const {canceler, promise} = super.getListData(params, loaded);
    return {canceler, promise: loaded ? promise : promise.then(withSums)};
  }

  override getListDataPageParams(loaded?: LoadedPages<Row>) {
    const {offset, ...page} = super.getListDataPageParams(loaded);
    const hasSums = loaded?.allPages[0]?.data[0]?.documentKey === SUMS_KEY;
    return {...page, offset: Number(offset) - (hasSums ? 1 : 0)}; // the server doesn't count the sums
  }
}

function withSums(page: DocumentListPage<Row>): DocumentListPage<Row> {
  const extra = page.extra as {customerCount?: number} | undefined;
  if (!extra?.customerCount || !OperationService.showTotals) return page;
  const sums = summaryToItems(extra, [
    countTile('customerCount', t('components:document_list.items.customer_payment_rank.customer_count')),
    amountTile('costSum', t('components:document_list.items.customer_payment_rank.total_amount')),
  ]);
  return {...page, data: [{place: {}, sums, documentKey: SUMS_KEY}, ...page.data]};
}

function KeHuHuiKuanPaiHangListItem(props: DocumentListItemProps<Row>) {
  const {sums} = props.item;
  return sums ? <TLDocumentListHeader hasSummary summaryData={sums} /> : <RankingListItem {...props} />;
}

export class KeHuHuiKuangPaiHangChartModule extends RankingModule {
  protected override endPoint = ServerEndpoints.KeHuHuiKuanPaiHangChart;
  protected override createList = (title: string) => new KeHuHuiKuanPaiHangList(title);
}
