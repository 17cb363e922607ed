import {t} from '@/i18n/translate';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import {SongHuoPaymentQRCodeOperation, SongHuoQianShouOperation} from '../handover/handoverOperations';
import {EditSongHuoDanOperation, EditSongHuoDanOperationLimited} from '../songHuo/editSongHuoDan';
import {
  allAreasAndTimes,
  DeliverAreaDropDownMenuConfig,
  DeliverTimeDropDownMenuConfig,
  type DeliveryArea,
} from './deliveryDropDowns';
import {DeliveryList} from './DeliveryList';
import {SongHuoFilterForm} from './SongHuoFilterForm';
import {DELIVERY_DATE_FLAGS, deliveryDays} from './SongHuoList';

/** The deliveries of one area. The chart of delivery tasks gives it, with its day and time of day. */
export class SongHuoListSHRW extends DeliveryList {
  override documentListName = t('business:delivery.list_names.delivery_task');
  override days = new ListDays({
    title: t('business:delivery.form.delivery_date'),
    flags: DELIVERY_DATE_FLAGS,
  });
  override defaultParams = {...allAreasAndTimes(), examined: 'Y'};
  override quickFilters = () => [
    new DeliverAreaDropDownMenuConfig(this.initialDeliverArea),
    new DeliverTimeDropDownMenuConfig(),
    QuickSortConfig.of(t('business:delivery.status.unlimited'), {
      BILL_CODE: t('business:delivery.form.business_code'),
      EST_NAME: t('business:common.customer_name'),
      DELIVER_DATE: t('business:delivery.form.delivery_date'),
    }),
  ];
  override filterForm = () => new SongHuoFilterForm(deliveryDays, ['examined']);
  override operations = () => [
    new CancelDocumentOperation('WHGL'),
    new SongHuoQianShouOperation(),
    new EditSongHuoDanOperation(),
    new EditSongHuoDanOperationLimited(),
    new SongHuoPaymentQRCodeOperation(),
  ];

  constructor(
    code = 'WDSHD',
    private readonly initialDeliverArea?: DeliveryArea,
  ) {
    super(code);
  }
}
