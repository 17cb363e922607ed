import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {createPlainCard} from '@/documents/cards/createCard';
import type {DocumentType} from '@/documents/details/DocumentType';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {person} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {DocumentBehind, ReportFilterForm} from './reportParts';

const text = textsBelow('business:dan_ju_zuo_fei_li_shi');
const types = textsBelow('business:dan_ju_zuo_fei_li_shi.filter.bill_types');

/** One document that was voided: by whom, when and why. */
type VoidedDocument = {
  id: number;
  billId: number;
  billType: string;
  billName?: string;
  billCode?: string;
  createrName?: string;
  createTime?: string;
  reason?: string;
};

const VoidedDocumentItem = createPlainCard<VoidedDocument>((row) => ({
  title: row.billCode,
  badges: [{value: row.billName, colorScheme: 'muted'}],
  infos: [
    {
      title: `${t('components:document_list.cancel_person')}：`,
      desc: DocumentContentUtils.nameWithDate(row.createrName, row.createTime),
    },
    {title: `${t('components:document_list.reason')}：`, desc: row.reason},
  ],
}));

const getBillTypes = (): {label: string; value?: DocumentType}[] => [
  {label: text('filter.bill_type_all')},
  {label: types('quot'), value: 'QUOT_BILL'},
  {label: types('business'), value: 'BUSINESS_BILL'},
  {label: types('deliver'), value: 'DELIVER_BILL'},
  {label: types('setup'), value: 'SETU_BILL'},
  {label: types('get'), value: 'GET_BILL'},
  {label: types('cooper'), value: 'COOPER_BILL'},
  {label: types('gather'), value: 'GATHER_BILL'},
  {label: types('purchase'), value: 'PURCHASE_BUY'},
  {label: types('purchase_back'), value: 'PURCHASE_BACK'},
  {label: types('in'), value: 'IN_BILL'},
  {label: types('out'), value: 'OUT_BILL'},
  {label: types('allocation'), value: 'ALLO_BILL'},
  {label: types('check'), value: 'CHEC_BILL'},
  {label: types('receive'), value: 'RECEIVE_BILL'},
  {label: types('income'), value: 'INCOME_BILL'},
  {label: types('invoice'), value: 'INVO_BILL'},
  {label: types('pay'), value: 'PAY_BILL'},
  {label: types('fee'), value: 'FEE_BILL'},
  {label: types('adjust'), value: 'ADJUST_BILL'},
  {label: types('transfer'), value: 'TRANSFER_BILL'},
  {label: types('loan_in'), value: 'LOAN_IN'},
  {label: types('loan_out'), value: 'LOAN_OUT'},
  {label: types('output_value'), value: 'OV_BILL'},
];

/** The documents of all kinds that were voided (单据作废历史). */
export class DanJuZuoFeiLiShiList extends DocumentList<VoidedDocument> {
  override documentName = text('title');
  override card = VoidedDocumentItem;
  override endPoint = ServerEndpoints.danJuZuoFeiLiShiList;
  override firstPageTiles = [countTile('billCount', t('components:document_list.document_count'))];
  override clickHandler = new DocumentBehind<VoidedDocument>(({billId, billType, billName}) => ({
    type: billType,
    documentName: billName,
    id: billId,
  }));
  override days = new ListDays({title: text('date_filter.title'), isLimited: false});
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(text('filter.bill_type'), 'billType', getBillTypes()),
  ];
  override searchPlaceholder = text('search.placeholder');
  override filterForm = () =>
    new ReportFilterForm(() => [
      new FormFieldTimeInterval({title: text('filter.date')}),
      person(text('filter.operator'), 'operatorId'),
    ]);

  constructor() {
    super('DJZFLS');
  }

  override createDocumentKey({id, billType}: VoidedDocument) {
    return [id, billType, this.documentUniqueID].join('_');
  }
}
