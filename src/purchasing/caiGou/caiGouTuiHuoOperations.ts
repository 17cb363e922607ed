import {DateUtils} from '@/core/dates/DateUtils';
import type {AppNavigation} from '@/core/navigation/routes';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {billOperations} from '@/documents/operations/billOperations';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {FlagOperation} from '@/documents/operations/FlagOperation';
import {CreateFuKuanDanCGTHFK} from '@/finance/fuKuan/CreateFuKuanDanSimplified';
import {hasDebt} from '@/finance/oneBill/hasDebt';
import {CreateTiaoZhangDanCGTHTZ} from '@/finance/tiaoZhang/CreateTiaoZhangDanSimplefied';
import {CaiGouTuiHuoDetail} from './CaiGouTuiHuoDetail';
import {EditCaiGouTuiHuoDan} from './EditCaiGouTuiHuoDan';
import {moduleOf, type PurchaseBill, type PurchaseBillType} from './PurchaseBill';

type Target = DocumentRecord<PurchaseBill>;

/** What can be done to a purchase or a return, in its list and in its detail. */
export const caiGouTuiHuoOperations = (billType: PurchaseBillType): DocumentOperation<PurchaseBill>[] => [
  ...billOperations(moduleOf(billType), () => new EditCaiGouTuiHuoDan(billType)),
  new CaiGouTuiHuoChuRuKuOperation(billType),
  new CaiGouTuiHuoFanChuRuKuOperation(billType),
  new CaiGouTuiHuoTiaoZhangOperation(),
  new CaiGouTuiHuoFuKuanOperation(),
  new CaiGouTuiHuoGuanLianDanOperation(),
];

/** The materials of a purchase come into the storehouse; those of a return leave it. */
export class CaiGouTuiHuoChuRuKuOperation extends DocumentOperationRouter<PurchaseBill> {
  override readonly name;
  override readonly type = 'update';

  constructor(private readonly billType: PurchaseBillType) {
    super();
    this.name =
      billType === 'BUY' ? t('business:operations.storage.in') : t('business:operations.storage.out');
  }

  override isValid({examined, stocked}: PurchaseBill) {
    return examined === 'Y' && stocked === 'N';
  }
  override route(navigation: AppNavigation, [target]: Target[]) {
    if (target) navigation.navigate('CaiGouTuiHuoChuRuKu', {target, billType: this.billType});
  }
}

/** Takes that back. */
export class CaiGouTuiHuoFanChuRuKuOperation extends FlagOperation<PurchaseBill> {
  override readonly name;
  override readonly colorScheme = 'gray';
  override readonly allowBatch = true;
  protected override readonly field = 'stocked';
  protected override readonly flag = 'N';

  constructor(billType: PurchaseBillType) {
    super();
    this.name =
      billType === 'BUY'
        ? t('business:operations.purchase_return.reverse_inbound')
        : t('business:operations.purchase_return.reverse_outbound');
  }

  override isValid({examined, stocked}: PurchaseBill) {
    return examined === 'Y' && stocked === 'Y';
  }
  override getRequestParams({id}: PurchaseBill) {
    return getStockRequest(id, 'UN_STOCK');
  }
}

/** What moves the materials of a bill, today. */
export const getStockRequest = (id: number, eventType: 'STOCK' | 'UN_STOCK', attachFile?: string) => ({
  endPoint: ServerEndpoints.caiGouTuiHuoChuRuKu,
  params: {id, eventType, stockDate: DateUtils.getNowDate(), attachFile},
});

export class CaiGouTuiHuoTiaoZhangOperation extends DocumentOperationRouter<PurchaseBill> {
  override readonly name = t('business:operations.adjust');
  override readonly type = 'update';
  override readonly colorScheme = 'green';
  override readonly privilege = 'ADJU_BILL_SEAR';
  override readonly adminsNeedPrivilege = true;

  override isValid({examined}: PurchaseBill) {
    return examined === 'Y';
  }
  override route(navigation: AppNavigation, [target]: Target[]) {
    if (!target) return;
    const creater = new CreateTiaoZhangDanCGTHTZ(target, new CaiGouTuiHuoDetail());
    navigation.navigate('CreateDocument', {creater});
  }
}

export class CaiGouTuiHuoFuKuanOperation extends DocumentOperationRouter<PurchaseBill> {
  override readonly name = t('business:operations.caigou_tuihuo_fukuan.name');
  override readonly type = 'update';
  override readonly colorScheme = 'green';

  override isValid(bill: PurchaseBill) {
    return bill.examined === 'Y' && hasDebt(bill);
  }
  override route(navigation: AppNavigation, [target]: Target[]) {
    if (!target) return;
    const creater = new CreateFuKuanDanCGTHFK(target, new CaiGouTuiHuoDetail());
    navigation.navigate('CreateDocument', {creater});
  }
}

/** Shows the adjustments and payments that refer to the bill. */
export class CaiGouTuiHuoGuanLianDanOperation extends DocumentOperationRouter<PurchaseBill> {
  override readonly name = t('business:caigou_tuihuo_operation.name');
  override readonly type = 'none';

  override isValid() {
    return true;
  }
  override route(navigation: AppNavigation, [target]: Target[]) {
    if (target) navigation.navigate('CaiGouTuiHuoGuanLianDan', {target});
  }
}
