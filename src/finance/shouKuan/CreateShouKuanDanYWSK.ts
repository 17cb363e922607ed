import {DateUtils} from '@/core/dates/DateUtils';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import type {NewDocumentForm} from '@/documents/creation/DocumentForm';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {CreateFromOneBill} from '../oneBill/CreateFromOneBill';
import {yeWuDanModelToShouKuanDanItemFormValuesModel} from './shouKuanDanItemConverters';
import {ShouKuanDetail} from './ShouKuanDetail';
import {shouKuanOperations} from './shouKuanOperations';
import {YeWuShouKuanForm, type OrderReceiptValues} from './YeWuShouKuanForm';

const form: NewDocumentForm<OrderReceiptValues> = {
  endPoint: ServerEndpoints.saveOrUpdateShouKuan,
  getDetail: () => new ShouKuanDetail(),
  getForm: (values) => new YeWuShouKuanForm(values),
  toSaveBody: toReceipt,
};

/** Receives the money for a single sales order. */
export class CreateShouKuanDanYWSK extends CreateFromOneBill<BusinessOrder, OrderReceiptValues> {
  override documentName = t('business:create_shoukuandan.document_name');
  override title = t('business:create_shoukuandan.title');
  protected override codeRuleKey = 'RECEIVE_BILL' as const;
  protected override examineModuleCode = 'SKGL' as const;
  protected override examineName = t('business:create_shoukuandan.operation_examine');
  protected override form = form;
  protected override operations = shouKuanOperations;
  protected override toValues = toValues;
}

async function toValues(order: BusinessOrder): Promise<Partial<OrderReceiptValues>> {
  const {customerId, customerName, debtCost, tallySetId} = order;
  return {
    ...RequestParamsUtils.getDefaultManagerParams(),
    ...(await RequestParamsUtils.getDefaultCollectionPaymentParams(tallySetId)),
    customerId,
    customerName,
    item: {...yeWuDanModelToShouKuanDanItemFormValuesModel(order), ...numbersOf(order, 'favCost')},
    cost: debtCost,
    debtCost,
    tallySetId,
  };
}

function toReceipt(values: OrderReceiptValues) {
  const {customerId: estId = 0, item, cost = 0, description, accessories} = values;
  return {
    receiveDate: DateUtils.getNowDate(),
    estId,
    ...numbersOf(values, 'managerId', 'tallySetId', 'accountId'),
    ...textsOf(values, 'managerName'),
    departmentId: RequestParamsUtils.getDefaultDepartmentParams().departmentId,
    cost,
    description,
    accessories: imageDatasToUploadSuccessResults(accessories),
    items: [{...item, thisCost: cost}],
  };
}
