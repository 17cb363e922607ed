import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {amountTile, countTile} from '@/documents/display/summaryItems';
import {OrdersBehind} from '@/orders/yeWu/OrdersBehind';
import {RankingList, type RankRow} from './RankingList';
import {RankingModule} from './RankingModule';

/** Customers ranked by what they owe, have paid and have bought. */

type CustomerRank = RankRow & {customerName?: string; costSum?: number};

abstract class CustomerRankingList extends RankingList<CustomerRank> {
  override toPlace = ({customerName, costSum}: CustomerRank) => ({title: customerName, value: costSum});
}

/** What customers still have to pay (客户应收排行). */
export class KeHuDaiHuiKuanPaiHangList extends CustomerRankingList {
  override endPoint = ServerEndpoints.KeHuYingShouPaiHangChartDetail;
  override clickHandler = new OrdersBehind<CustomerRank>(({id, customerName}) => ({
    eventType: 'DEBT_AMOUNT_DETAIL',
    collected: 'N',
    estId: id,
    estName: customerName,
  }));

  constructor(title: string) {
    super('KHDHKPH', title);
  }
}

export class KeHuDaiHuiKuangPaiHangChartModule extends RankingModule {
  protected override endPoint = ServerEndpoints.KeHuYingShouPaiHangChart;
  protected override createList = (title: string) => new KeHuDaiHuiKuanPaiHangList(title);
}

/** What customers have bought (客户销售排行). */
export class KeHuXiaoShouPaiHangList extends CustomerRankingList {
  override endPoint = ServerEndpoints.KeHuXiaoShouPaiHangChartDetail;
  override summaryEndPoint = ServerEndpoints.KeHuXiaoShouPaiHangChartDetailSummary;
  override clickHandler = new OrdersBehind<CustomerRank>(({id, customerName}) => ({
    eventType: 'SALE_AMOUNT_ITEM_DETAIL',
    estId: id,
    estName: customerName,
  }));
  override summaryTiles = [
    countTile('customerCount', t('business:kehu_xiaoshou_paihang.summary.customer_count')),
    amountTile('costSum', t('business:kehu_xiaoshou_paihang.summary.total_amount')),
  ];

  /** Where nobody has bought anything, there is nothing to sum up. */
  override listSummaryDataToSummaryItems(sums: object) {
    return Object.values(sums).some(Boolean) ? super.listSummaryDataToSummaryItems(sums) : [];
  }

  constructor(title: string) {
    super('KHXSPH', title);
  }
}

export class KeHuXiaoShouPaiHangChartModule extends RankingModule {
  protected override endPoint = ServerEndpoints.KeHuXiaoShouPaiHangChart;
  protected override createList = (title: string) => new KeHuXiaoShouPaiHangList(title);
}

/** What customers have paid (客户回款排行). */
export class KeHuHuiKuanPaiHangList extends CustomerRankingList {
  override endPoint = ServerEndpoints.KeHuHuiKuanPaiHangChartDetail;
  override firstPageTiles = [
    countTile('customerCount', t('components:document_list.items.customer_payment_rank.customer_count')),
    amountTile('costSum', t('components:document_list.items.customer_payment_rank.total_amount')),
  ];

  constructor(title: string) {
    super('KHHKPH', title);
  }
}

export class KeHuHuiKuangPaiHangChartModule extends RankingModule {
  protected override endPoint = ServerEndpoints.KeHuHuiKuanPaiHangChart;
  protected override createList = (title: string) => new KeHuHuiKuanPaiHangList(title);
}
