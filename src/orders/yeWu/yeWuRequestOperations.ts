import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {OperationType} from '@/documents/DocumentRecord';
import {ExaminedOperation} from '@/documents/operations/ExaminedOperation';
import {FlagOperation, MarkOperation} from '@/documents/operations/FlagOperation';
import type {BusinessOrder} from './BusinessOrder';

/** What changes an order by one request. */

export class YeWuCloseOperation extends FlagOperation<BusinessOrder> {
  override readonly name = t('business:operations.ye_wu_close.name');
  override readonly alert = t('business:operations.ye_wu_close.confirm');
  override readonly colorScheme = 'gray';
  protected override readonly field = 'closed';
  protected override readonly flag = 'Y';

  override isValid({examined, closed, collected}: BusinessOrder) {
    return examined === 'Y' && closed === 'N' && collected === 'Y';
  }
  override getRequestParams({id}: BusinessOrder) {
    return {endPoint: `${ServerEndpoints.yeWuClose}/${id}`, method: 'put' as const};
  }
}

export class YeWuUncloseOperation extends FlagOperation<BusinessOrder> {
  override readonly name = t('business:operations.unclose');
  protected override readonly field = 'closed';
  protected override readonly flag = 'N';

  override isValid({closed}: BusinessOrder) {
    return closed === 'Y';
  }
  override getRequestParams({id}: BusinessOrder) {
    return {endPoint: `${ServerEndpoints.yeWuUnclose}/${id}`, method: 'put' as const};
  }
}

/** Marks orders that are still in the making. */
abstract class YeWuMarkOperation extends MarkOperation<BusinessOrder> {
  protected abstract readonly endPoint: string;

  override isValid(order: BusinessOrder) {
    return order.completed !== 'Y' && order.closed !== 'Y' && super.isValid(order);
  }
  override getRequestParams({id}: BusinessOrder) {
    return {endPoint: `${this.endPoint}/${id}?flag=${this.flag}`, method: 'put' as const};
  }
}

export class YeWuJiaJiOperation extends YeWuMarkOperation {
  override readonly name =
    this.flag === 'Y' ? t('business:operations.urgent.mark') : t('business:operations.urgent.unmark');
  override readonly colorScheme = this.flag === 'Y' ? 'red' : 'gray';
  override readonly privilege = 'BUSI_URGE';
  protected override readonly field = 'urge';
  protected override readonly endPoint = ServerEndpoints.yeWuDanJiaJi;
}

export class YeWuZanTingShengChanOperation extends YeWuMarkOperation {
  override readonly name =
    this.flag === 'Y'
      ? t('business:operations.production.pause')
      : t('business:operations.production.resume');
  override readonly colorScheme = this.flag === 'Y' ? 'gray' : 'green';
  override readonly privilege = 'BUSI_STOP';
  protected override readonly field = 'stop';
  protected override readonly endPoint = ServerEndpoints.yeWuZanTingShengChan;
}

export class UnexamineYeWuDanOperation extends ExaminedOperation {
  constructor(type?: OperationType, isFrequent?: boolean) {
    super('YWGL', 'UNEXAM', type, isFrequent);
  }
  override isValid(order: BusinessOrder) {
    return order.closed === 'N' && super.isValid(order);
  }
}
