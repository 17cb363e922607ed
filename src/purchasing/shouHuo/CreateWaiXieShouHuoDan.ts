import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {creationFromDocument} from '@/documents/creation/creationFromDocument';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {newBillOperations} from '@/documents/operations/billOperations';
import type {PurchasingRoutes} from '../routes';
import {WaiXieDetail} from '../waiXie/WaiXieDetail';
import {waiXieDanModelToShouHuoDanFormValuesModel, type OutsourcedReceiptValues} from './shouHuoDanValues';
import {EditWaiXieShouHuoDan, shouHuoForm} from './shouHuoOperations';
import {WaiXieListXZWXSHD} from './WaiXieListXZWXSHD';

/** New receipts. All that they begin with comes from their outsourcing order. */
export class CreateWaiXieShouHuoDan extends CreateNumberedDocument<OutsourcedReceiptValues> {
  override documentName = t('business:document_titles.outsourcing_receipt');
  protected override codeRuleKey = 'GATHER_BILL' as const;
  protected override examineModuleCode = 'WXSHGL' as const;
  protected override form = shouHuoForm;
  protected override operations = () => newBillOperations('WXSHGL', () => new EditWaiXieShouHuoDan());

  protected override async getDefaultValues() {
    return {};
  }

  override getSaveValues(values: OutsourcedReceiptValues) {
    return {...super.getSaveValues(values), timestamp: Date.now()};
  }
}

const text = textsBelow('screens:create_wai_xie_shou_huo_dan');

export const CreateWaiXieShouHuoDanScreen = creationFromDocument(
  ({bindedCooperBill: source}: PurchasingRoutes['CreateWaiXieShouHuoDan']) => ({
    title: text('title'),
    labels: {source: text('steps.select_wai_xie_dan'), form: text('steps.confirm_info')},
    creater: new CreateWaiXieShouHuoDan(),
    source,
    getList: () => new WaiXieListXZWXSHD(),
    detail: new WaiXieDetail(),
    toValues: waiXieDanModelToShouHuoDanFormValuesModel,
    nothingLeft: ({cooperBillCode}) => text('errors.already_received', {billCode: cooperBillCode}),
  }),
);
