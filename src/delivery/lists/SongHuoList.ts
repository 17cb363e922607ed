import type {DateFlag} from '@/core/dates/dateFlags';
import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import {countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {
  JianHuoOperation,
  JianHuoOperationUpdate,
  SongHuoPaymentQRCodeOperation,
  SongHuoQianShouOperation,
} from '../handover/handoverOperations';
import {EditSongHuoDanOperation, EditSongHuoDanOperationLimited} from '../songHuo/editSongHuoDan';
import {DeliveryList} from './DeliveryList';
import {SongHuoFilterForm} from './SongHuoFilterForm';

/** Deliveries are planned: the days ahead come first. */
export const DELIVERY_DATE_FLAGS: readonly DateFlag[] = [
  'unlimited',
  'next_3_days',
  'next_7_days',
  'yesterday',
  'today',
  'tomorrow',
  'last_30_days',
  'this_month',
  'last_month',
];

/** The first row of the filters of such a list. */
export const deliveryDays = () =>
  new FormFieldTimeIntervalLimited({
    title: t('business:delivery.form.delivery_date'),
    dateFlags: ['unlimited', 'next_3_days', 'next_7_days'],
  });

export const deliverySort = () =>
  QuickSortConfig.of(t('business:document_list.song_huo.sort.default'), {
    BILL_CODE: t('business:document_list.song_huo.sort.bill_code'),
    EST_NAME: t('business:document_list.song_huo.sort.customer_name'),
    DELIVER_DATE: t('business:document_list.song_huo.sort.deliver_date'),
  });

/** All delivery orders (送货单). */
export class SongHuoList extends DeliveryList {
  override days = new ListDays({
    title: t('business:delivery.form.delivery_date'),
    flags: DELIVERY_DATE_FLAGS,
  });
  override quickFilters = () => [deliverySort()];
  override filterForm = () => new SongHuoFilterForm(deliveryDays, ['order']);
  override summaryTiles = [
    countTile('billCount', t('business:document_list.song_huo.summary.all')),
    countTile('billNotExamineCount', t('business:document_list.song_huo.summary.unexamined')),
    countTile('billNotSignCount', t('business:document_list.song_huo.summary.unsigned')),
    countTile('billSignCount', t('business:document_list.song_huo.summary.signed')),
  ];
  override operations = () => [
    new ExaminedOperation('WHGL', 'EXAM'),
    new ExaminedOperation('WHGL', 'UNEXAM'),
    new CancelDocumentOperation('WHGL'),
    new JianHuoOperation(),
    new JianHuoOperationUpdate(),
    new SongHuoQianShouOperation(),
    new SongHuoPaymentQRCodeOperation(),
    new EditSongHuoDanOperation(),
    new EditSongHuoDanOperationLimited(),
  ];

  constructor(code = 'WHGL', hasCreater = true) {
    super(code);
    // Administrators, too, create deliveries only with the privilege.
    if (hasCreater && OperationService.hasOperation('DELI_BILL')) this.createModuleCode = 'XZSWD';
  }
}
