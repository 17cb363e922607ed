import type {DateFlag} from '@/core/dates/dateFlags';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {countTile} from '@/documents/display/summaryItems';
import {DEFAULT_SIGNED_VALUES} from '@/documents/display/segmentedValueLists';
import {ListDays} from '@/documents/filters/ListDays';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {TimeIntervalQuickFilter} from '@/documents/filters/TimeIntervalQuickFilter';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {
  JianHuoOperation,
  JianHuoOperationUpdate,
  SongHuoPaymentQRCodeOperation,
  SongHuoQianShouOperation,
  SongHuoQianShouOperationUpdate,
  SongHuoWuLiuDanHaoOperation,
} from '../handover/handoverOperations';
import {SongHuoDaoHangOperation} from '../handover/SongHuoDaoHangOperation';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';
import {
  allAreasAndTimes,
  DeliverAreaDropDownMenuConfig,
  DeliverTimeDropDownMenuConfig,
  type DeliveryArea,
} from './deliveryDropDowns';
import {DeliveryList} from './DeliveryList';
import {SongHuoFilterForm} from './SongHuoFilterForm';
import {SongHuoListItemWD, SongHuoListItemWWQS} from './SongHuoListItem';
import {signDateDropDown, signDays} from './SongHuoListSHRWKB';

const FLAGS: readonly DateFlag[] = [
  'unlimited',
  'today',
  'yesterday',
  'this_week',
  'this_month',
  'last_month',
];
const FLAGS_WITH_TOMORROW: readonly DateFlag[] = ['unlimited', 'tomorrow', ...FLAGS.slice(1)];

const deliveryDate = () => t('business:delivery.form.delivery_date');
const myDays = (dateFlags: readonly DateFlag[]) =>
  new FormFieldTimeIntervalLimited({title: deliveryDate(), dateFlags});

/** The user's own deliveries: the server knows which they are. */
abstract class MyDeliveryList extends DeliveryList {
  override card = SongHuoListItemWD;
  override endPoint = ServerEndpoints.woDeSongHuoDanList;
  override summaryEndPoint = ServerEndpoints.woDeSongHuoDanListSummary;
  override summaryTiles = [
    countTile('billCount', t('business:delivery.status.all')),
    countTile('billNotPickCount', t('business:delivery.status.unpicked')),
    countTile('billNotSignCount', t('business:delivery.status.unsigned')),
    countTile('billSignCount', t('business:delivery.status.signed')),
  ];
}

/** All of them. */
export class SongHuoListWDSHD extends MyDeliveryList {
  override documentListName = t('business:delivery.list_names.my_delivery');
  override createModuleCode = 'XZSWD';
  override days = new ListDays({
    title: deliveryDate(),
    flags: ['unlimited', 'last_30_days', ...FLAGS_WITH_TOMORROW.slice(1)],
  });
  override defaultParams = allAreasAndTimes();
  override quickFilters = () => [
    new DeliverAreaDropDownMenuConfig(this.initialDeliverArea),
    new DeliverTimeDropDownMenuConfig(),
  ];
  override filterForm = () =>
    new SongHuoFilterForm(() => myDays(FLAGS_WITH_TOMORROW), ['examined', 'order', 'sender']);
  override operations = (): DocumentOperation<SongHuoDanModel>[] => [
    new SongHuoDaoHangOperation(),
    new JianHuoOperation(),
    new JianHuoOperationUpdate(),
    new SongHuoQianShouOperation(),
    new SongHuoQianShouOperationUpdate(),
    new SongHuoWuLiuDanHaoOperation(),
    new SongHuoPaymentQRCodeOperation(),
  ];

  constructor(
    code = 'WHGL_SHRW',
    private readonly initialDeliverArea?: DeliveryArea,
  ) {
    super(code);
  }
}

export class SongHuoGuanLiModuleWDSHD extends DocumentManageModule {
  override getDocumentList() {
    return new SongHuoListWDSHD(this.code);
  }
}

/** Those that a customer has signed for. The board of one's own tasks opens it under the name of its tile. */
export class SongHuoListWDSHRWQS extends MyDeliveryList {
  override defaultParams = {...allAreasAndTimes(), signed: 'Y'};
  override quickFilters = () => [
    signDateDropDown(FLAGS),
    new SegmentedValuesQuickFilter(
      t('business:delivery.form.sign_status'),
      'signed',
      DEFAULT_SIGNED_VALUES(),
    ),
    new DeliverAreaDropDownMenuConfig(),
    new DeliverTimeDropDownMenuConfig(),
  ];
  override filterForm = () => new SongHuoFilterForm(() => signDays(FLAGS), ['examined', 'created', 'sender']);
  override operations = () => [new SongHuoQianShouOperation()];

  constructor(
    code = 'WDSHRWQS',
    override readonly documentListName?: string,
  ) {
    super(code);
  }
}

/** Those that are still to be signed for. */
export class SongHuoListWDSHRWWQS extends MyDeliveryList {
  override card = SongHuoListItemWWQS;
  override fixedParams = {eventType: 'NOT_SIGN'};
  override defaultParams = {...allAreasAndTimes(), examined: 'Y', signed: 'N'};
  override quickFilters = () => [
    new TimeIntervalQuickFilter(deliveryDate(), FLAGS),
    new DeliverAreaDropDownMenuConfig(),
    new DeliverTimeDropDownMenuConfig(),
  ];
  override filterForm = () =>
    new SongHuoFilterForm(() => myDays(FLAGS), ['examined', 'created', 'signed', 'inTime', 'sender']);
  override operations = () => [new SongHuoQianShouOperation()];

  constructor(
    code = 'WDSHRWWQS',
    override readonly documentListName?: string,
  ) {
    super(code);
  }
}
