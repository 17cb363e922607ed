import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {DocumentList} from '@/documents/lists/DocumentList';
import {AnZhuangDetail} from './AnZhuangDetail';
import {AnZhuangListItem} from './AnZhuangListItem';
import {anZhuangOperations} from './anZhuangOperations';
import type {InstallationOrder} from './InstallationOrder';

/** What the lists of installation orders have in common. */
export abstract class InstallationList extends DocumentList<InstallationOrder> {
  override card = AnZhuangListItem;
  override documentDetail = new AnZhuangDetail();
  override endPoint: string = ServerEndpoints.AnZhuangDanList;
  override summaryEndPoint: string = ServerEndpoints.queryAnZhuangDanListSummary;
  override operations = anZhuangOperations;
}
