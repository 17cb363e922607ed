import type {DateFlag} from '@/core/dates/dateFlags';
import {t} from '@/i18n/translate';
import {DEFAULT_DATE_FLAGS, TimeIntervalQuickFilter} from '@/documents/filters/TimeIntervalQuickFilter';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import {FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {
  JianHuoOperation,
  JianHuoOperationUpdate,
  SongHuoPaymentQRCodeOperation,
  SongHuoQianShouOperation,
} from '../handover/handoverOperations';
import {EditSongHuoDanOperation, EditSongHuoDanOperationLimited} from '../songHuo/editSongHuoDan';
import {
  allAreasAndTimes,
  DeliverAreaDropDownMenuConfig,
  DeliverTimeDropDownMenuConfig,
} from './deliveryDropDowns';
import {DeliveryList} from './DeliveryList';
import {SongHuoFilterForm} from './SongHuoFilterForm';
import {deliverySort} from './SongHuoList';

const FLAGS: readonly DateFlag[] = ['yesterday', 'today', 'tomorrow', 'next_7_days'];

/** The deliveries behind one tile of the board of delivery tasks. `eventType` says which tile. */
export class SongHuoListSHRWKB extends DeliveryList {
  override documentListName = t('business:delivery.list_names.delivery_task');
  override quickFilters = () => [
    this.isOfSigned
      ? signDateDropDown(DEFAULT_DATE_FLAGS)
      : new TimeIntervalQuickFilter(t('business:delivery.form.delivery_date'), FLAGS),
    new DeliverAreaDropDownMenuConfig(),
    new DeliverTimeDropDownMenuConfig(),
    deliverySort(),
  ];
  override filterForm = () =>
    new SongHuoFilterForm(
      () =>
        this.isOfSigned
          ? signDays()
          : new FormFieldTimeIntervalLimited({
              title: t('business:delivery.form.delivery_date'),
              dateFlags: FLAGS,
            }),
      this.eventType === 'NOT_SIGN' ? ['examined', 'signed'] : ['examined'],
    );
  override operations = () => [
    new CancelDocumentOperation('WHGL'),
    new EditSongHuoDanOperation(),
    new EditSongHuoDanOperationLimited(),
    new JianHuoOperation(),
    new JianHuoOperationUpdate(),
    new SongHuoQianShouOperation(),
    new SongHuoPaymentQRCodeOperation(),
  ];

  constructor(
    code: string,
    private readonly eventType: string,
  ) {
    super(code);
    this.defaultParams = {...allAreasAndTimes(), examined: 'Y', eventType};
  }

  /** They are looked for by the day of the signature. */
  private get isOfSigned() {
    return this.eventType === 'TODAY_SIGN';
  }
}

const signText = () => t('business:document_list.song_huo.filter.sign_date');

export const signDateDropDown = (flags: readonly DateFlag[]) =>
  new TimeIntervalQuickFilter(signText(), flags, undefined, 'signStartDate', 'signEndDate');

export const signDays = (dateFlags?: readonly DateFlag[]) =>
  new FormFieldTimeInterval({
    title: signText(),
    dateFlags,
    startDateFieldName: 'signStartDate',
    endDateFieldName: 'signEndDate',
  });
