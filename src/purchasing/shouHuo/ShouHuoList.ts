import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  typed,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import type {OutsourcedReceipt} from './OutsourcedReceipt';
import {shouHuoOperations} from './shouHuoOperations';
import {WaiXieShouHuoDetail} from './WaiXieShouHuoDetail';

const text = textsBelow('business:wai_xie_shou_huo_list');
const cardText = textsBelow('components:document_list.wai_xie_shou_huo.info_labels');

export const ShouHuoListItem = createDocumentCard<OutsourcedReceipt>((receipt) => ({
  code: receipt.gatherBillCode,
  heading: receipt.cooperator,
  rows: [
    {title: cardText('receive_date'), desc: receipt.gatherDate},
    {title: cardText('outsource_code'), desc: receipt.cooperBillCode},
    {title: cardText('summary'), desc: receipt.description},
  ],
  badges: [DocumentContentUtils.createExaminedBadge(receipt.examined)],
}));

/** Outsourced receipts (外协收货单). */
export class ShouHuoList extends DocumentList<OutsourcedReceipt> {
  override documentName = text('document_name');
  override documentListName = text('list_name');
  override card = ShouHuoListItem;
  override documentDetail = new WaiXieShouHuoDetail();
  override endPoint = ServerEndpoints.ShouHuoDanList;
  override summaryEndPoint = ServerEndpoints.queryShouHuoDanListSummary;
  override summaryTiles = [countTile('billCount', text('bill_count'))];
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new FilterForm();
  override operations = shouHuoOperations;
  override createModuleCode = 'XZWXSHD';
  override days = new ListDays({title: text('date')});
  override quickFilters = () => [
    QuickSortConfig.of(text('sort.default'), {
      BILL_CODE: text('sort.bill_code'),
      EST_NAME: text('sort.est_name'),
      GATHER_DATE: text('sort.gather_date'),
    }),
  ];
}

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: text('date')}),
      new FormFieldExamined(),
      typed(text('filter.wai_xie_bill_code'), 'cooperBillCode'),
      typed(text('filter.summary'), 'description'),
      person(text('filter.creator'), 'createrId'),
      new FormFieldTallySet(),
    ];
  }
}
