import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import type {NewDocumentForm} from '@/documents/creation/DocumentForm';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentModule} from '@/documents/operations/examineOperations';
import type {PurchaseBill} from '@/purchasing/caiGou/PurchaseBill';
import type {OutsourcingOrder} from '@/purchasing/waiXie/OutsourcingOrder';
import {withAccount} from '../examine/withAccount';
import {CreateFromOneBill} from '../oneBill/CreateFromOneBill';
import {FuKuanDanFormSimplified} from './FuKuanDanFormSimplified';
import {
  caiGouTuiHuoDanModelToFuKuanDanFormValuesSimplified,
  fuKuanDanFormValuesSimplifiedToSaveOrUpdateModel,
  waiXieDanModelToFuKuanDanFormValuesSimplefied,
  type SimplePaymentValues,
} from './fuKuanDanSimplifiedValues';
import {FuKuanDetail} from './FuKuanDetail';
import {fuKuanOperations} from './fuKuanOperations';

type PayableBill = {debtCost?: number; tallySetId?: number; bankAccountId?: number};

const form: NewDocumentForm<SimplePaymentValues> = {
  endPoint: ServerEndpoints.saveOrUpdateFuKuanDan,
  getDetail: () => new FuKuanDetail(),
  getForm: (values, isNumberedByHand) => new FuKuanDanFormSimplified(values, isNumberedByHand),
  toSaveBody: fuKuanDanFormValuesSimplifiedToSaveOrUpdateModel,
};

/** Pays a single bill. */
export abstract class CreateFuKuanDanSimplified<Source extends PayableBill> extends CreateFromOneBill<
  Source,
  SimplePaymentValues
> {
  override documentName = t('business:documents.payment_order');
  protected override codeRuleKey = 'PAY_BILL' as const;
  protected override acceptsManualNumber = true;
  protected override examineModuleCode = 'FKGL' as const;
  protected override form = form;
  protected override operations = fuKuanOperations;

  protected override examineNewDocument(module: DocumentModule, billId: number) {
    return super.examineNewDocument(module, billId, withAccount(this.submitted));
  }
}

/** It is paid from the account that it names, if its tally set has that one. */
const fromItsAccount =
  <Source extends PayableBill>(toValues: (bill: Source) => SimplePaymentValues) =>
  async (bill: Source) => {
    const {tallySetId, bankAccountId} = bill;
    const account = await RequestParamsUtils.getDefaultCollectionPaymentParams(tallySetId, bankAccountId);
    return {...toValues(bill), ...account};
  };

/** Pays an outsourcing order. */
export class CreateFuKuanDanWXFK extends CreateFuKuanDanSimplified<OutsourcingOrder> {
  override title = t('business:create_fukuan_dan_wxfk.title');
  protected override toValues = fromItsAccount(waiXieDanModelToFuKuanDanFormValuesSimplefied);
}

/** Pays a purchase, or settles a return. */
export class CreateFuKuanDanCGTHFK extends CreateFuKuanDanSimplified<PurchaseBill> {
  override title = titleOf(this.target);
  protected override toValues = fromItsAccount(caiGouTuiHuoDanModelToFuKuanDanFormValuesSimplified);
}

const titleOf = ({billType}: DocumentRecord<PurchaseBill>) =>
  billType === 'BUY' ? t('business:payment.purchase_payment') : t('business:payment.return_payment');
