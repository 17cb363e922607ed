import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {countTile, type SummaryTiles} from '@/documents/display/summaryItems';
import {DocumentList} from '@/documents/lists/DocumentList';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';
import {SongHuoDetail} from '../songHuo/SongHuoDetail';
import {SongHuoListItem} from './SongHuoListItem';

/** What all lists of delivery orders have in common. */
export abstract class DeliveryList extends DocumentList<SongHuoDanModel> {
  override documentName = t('business:delivery.document_name');
  override card = SongHuoListItem;
  override documentDetail = new SongHuoDetail();
  override endPoint: string = ServerEndpoints.SongHuoDanList;
  override summaryEndPoint: string = ServerEndpoints.querySongHuoDanListSummary;
  override searchPlaceholder = t('business:delivery.search.placeholder');
  override summaryTiles: SummaryTiles = [
    countTile('billCount', t('business:delivery.status.all')),
    countTile('billNotSignCount', t('business:delivery.status.unsigned')),
    countTile('billSignCount', t('business:delivery.status.signed')),
  ];
}
