import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {nameWithDepartment} from '@/core/util/joinedTexts';
import {numberToText} from '@/core/util/NumberUtils';
import {RankingList, type RankRow} from './RankingList';
import {RankingModule} from './RankingModule';

type PointsRank = RankRow & {stafferName?: string; departmentName?: string; integralCount?: number};

/** Staff by the points that they have collected (员工积分排行). */
export class YuanGongJiFenPaiHangList extends RankingList<PointsRank> {
  override endPoint = ServerEndpoints.YuanGongJiFenPaiHangChartDetail;
  override toPlace = ({stafferName, departmentName, integralCount}: PointsRank) => ({
    title: nameWithDepartment(stafferName, departmentName),
    value: integralCount,
  });

  constructor(title: string) {
    super('YGJFPH', title);
  }

  override toValueText(points?: number | null) {
    return points && points > 0 ? numberToText(points) : undefined;
  }
}

export class YuanGongJiFenPaiHangChartModule extends RankingModule {
  protected override endPoint = ServerEndpoints.YuanGongJiFenPaiHangChart;
  protected override createList = (title: string) => new YuanGongJiFenPaiHangList(title);

  override getInitialParams() {
    return {...super.getInitialParams(), hasOpenJF: 'Y'};
  }
}
