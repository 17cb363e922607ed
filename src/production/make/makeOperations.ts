import type {AppNavigation} from '@/core/navigation/routes';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {MarkOperation} from '@/documents/operations/FlagOperation';
import {getBusinessBillWithYeWuList} from '@/orders/select/getBusinessBillWithYeWuList';
import {YeWuListXZLLD} from '@/orders/select/YeWuListXZLLD';
import {CreateLingliaoDan} from '@/output/lingLiao/CreateLingliaoDan';
import {openTaskProgress} from '../openTaskProgress';
import type {YaoZhiZuoDeYeWuDanModel} from './YaoZhiZuoDeYeWuDanModel';

/** What workshops do to the orders that they make. Administrators, too, need the rights for it. */

type Order = YaoZhiZuoDeYeWuDanModel;

const isPaused = ({stop}: Order) => stop === 'Y';
/** Otherwise the server hands the work out, and knows by the tasks how far it is. */
const isHandedOutByHand = ({flowAuto}: Order) => flowAuto !== 'Y';

const billAndWorkCenter = ({id, wcId}: Order) => ({billIds: String(id), wcIds: String(wcId)});

abstract class MakeMarkOperation extends MarkOperation<Order> {
  override readonly adminsNeedPrivilege = true;

  override isValid(order: Order) {
    return !isPaused(order) && order[this.field] !== this.flag;
  }
}

export class YaoZhiZuoDeYeWuDanJiaJiOperation extends MakeMarkOperation {
  override readonly name =
    this.flag === 'Y' ? t('business:operations.urgent.mark') : t('business:operations.urgent.unmark');
  override readonly colorScheme = this.flag === 'Y' ? 'red' : 'gray';
  override readonly privilege = 'BUSI_URGE';
  protected override readonly field = 'urgentFlag';

  override getRequestParams(order: Order) {
    return {
      endPoint: ServerEndpoints.yaoZhiZuoDeYeWuDanJiaJi,
      params: {...billAndWorkCenter(order), flag: this.flag},
    };
  }
}

/** Says that a work centre has begun, or takes it back. */
export class YaoZhiZuoDeYeWuDanKaiGongOperation extends MakeMarkOperation {
  override readonly name =
    this.flag === 'Y'
      ? t('business:operations.yao_zhi_zuo_de_ye_wu_dan.start_work')
      : t('business:operations.yao_zhi_zuo_de_ye_wu_dan.cancel_start_work');
  override readonly colorScheme = this.flag === 'Y' ? 'green' : 'gray';
  protected override readonly field = 'maked';

  override isValid(order: Order) {
    return isHandedOutByHand(order) && super.isValid(order);
  }
  override getRequestParams(order: Order) {
    return {
      endPoint: ServerEndpoints.yaoZhiZuoDeYeWuDanKaiGong,
      params: {...billAndWorkCenter(order), flag: this.flag, ...RequestParamsUtils.getStafferParams()},
    };
  }
}

/** Says that a work centre has done its part, or takes it back. Either way the order leaves the list. */
export class YaoZhiZuoDeYeWuDanWanGongOperation extends MakeMarkOperation {
  override readonly name =
    this.flag === 'Y' ? t('business:yao_zhi_zuo_ye_wu_dan.comp') : t('business:yao_zhi_zuo_ye_wu_dan.uncomp');
  override readonly colorScheme = this.flag === 'Y' ? 'green' : 'gray';
  override readonly privilege = this.flag === 'Y' ? 'BUSI_COMP' : 'BUSI_UN_COMP';
  protected override readonly field = 'wcComp';

  constructor(private readonly eventType: 'COMP' | 'UNCOMP') {
    super(eventType === 'COMP' ? 'Y' : 'N', 'delete');
  }

  override isValid(order: Order) {
    if (!isHandedOutByHand(order) || isPaused(order)) return false;
    if (this.flag === 'N') return order.wcComp === 'Y';
    const mustHaveStarted = SystemConfigService.data?.busiComp === 'MAKED';
    return order.wcComp !== 'Y' && (!mustHaveStarted || order.maked === 'Y');
  }
  override getRequestParams({id, wcId}: Order) {
    return {
      endPoint: ServerEndpoints.yaoZhiZuoDeYeWuDanWanGong,
      params: {
        ...RequestParamsUtils.getPCAddressParams(),
        billId: id,
        itemIdStr: '',
        mode: 'WC',
        wcId,
        eventType: this.eventType,
      },
    };
  }
}

export class YaoZhiZuoDeYeWuDanCheckProgressOperation extends DocumentOperationRouter<Order> {
  override readonly name = t('business:operations.yao_zhi_zuo_ye_wu_dan.check_progress');
  override readonly type = 'none';

  override isValid({progress}: Order) {
    return (progress ?? 0) > 0;
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<Order>[]) {
    if (target) openTaskProgress(navigation, {...target, billId: target.id});
  }
}

/** Asks the warehouse for material for the order. */
export class YaoZhiZuoDeYeWuDanLingLiaoOperation extends DocumentOperationRouter<Order> {
  override readonly name = t('business:operations.yao_zhi_zuo_de_ye_wu_dan.ling_liao');
  override readonly type = 'none';
  override readonly privilege = 'GET_BILL';
  override readonly adminsNeedPrivilege = true;

  override isValid(order: Order) {
    return !isPaused(order);
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<Order>[]) {
    if (!target) return;
    const businessBill = getBusinessBillWithYeWuList(new YeWuListXZLLD(), target.id, target.billCode);
    navigation.navigate('CreateDocument', {creater: new CreateLingliaoDan({businessBill})});
  }
}

/** Registers what has been made. Its screen shows the order anew afterwards. */
export class ChanLiangDengJiOperation extends DocumentOperationRouter<Order> {
  override readonly name = t('business:operations.chan_liang.deng_ji');
  override readonly type = 'update';
  override readonly privilege = 'OUTP_NEW_APP';
  override readonly adminsNeedPrivilege = true;

  override isValid(order: Order) {
    return isHandedOutByHand(order) && !isPaused(order);
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<Order>[]) {
    if (!target) return;
    const {billCode, wcId} = target;
    navigation.navigate('DengJiChanLiang', {billCode, wcId, operation: this, target});
  }
}
