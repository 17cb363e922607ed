import type {AppNavigation} from '@/core/navigation/routes';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';
import {SongHuoDetail} from '../songHuo/SongHuoDetail';

/** What is done to a delivery from the warehouse to the customer's door, each on a screen of its own. */

export class JianHuoOperation extends DocumentOperationRouter<SongHuoDanModel> {
  override readonly name: string = t('business:operations.jianhuo');
  override readonly type = 'update';

  override isValid({examined, pick}: SongHuoDanModel) {
    return examined === 'Y' && pick === 'N';
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<SongHuoDanModel>[]) {
    if (target) navigation.navigate('JianHuo', {target, operationType: this.type});
  }
}

/** Changes the photos of it. */
export class JianHuoOperationUpdate extends JianHuoOperation {
  override readonly name = t('business:operations.jian_huo_update');

  override isValid({pick}: SongHuoDanModel) {
    return pick === 'Y';
  }
}

export class SongHuoQianShouOperation extends DocumentOperationRouter<SongHuoDanModel> {
  override readonly name: string = t('business:operations.song_huo_qian_shou.name');
  override readonly type = 'update';
  override readonly colorScheme: 'green' | 'primary' = 'green';

  constructor(
    isFrequent = false,
    private readonly isFromScanQrCode = false,
  ) {
    super(isFrequent);
  }

  override isValid({examined, signed}: SongHuoDanModel) {
    return examined === 'Y' && signed === 'N';
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<SongHuoDanModel>[]) {
    if (!target) return;
    const {type, isFromScanQrCode} = this;
    navigation.navigate('SongHuoQianShou', {target, operationType: type, isFromScanQrCode});
  }
}

/** Changes what was recorded. */
export class SongHuoQianShouOperationUpdate extends SongHuoQianShouOperation {
  override readonly name = t('business:operations.song_huo_qian_shou_update');
  override readonly colorScheme = 'primary';

  override isValid({signed}: SongHuoDanModel) {
    return signed === 'Y';
  }
}

export class SongHuoWuLiuDanHaoOperation extends DocumentOperationRouter<SongHuoDanModel> {
  override readonly name = t('business:operations.song_huo_wu_liu.name');
  override readonly type = 'update';
  override readonly colorScheme = 'gray';

  constructor(
    isFrequent = false,
    private readonly autoOpenScanner = false,
  ) {
    super(isFrequent);
  }

  override isValid({deliType}: SongHuoDanModel) {
    return deliType === 'LOGI';
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<SongHuoDanModel>[]) {
    if (!target) return;
    navigation.navigate('SongHuoWuLiuDanHao', {target, autoOpenScanner: this.autoOpenScanner});
  }
}

/** Shows the customer a code to pay the sales order with. Only the older servers make such codes. */
export class SongHuoPaymentQRCodeOperation extends DocumentOperationRouter<SongHuoDanModel> {
  override readonly name = t('business:operations.payment_qr_code.name');
  override readonly type = 'update';
  override readonly colorScheme = 'gray';

  override get isHavePermission() {
    return LoginDataServiceUtils.getServerInfo()?.beType === 'OLD';
  }

  /** The code tells the amount. */
  override isValid({businessBillExamined, debtCost = 0, closed}: SongHuoDanModel) {
    return (
      businessBillExamined === 'Y' && debtCost > 0 && closed === 'N' && OperationService.showBusinessBillCost
    );
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<SongHuoDanModel>[]) {
    if (!target) return;
    navigation.navigate('PaymentQRCode', {
      businessBillId: target.businessBillId ?? 0,
      target,
      targetDetail: new SongHuoDetail(),
    });
  }
}
