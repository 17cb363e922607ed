import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {nameWithDepartment} from '@/core/util/joinedTexts';
import {t} from '@/i18n/translate';
import {amountTile} from '@/documents/display/summaryItems';
import {OrdersBehind} from '@/orders/yeWu/OrdersBehind';
import {RankingList, type RankRow} from './RankingList';
import {RankingModule} from './RankingModule';

/** What was sold most, and who sold most. */

type ProjectRank = RankRow & {projectName?: string; costSum?: number};

/** Kinds of products by their sales (项目销售排行). */
export class XiangMuXiaoShouPaiHangList extends RankingList<ProjectRank> {
  override endPoint = ServerEndpoints.XiangMuXiaoShouPaiHangChartDetail;
  override summaryEndPoint = ServerEndpoints.XiangMuXiaoShouPaiHangChartDetailSummary;
  override summaryTiles = [amountTile('costSum', t('business:amount.total'))];
  override toPlace = ({projectName, costSum}: ProjectRank) => ({title: projectName, value: costSum});

  constructor(title: string) {
    super('XMXSPH', title);
  }
}

export class XiangMuXiaoShouPaiHangChartModule extends RankingModule {
  protected override endPoint = ServerEndpoints.XiangMuXiaoShouPaiHangChart;
  protected override createList = (title: string) => new XiangMuXiaoShouPaiHangList(title);
}

type SalesmanRank = RankRow & {
  businessName?: string;
  departmentName?: string;
  achievementCostSum?: number;
};

/** Salespeople by the orders that they brought (销售业绩排行). */
export class XiaoShouYeJiPaiHangList extends RankingList<SalesmanRank> {
  override endPoint = ServerEndpoints.YeWuYuanDingDanYeJiPaiHangChartDetail;
  override clickHandler = new OrdersBehind<SalesmanRank>(({id, businessName}) => ({
    eventType: 'SALE_AMOUNT_ITEM_DETAIL',
    managerId: id,
    managerName: businessName,
  }));
  override toPlace = ({businessName, departmentName, achievementCostSum}: SalesmanRank) => ({
    title: nameWithDepartment(businessName, departmentName),
    value: achievementCostSum,
  });

  constructor(title: string) {
    super('YWYXSYJPH', title);
  }
}

export class YeWuYuanDingDanYeJiPaiHangChartModule extends RankingModule {
  protected override endPoint = ServerEndpoints.YeWuYuanDingDanYeJiPaiHangChart;
  protected override createList = (title: string) => new XiaoShouYeJiPaiHangList(title);
}
