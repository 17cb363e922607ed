import {DateUtils} from '@/core/dates/DateUtils';
import {dayjs} from '@/core/dates/dayjs';
import {announceDocument} from '@/core/notifications/announceDocument';
import {OperationService} from '@/core/state/OperationService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {getContactOf} from '@/customers/Customer';
import {CustomerDetail} from '@/customers/CustomerDetail';
import {pickParty} from '@/customers/select/pickParty';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {pickDocument, skippable} from '@/documents/creation/creationSteps';
import {creationWizard} from '@/documents/creation/creationWizard';
import {DocumentDetailLoaderView} from '@/documents/details/DocumentDetailLoaderView';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {newBillOperations} from '@/documents/operations/billOperations';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {YeWuDetail} from '@/orders/yeWu/YeWuDetail';
import type {PurchasingRoutes} from '../routes';
import {getSupplierAccount} from '../supplierAccount';
import {EditWaiXieDan, waiXieForm} from './EditWaiXieDan';
import {yeWuDanModelToWaiXieDanFormValuesModel, type OutsourcingOrderFormValues} from './waiXieDanValues';
import {YeWuListYWXDYWD} from './YeWuListYWXDYWD';

const MINUTES = 'YYYY-MM-DD HH:mm';

/** New outsourcing orders: from now until tomorrow, by the user, on the supplier's terms. */
export class CreateWaiXieDan extends CreateNumberedDocument<OutsourcingOrderFormValues> {
  override documentName = t('business:wai_xie_dan.document_name');
  protected override codeRuleKey = 'COOPER_BILL' as const;
  protected override acceptsManualNumber = true;
  protected override form = waiXieForm;
  protected override operations = () => newBillOperations('WXGL', () => new EditWaiXieDan());

  protected override async getDefaultValues(): Promise<OutsourcingOrderFormValues> {
    const {customer, tallySetId} = this.initialFormValues;
    const [supplier, tallySet] = await Promise.all([
      customer && new CustomerDetail().getDocumentDetail(customer),
      RequestParamsUtils.getBillTallyParams(),
    ]);
    const {contact, phone, mainContact} = supplier ? getContactOf(supplier) : {};
    return {
      ...RequestParamsUtils.getDefaultDepartmentParams(),
      ...RequestParamsUtils.getDefaultManagerParams(),
      ...tallySet,
      ...(await getSupplierAccount(supplier, tallySetId ?? tallySet.tallySetId)),
      cooperDate: DateUtils.getNowDate(MINUTES),
      gatherDate: dayjs().add(1, 'day').format(MINUTES),
      favCost: '0',
      cost: 0,
      contact,
      phone,
      address: (mainContact ?? supplier)?.address,
    };
  }

  /**
   * The list behind is asked for again at the end, or once the user is back. Until it has come, whoever presses its first
   * "Outsource" means the next order. An open detail of this one closes, for it offers the same.
   */
  override onBegin(work: Promise<unknown>) {
    if (this.source) announceDocument('delete', this.source.document);
    super.onBegin(work);
  }
}

export const CreateWaiXieDanScreen = creationWizard(
  ({bindedBusinessBill}: PurchasingRoutes['CreateWaiXieDan']) => {
    const creater = new CreateWaiXieDan();
    const outsource = (order: DocumentRecord<BusinessOrder>) => {
      creater.initialFormValues = yeWuDanModelToWaiXieDanFormValuesModel(order);
      creater.source = {document: order};
    };
    const pickOrder = pickDocument(() => new YeWuListYWXDYWD(true), outsource, new YeWuDetail());
    return {
      title: t('screens:create.wai_xie_dan.title'),
      creater,
      labels: textsBelow('screens:create.wai_xie_dan.steps'),
      initialStep: bindedBusinessBill ? 'get_business_data' : 'select_business',
      steps: (form) => ({
        // Only some may outsource what nobody has ordered. Administrators need the right, too.
        select_business: OperationService.hasOperation('COOP_ITEM_HAND') ? skippable(pickOrder) : pickOrder,
        get_business_data: {
          label: undefined,
          view: ({next}) =>
            bindedBusinessBill && (
              <DocumentDetailLoaderView
                document={bindedBusinessBill}
                detail={new YeWuDetail()}
                onSuccess={(order) => {
                  outsource(order);
                  next();
                }}
              />
            ),
        },
        select_partner: pickParty('COOPERATOR', (customer) => {
          const {itemsValue} = creater.initialFormValues;
          creater.fill({customer, itemsValue: {...itemsValue, estId: customer.id}});
        }),
        confirm_info: form,
      }),
    };
  },
);
