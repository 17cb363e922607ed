import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {DEFAULT_RECEIVED_VALUES} from '@/documents/display/segmentedValueLists';
import {billTiles} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice, status} from '@/forms/fields/commonFields';
import {NoteTypePicker} from '@/forms/pickers/values/orderPickers';
import {MoneyFilterForm} from '../money/MoneyFilterForm';
import type {InvoiceBill} from './InvoiceBill';
import {KaiPiaoDetail} from './KaiPiaoDetail';
import {KaiPiaoListItem} from './KaiPiaoListItem';
import {kaiPiaoOperations} from './kaiPiaoOperations';

const text = textsBelow('business:document_list.kai_piao');

/** Invoices (开票单). */
export class KaiPiaoList extends DocumentList<InvoiceBill> {
  override documentName = text('title');
  override card = KaiPiaoListItem;
  override documentDetail = new KaiPiaoDetail();
  override endPoint = ServerEndpoints.KaiPiaoDanList;
  override summaryEndPoint = ServerEndpoints.queryKaiPiaoDanListSummary;
  override summaryTiles = billTiles();
  override searchPlaceholder = text('search_placeholder');
  override operations = kaiPiaoOperations;
  override createModuleCode = 'XZKPD';
  override days = new ListDays({title: text('filter.date')});
  /** Paid or not. */
  override defaultParams = {received: 'A'};
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      EST_NAME: text('sort.est_name'),
      INVO_DATE: text('sort.invo_date'),
      COST: text('sort.cost'),
    }),
  ];
  override filterForm = () =>
    new MoneyFilterForm(
      {
        date: text('filter.date'),
        examineDate: text('filter.examine_date'),
        manager: text('filter.manager'),
        creator: text('filter.creator'),
        amount: text('filter.amount'),
        minAmount: text('filter.amount_min_placeholder'),
        maxAmount: text('filter.amount_max_placeholder'),
        description: text('filter.description'),
      },
      () => [
        status(text('filter.received_status'), 'received', DEFAULT_RECEIVED_VALUES()),
        choice(text('filter.note_type'), 'noteTypeId', new NoteTypePicker()),
      ],
    );
}
