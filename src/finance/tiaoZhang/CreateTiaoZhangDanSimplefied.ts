import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {NewDocumentForm} from '@/documents/creation/DocumentForm';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import type {PurchaseBill} from '@/purchasing/caiGou/PurchaseBill';
import type {OutsourcingOrder} from '@/purchasing/waiXie/OutsourcingOrder';
import {CreateFromOneBill} from '../oneBill/CreateFromOneBill';
import {TiaoZhangDanFormSimplefied} from './TiaoZhangDanFormSimplefied';
import {
  caiGouTuiHuoDanModelToTiaoZhangDanFormValuesSimplefied,
  tiaoZhangDanFormValuesSimplefiedToSaveOrUpdateModel,
  waiXieDanModelToTiaoZhangDanFormValuesSimplefied,
  yeWuDanModelToTiaoZhangDanFormValuesSimplefied,
  type SimpleAdjustmentValues,
} from './tiaoZhangDanSimplifiedConverters';
import {TiaoZhangDetail} from './TiaoZhangDetail';
import {tiaoZhangOperations} from './tiaoZhangOperations';

const form: NewDocumentForm<SimpleAdjustmentValues> = {
  endPoint: ServerEndpoints.saveOrUpdateTiaoZhang,
  getDetail: () => new TiaoZhangDetail(),
  getForm: (values) => new TiaoZhangDanFormSimplefied(values),
  toSaveBody: tiaoZhangDanFormValuesSimplefiedToSaveOrUpdateModel,
};

/** Adjusts a single bill. */
export abstract class CreateTiaoZhangDanSimplefied<
  Source extends {debtCost?: number},
> extends CreateFromOneBill<Source, SimpleAdjustmentValues> {
  override documentName = t('business:tiao_zhang_dan.document_name');
  override title: string = t('business:tiao_zhang_dan.title');
  protected override codeRuleKey = 'ADJUST_BILL' as const;
  protected override examineModuleCode = 'TZGL' as const;
  protected override examineName = t('business:tiao_zhang_dan.examine');
  protected override form = form;
  protected override operations = tiaoZhangOperations;
  protected override needsDebt = false;
}

/** Adjusts what a customer owes for a sales order. */
export class CreateTiaoZhangDanYWTZ extends CreateTiaoZhangDanSimplefied<BusinessOrder> {
  override title = t('business:document_titles.business_adjustment');
  protected override toValues = yeWuDanModelToTiaoZhangDanFormValuesSimplefied;
}

/** Adjusts what is paid for an outsourcing order. */
export class CreateTiaoZhangDanWXTX extends CreateTiaoZhangDanSimplefied<OutsourcingOrder> {
  override title = t('business:document_titles.external_cooperation_adjustment');
  protected override toValues = waiXieDanModelToTiaoZhangDanFormValuesSimplefied;
}

/** Adjusts what is paid for a purchase, or what a return brings. */
export class CreateTiaoZhangDanCGTHTZ extends CreateTiaoZhangDanSimplefied<PurchaseBill> {
  override title = titleOf(this.target);
  protected override toValues = caiGouTuiHuoDanModelToTiaoZhangDanFormValuesSimplefied;
}

const titleOf = ({billType}: DocumentRecord<PurchaseBill>) =>
  billType === 'BACK' ? t('business:tiaozhang_dan.title.back') : t('business:tiaozhang_dan.title.purchase');
