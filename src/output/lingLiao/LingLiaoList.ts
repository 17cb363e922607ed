import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {countTile} from '@/documents/display/summaryItems';
import type {DropDownMenuConfig} from '@/documents/filters/DropDownMenuConfig';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {ExaminedDropDownMenuConfig} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {moduleName} from '@/modules/moduleGroups';
import type {LingLiaoDanModel} from './LingLiaoDanModel';
import {LingLiaoDetail} from './LingLiaoDetail';
import {LingLiaoFilterForm} from './LingLiaoFilterForm';
import {LingLiaoListItem} from './LingLiaoListItem';
import {lingLiaoOperations, myLingLiaoOperations} from './lingLiaoOperations';

const text = textsBelow('business:document_list.ling_liao');

/** Material requisitions (领料单). */
export class LingLiaoList extends DocumentList<LingLiaoDanModel> {
  override documentName = text('title');
  override card = LingLiaoListItem;
  override documentDetail = new LingLiaoDetail();
  override endPoint: string = ServerEndpoints.lingLiaoList;
  override summaryEndPoint: string = ServerEndpoints.lingLiaoListSummary;
  override summaryTiles = [countTile('billCount', text('summary.count'), '0')];
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new LingLiaoFilterForm();
  override operations = lingLiaoOperations;
  override createModuleCode: string | undefined = 'XZLL';
  override days = lingLiaoDays();
  override quickFilters = (): DropDownMenuConfig[] => [new ExaminedDropDownMenuConfig(), lingLiaoSorts()];
}

export const lingLiaoDays = () => new ListDays({title: text('filter.date')});

export const lingLiaoSorts = () =>
  QuickSortConfig.of(text('sort.default'), {
    CREATE_DATE: text('sort.create_date'),
    BILL_CODE: text('sort.bill_code'),
  });

/** The user's own ones. */
export class LingLiaoListWDLLD extends LingLiaoList {
  override documentListName = moduleName('WDLLD');
  override endPoint = ServerEndpoints.lingLiaoListWDLLD;
  override summaryEndPoint = ServerEndpoints.lingLiaoListSummaryWDLLD;
  override filterForm = () => new LingLiaoFilterForm({status: true});
  override operations = myLingLiaoOperations;
}
