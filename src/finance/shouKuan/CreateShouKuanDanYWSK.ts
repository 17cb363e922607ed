import {DateUtils} from '@/core/dates/DateUtils';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {numbersOf, textsOf} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import type {NewDocumentForm} from '@/documents/creation/DocumentForm';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {YeWuDetail} from '@/orders/yeWu/YeWuDetail';
import {CreateFromOneBill} from '../oneBill/CreateFromOneBill';
import {yeWuDanModelToShouKuanDanItemFormValuesModel} from './shouKuanDanItemConverters';
import {ShouKuanDetail} from './ShouKuanDetail';
import {YeWuShouKuanForm, type OrderReceiptValues} from './YeWuShouKuanForm';

/** Receives the money for a single sales order. */
export class CreateShouKuanDanYWSK extends CreateFromOneBill<BusinessOrder, OrderReceiptValues> {
  override documentName = t('business:create_shoukuandan.document_name');
  override title = t('business:create_shoukuandan.title');
  protected override codeRuleKey = 'RECEIVE_BILL' as const;
  protected override examineModuleCode = 'SKGL' as const;
  protected override examineName = t('business:create_shoukuandan.operation_examine');
  protected override form: NewDocumentForm<OrderReceiptValues> = {
    endPoint: ServerEndpoints.saveOrUpdateShouKuan,
    getDetail: () => new ShouKuanDetail(),
    getForm: (values) => new YeWuShouKuanForm(values),
    toSaveBody: (values) => toReceipt(this.target, values),
  };

  constructor(order: DocumentRecord<BusinessOrder>) {
    super(order, new YeWuDetail());
  }

  protected override async getDefaultValues() {
    const {customerName, debtCost, tallySetId} = this.target;
    return {
      ...RequestParamsUtils.getDefaultManagerParams(),
      ...(await RequestParamsUtils.getDefaultCollectionPaymentParams(tallySetId)),
      customerName,
      cost: debtCost,
      debtCost,
      tallySetId,
    };
  }
}

function toReceipt(order: BusinessOrder, values: OrderReceiptValues) {
  const {cost = 0, description, accessories} = values;
  return {
    receiveDate: DateUtils.getNowDate(),
    estId: order.customerId ?? 0,
    ...numbersOf(values, 'managerId', 'tallySetId', 'accountId'),
    ...textsOf(values, 'managerName'),
    departmentId: RequestParamsUtils.getDefaultDepartmentParams().departmentId,
    cost,
    description,
    accessories: imageDatasToUploadSuccessResults(accessories),
    items: [
      {
        ...yeWuDanModelToShouKuanDanItemFormValuesModel(order),
        thisCost: cost,
        favCost: order.favCost ?? 0,
      },
    ],
  };
}
