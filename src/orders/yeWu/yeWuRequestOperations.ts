import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import type {DocumentRecord, OperationType} from '@/documents/DocumentRecord';
import {DocumentOperationSendRequest} from '@/documents/operations/DocumentOperationSendRequest';
import type {BusinessOrder, YesNo} from './BusinessOrder';

/** What changes an order by one request. Its answer says nothing: the app knows what has changed. */

abstract class FlagOperation extends DocumentOperationSendRequest<BusinessOrder> {
  override readonly type = 'update';
  protected abstract readonly field: 'closed' | 'stop' | 'urge';
  /** What the field is set to. */
  protected abstract readonly flag: YesNo;

  override getUpdatedDocument(order: DocumentRecord<BusinessOrder>) {
    return {...order, [this.field]: this.flag};
  }
}

export class YeWuCloseOperation extends FlagOperation {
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

export class YeWuUncloseOperation extends FlagOperation {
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

/** Marks orders that are still in the making ("Y"), or takes the mark away ("N"). */
abstract class MarkOperation extends FlagOperation {
  override readonly allowBatch = true;
  protected abstract readonly endPoint: string;
  protected abstract readonly operationCode: string;

  constructor(protected override readonly flag: YesNo) {
    super();
  }

  override get isHavePermission() {
    return OperationService.isAdmin || OperationService.hasOperation(this.operationCode);
  }
  override isValid(order: BusinessOrder) {
    const isInTheMaking = order.completed !== 'Y' && order.closed !== 'Y';
    return isInTheMaking && order[this.field] === (this.flag === 'Y' ? 'N' : 'Y');
  }
  override getRequestParams({id}: BusinessOrder) {
    return {endPoint: `${this.endPoint}/${id}?flag=${this.flag}`, method: 'put' as const};
  }
}

export class YeWuJiaJiOperation extends MarkOperation {
  override readonly name =
    this.flag === 'Y' ? t('business:operations.urgent.mark') : t('business:operations.urgent.unmark');
  override readonly colorScheme = this.flag === 'Y' ? 'red' : 'gray';
  protected override readonly field = 'urge';
  protected override readonly endPoint = ServerEndpoints.yeWuDanJiaJi;
  protected override readonly operationCode = 'BUSI_URGE';
}

export class YeWuZanTingShengChanOperation extends MarkOperation {
  override readonly name =
    this.flag === 'Y'
      ? t('business:operations.production.pause')
      : t('business:operations.production.resume');
  override readonly colorScheme = this.flag === 'Y' ? 'gray' : 'green';
  protected override readonly field = 'stop';
  protected override readonly endPoint = ServerEndpoints.yeWuZanTingShengChan;
  protected override readonly operationCode = 'BUSI_STOP';
}

export class UnexamineYeWuDanOperation extends DocumentOperationSendRequest<BusinessOrder> {
  override readonly name = t('business:examined_operation.unexamine');
  override readonly colorScheme = 'gray';
  override readonly allowBatch = true;

  constructor(
    override readonly type: OperationType = 'update',
    isFrequent = false,
  ) {
    super(isFrequent);
  }

  override get isHavePermission() {
    return OperationService.isAdmin || OperationService.hasOperation('BUSI_UN_EXAM');
  }
  override isValid({examined, closed}: BusinessOrder) {
    return examined === 'Y' && closed === 'N';
  }
  override getRequestParams({id}: BusinessOrder) {
    const params = {billId: id, loginType: 'OLD_BILL_EXAMINE', eventType: 'UNEXAM'};
    return {endPoint: '/v1/api/business/bill/to/examine', params, method: 'get' as const};
  }
  override getUpdatedDocument(order: DocumentRecord<BusinessOrder>) {
    return {...order, examined: 'N' as const, examinerName: undefined, examineTime: undefined};
  }
}
