import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {DocumentList} from '@/documents/lists/DocumentList';
import {YaoZhiZuoDeYeWuDanListItem} from './makeCards';
import type {YaoZhiZuoDeYeWuDanModel} from './YaoZhiZuoDeYeWuDanModel';
import {YaoZhiZuoDeYeWuDetail} from './YaoZhiZuoDeYeWuDetail';

/** Orders to produce: each comes once for every work centre that has a part in it. */
export abstract class MakeList extends DocumentList<YaoZhiZuoDeYeWuDanModel> {
  override card = YaoZhiZuoDeYeWuDanListItem;
  override documentDetail = new YaoZhiZuoDeYeWuDetail();
  override endPoint = ServerEndpoints.yaoZhiZuoDeYeWuDanList;
  override summaryEndPoint = ServerEndpoints.yaoZhiZuoDeYeWuDanListSummary;

  override createDocumentKey({id, wcId}: YaoZhiZuoDeYeWuDanModel) {
    return `${id}_${wcId}_${this.documentUniqueID}`;
  }
}
