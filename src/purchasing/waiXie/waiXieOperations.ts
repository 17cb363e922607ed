import type {AppNavigation} from '@/core/navigation/routes';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {CancelDocumentOperation} from '@/documents/operations/CancelDocumentOperation';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {MarkOperation} from '@/documents/operations/FlagOperation';
import {CreateFuKuanDanWXFK} from '@/finance/fuKuan/CreateFuKuanDanSimplified';
import {hasDebt} from '@/finance/oneBill/hasDebt';
import {CreateTiaoZhangDanWXTX} from '@/finance/tiaoZhang/CreateTiaoZhangDanSimplefied';
import {EditWaiXieDanOperation} from './EditWaiXieDan';
import type {OutsourcingOrder} from './OutsourcingOrder';
import {WaiXieDetail} from './WaiXieDetail';

/** What can be done to an outsourcing order, in its list and in its detail. */
export const waiXieOperations = (): DocumentOperation<OutsourcingOrder>[] => [
  new WaiXieShouHuoOperation(),
  new WaiXieYanShouOperation('Y'),
  new WaiXieYanShouOperation('N'),
  new WaiXieFuKuanOperation(),
  new WaiXieTiaoZhangOperation(),
  new CancelDocumentOperation('WXGL'),
  new ExaminedOperation('WXGL', 'UNEXAM'),
  new ExaminedOperation('WXGL', 'EXAM'),
  new EditWaiXieDanOperation(),
];

export class WaiXieShouHuoOperation extends DocumentOperationRouter<OutsourcingOrder> {
  override readonly name = t('business:operations.waixie_shouhuo.name');
  override readonly type = 'update';
  override readonly colorScheme = 'green';
  override readonly privilege = 'GATH_BILL';
  override readonly adminsNeedPrivilege = true;

  override isValid({examined, gathered}: OutsourcingOrder) {
    return examined === 'Y' && (gathered === 'N' || gathered === 'P');
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<OutsourcingOrder>[]) {
    if (target) navigation.navigate('CreateWaiXieShouHuoDan', {bindedCooperBill: target});
  }
}

/** Accepts what has been made, or takes that back. */
export class WaiXieYanShouOperation extends MarkOperation<OutsourcingOrder> {
  override readonly name =
    this.flag === 'Y' ? t('business:operation.waixie.check') : t('business:operation.waixie.uncheck');
  override readonly colorScheme = this.flag === 'Y' ? 'green' : 'gray';
  protected override readonly field = 'checked';

  override isValid(order: OutsourcingOrder) {
    return order.examined === 'Y' && super.isValid(order);
  }
  override getRequestParams({id}: OutsourcingOrder) {
    return {endPoint: ServerEndpoints.cooperBillCheck, params: {flag: this.flag, idStr: String(id)}};
  }
}

export class WaiXieFuKuanOperation extends DocumentOperationRouter<OutsourcingOrder> {
  override readonly name = t('business:operations.payment.name');
  override readonly type = 'update';
  override readonly colorScheme = 'green';

  override isValid(bill: OutsourcingOrder) {
    return bill.examined === 'Y' && hasDebt(bill);
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<OutsourcingOrder>[]) {
    if (!target) return;
    navigation.navigate('CreateDocument', {creater: new CreateFuKuanDanWXFK(target, new WaiXieDetail())});
  }
}

export class WaiXieTiaoZhangOperation extends DocumentOperationRouter<OutsourcingOrder> {
  override readonly name = t('business:operations.adjustment.name');
  override readonly type = 'update';
  override readonly privilege = 'ADJU_BILL_SEAR';
  override readonly adminsNeedPrivilege = true;

  override isValid() {
    return true;
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<OutsourcingOrder>[]) {
    if (!target) return;
    navigation.navigate('CreateDocument', {creater: new CreateTiaoZhangDanWXTX(target, new WaiXieDetail())});
  }
}
