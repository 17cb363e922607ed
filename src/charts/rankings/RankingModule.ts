import {HomeRankListModule} from '@/modules/HomeChartModule';
import {moduleName} from '@/modules/moduleGroups';
import {getDatedParams} from '../chartParams';
import type {RankingList} from './RankingList';
import {RankingView} from './RankingView';

/** The chart of a ranking: its first three places. */
export abstract class RankingModule extends HomeRankListModule {
  protected abstract createList(title: string): RankingList;

  override getDocumentList() {
    return this.createList(moduleName(this.code));
  }

  get View() {
    return RankingView;
  }

  getInitialParams() {
    return {...getDatedParams(), recordNumber: 3};
  }
}
