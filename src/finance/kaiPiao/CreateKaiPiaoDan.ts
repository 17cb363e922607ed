import {DateUtils} from '@/core/dates/DateUtils';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {CustomerDetail} from '@/customers/CustomerDetail';
import {CustomerListSelect} from '@/customers/select/CustomerListSelect';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {fillForm, pickDocument, pickDocuments, pickValue} from '@/documents/creation/creationSteps';
import {creationWizard} from '@/documents/creation/creationWizard';
import {AmountForm} from '../money/AmountForm';
import {YeWuListXZKPD} from '../picking/YeWuListSingleTallySet';
import {KaiPiaoBillTypePicker} from './KaiPiaoBillTypePicker';
import {yeWuDanModelToKaiPiaoDanItemFormValuesModel} from './kaiPiaoDanItemConverters';
import {customerModelToKaiPiaoDanFormValuesModel, type InvoiceFormValues} from './kaiPiaoDanValues';
import {kaiPiaoForm, kaiPiaoOperations} from './kaiPiaoOperations';

/** New invoices: today, of the company's first kind. They are examined later. */
export class CreateKaiPiaoDan extends CreateNumberedDocument<InvoiceFormValues> {
  override documentName = t('business:document_titles.invoice_order');
  protected override codeRuleKey = 'INVO_BILL' as const;
  protected override form = kaiPiaoForm;
  protected override operations = kaiPiaoOperations;

  protected override async getDefaultValues(): Promise<InvoiceFormValues> {
    const [tallySet, noteType] = await Promise.all([
      RequestParamsUtils.getBillTallyParams(),
      RequestParamsUtils.getDefaultNoteType(),
    ]);
    return {
      ...tallySet,
      ...noteType,
      ...RequestParamsUtils.getDefaultDepartmentParams(),
      ...RequestParamsUtils.getDefaultManagerParams(),
      invoDate: DateUtils.getNowDate(),
    };
  }
}

export const CreateKaiPiaoDanScreen = creationWizard(() => {
  const creater = new CreateKaiPiaoDan();

  const pickType = pickValue(
    () => new KaiPiaoBillTypePicker(),
    ({value, label}) => {
      creater.initialFormValues = {billType: value === 'BUSI' ? 'BUSI' : 'OTHE', billTypeName: label};
    },
  );
  const pickCustomer = pickDocument(
    () => new CustomerListSelect('CLIENT'),
    (customer) => creater.fill(customerModelToKaiPiaoDanFormValuesModel(customer)),
    new CustomerDetail(),
  );
  const pickOrders = pickDocuments(
    (queryKey) => {
      const {customerId: estId, customerName: estName} = creater.initialFormValues;
      return new YeWuListXZKPD(queryKey, {examined: 'Y', estId, estName});
    },
    (orders) =>
      creater.fill({
        items: orders.map(yeWuDanModelToKaiPiaoDanItemFormValuesModel),
        tallySetId: orders[0]?.tallySetId,
        tallySetName: undefined,
      }),
  );
  const typeAmount = fillForm(
    () => new AmountForm(t('screens:kai_piao_dan.amount.title')),
    (values) => creater.fill(values),
  );

  /** The typed amount stays when the customer changes. Without a customer the bar doesn't lead on to it. */
  const keepsAmount = () => (creater.initialFormValues.customerId ? '' : undefined);

  return {
    title: t('screens:kai_piao_dan.title'),
    creater,
    labels: textsBelow('screens:kai_piao_dan.steps'),
    steps: (form) => ({
      register_type: {hidesBar: true, view: pickType},
      customer: pickCustomer,
      ...(creater.initialFormValues.billType === 'BUSI'
        ? {business_order: pickOrders}
        : {invoice_amount: {startsWith: keepsAmount(), view: typeAmount}}),
      confirm_info: form,
    }),
  };
});
