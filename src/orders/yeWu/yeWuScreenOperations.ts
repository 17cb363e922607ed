import type {AppNavigation} from '@/core/navigation/routes';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import type {DocumentRecord, OperationType} from '@/documents/DocumentRecord';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {CreateFeiYongDan} from '@/finance/feiYong/CreateFeiYongDan';
import {hasDebt} from '@/finance/oneBill/hasDebt';
import {CreateShouKuanDanYWSK} from '@/finance/shouKuan/CreateShouKuanDanYWSK';
import {CreateTiaoZhangDanYWTZ} from '@/finance/tiaoZhang/CreateTiaoZhangDanSimplefied';
import {openTaskProgress} from '@/production/openTaskProgress';
import type {BusinessOrder} from './BusinessOrder';
import {YeWuDetail} from './YeWuDetail';

/** What is done to an order on a screen of its own: mostly another document is made from it. */
abstract class ScreenOperation extends DocumentOperationRouter<BusinessOrder> {
  /** Whoever makes another document needs its right. */
  override readonly adminsNeedPrivilege: boolean = true;

  /** Some lists call the same thing by another name. */
  constructor(
    isFrequent = false,
    protected readonly givenName?: string,
  ) {
    super(isFrequent);
  }
}

/** Settles which processes each item takes, and at which work centre. */
export class ExamineYeWuDanOperation extends ScreenOperation {
  override readonly name = t('business:examined_operation.examine');
  override readonly colorScheme = 'green';
  override readonly privilege = 'BUSI_EXAM';
  override readonly adminsNeedPrivilege = false;

  /** In lists of what waits for examination the type is "delete", and the button frequent. */
  constructor(
    override readonly type: OperationType = 'update',
    isFrequent = false,
  ) {
    super(isFrequent);
  }

  override isValid({examined}: BusinessOrder) {
    return examined === 'N';
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<BusinessOrder>[]) {
    if (target) navigation.navigate('ExamineYeWuDan', {target, operationType: this.type});
  }
}

export class YeWuCheckProgressOperation extends ScreenOperation {
  override readonly name = this.givenName ?? t('business:operations.check_progress');
  override readonly type = 'none';

  override isValid({examined}: BusinessOrder) {
    return examined === 'Y';
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<BusinessOrder>[]) {
    if (target) openTaskProgress(navigation, {...target, billId: target.id});
  }
}

export class YeWuSongHuoOperation extends ScreenOperation {
  override readonly name = this.givenName ?? t('business:operations.delivery.name');
  override readonly type = 'update';
  override readonly colorScheme = 'green';
  override readonly privilege = 'DELI_BILL';

  override isValid({examined, delivered}: BusinessOrder) {
    return examined === 'Y' && delivered !== 'Y' && delivered !== 'E';
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<BusinessOrder>[]) {
    if (target) navigation.navigate('CreateSongHuoDan', {bindedBusinessBill: target});
  }
}

export class YeWuAnZhuangOperation extends ScreenOperation {
  override readonly name = this.givenName ?? t('business:operations.installation.name');
  override readonly type = 'update';
  override readonly colorScheme = 'green';
  override readonly privilege = 'SETU_BILL';

  override isValid({examined, setuped}: BusinessOrder) {
    return examined === 'Y' && setuped !== 'Y' && setuped !== 'E';
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<BusinessOrder>[]) {
    if (target) navigation.navigate('CreateAnZhuangDan', {bindedBusinessBill: target});
  }
}

export class YeWuShouKuanOperation extends ScreenOperation {
  override readonly name = t('business:operations.yewu_shoukuan.name');
  override readonly type = 'none';
  override readonly colorScheme = 'green';
  override readonly privilege = 'RECE_BILL_SEAR';

  override isValid(order: BusinessOrder) {
    return order.examined === 'Y' && hasDebt(order);
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<BusinessOrder>[]) {
    if (!target) return;
    const creater = new CreateShouKuanDanYWSK(target, new YeWuDetail());
    navigation.navigate('CreateDocument', {creater});
  }
}

/** Shows the customer a code to pay with. Only the older servers make such codes. */
export class YeWuPaymentQRCodeOperation extends ScreenOperation {
  override readonly name = t('business:operations.payment_qr_code.name');
  override readonly type = 'update';
  override readonly colorScheme = 'gray';

  override get isHavePermission() {
    return LoginDataServiceUtils.getServerInfo()?.beType === 'OLD';
  }
  /** The code tells the amount. */
  override isValid(order: BusinessOrder) {
    return (
      order.examined === 'Y' &&
      order.closed === 'N' &&
      hasDebt(order) &&
      OperationService.showBusinessBillCost
    );
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<BusinessOrder>[]) {
    if (!target) return;
    navigation.navigate('PaymentQRCode', {
      businessBillId: target.id,
      target,
      targetDetail: new YeWuDetail(),
    });
  }
}

export class YeWuFeiYongOperation extends ScreenOperation {
  override readonly name = t('business:operations.fee');
  override readonly type = 'none';
  override readonly colorScheme = 'green';
  override readonly privilege = 'FEE_BILL_SEAR';

  override isValid({examined, closed}: BusinessOrder) {
    return examined === 'Y' && closed !== 'Y';
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<BusinessOrder>[]) {
    if (!target) return;
    const creater = new CreateFeiYongDan({bindedBusinessBill: target});
    navigation.navigate('CreateDocument', {creater});
  }
}

export class YeWuTiaoZhangOperation extends ScreenOperation {
  override readonly name = t('business:operations.ye_wu_tiao_zhang');
  override readonly type = 'update';
  override readonly colorScheme = 'green';
  override readonly privilege = 'ADJU_BILL_SEAR';

  override isValid({examined, closed}: BusinessOrder) {
    return examined === 'Y' && closed === 'N';
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<BusinessOrder>[]) {
    if (!target) return;
    const creater = new CreateTiaoZhangDanYWTZ(target, new YeWuDetail());
    navigation.navigate('CreateDocument', {creater});
  }
}
