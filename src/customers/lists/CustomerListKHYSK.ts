import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {createPlainCard} from '@/documents/cards/createCard';
import {DEFAULT_CREDITED_VALUES} from '@/documents/display/segmentedValueLists';
import {countTile, debtTile} from '@/documents/display/summaryItems';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList, type RequestParams} from '@/documents/lists/DocumentList';
import {DocumentListClickHandler, type ClickContext} from '@/documents/lists/listConfigs';
import {choice, FormFieldTallySet, person, status} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {AreaPicker, CustomerLevelPicker, CustomerTypePicker} from '@/forms/pickers/values/customerPickers';
import {YeWuList} from '@/orders/yeWu/YeWuList';
import {labelFilter} from '../labels/FormFieldCustomerLabel';

const text = textsBelow('business:customer_list_khysk');

/** A customer and what they owe. */
export type CustomerReceivableRow = {
  id: number;
  estCode?: string;
  estName?: string;
  debtCost?: number;
  creditCost?: number;
  /** The date of the last transaction. */
  busTime?: string;
  managerName?: string;
};

/** What customers owe (客户应收款). A press on one shows the orders that they have not paid. */
export class CustomerListKHYSK extends DocumentList<CustomerReceivableRow> {
  override documentName = t('business:document_titles.customer');
  override documentListName = text('document_list_name');
  override card = CustomerListItemKHYSK;
  override endPoint = ServerEndpoints.KeHuYingShouKuanList;
  override defaultParams = {originType: 'HOME'};
  override summaryTiles = [
    countTile('count', text('summary.total_customers'), '0'),
    debtTile('debtCostSum', text('summary.debt_amount'), ''),
  ];
  override searchPlaceholder = t('business:form.search_placeholder.customer_default');
  override filterForm = () => new ReceivablesFilterForm();
  override quickFilters = () => [
    QuickSortConfig.of(t('business:sort.default'), {
      EST_NAME: text('sort_options.customer_name'),
      LAST_TRANSACTION_TIME: text('sort_options.last_transaction'),
    }),
  ];
  /** The orders may be of any age: they are not for users who see recent data only. */
  override clickHandler = OperationService.seesAllDays ? new ClickHandler() : undefined;

  constructor() {
    super('CustomerListKHYSK');
  }

  override getListSummaryRequestParams(): RequestParams {
    return {endPoint: ServerEndpoints.queryKeHuListSummary, params: {eventType: 'CUSTOMER_RECEIVABLE'}};
  }
}

const CustomerListItemKHYSK = createPlainCard<CustomerReceivableRow>((customer) => ({
  billCode: customer.estCode,
  title: customer.estName,
  debt: customer.debtCost ? StringUtils.amountToString(customer.debtCost) : undefined,
  infos: [
    {
      title: t('components:document_list.khysk_item.credit_limit'),
      desc: StringUtils.amountToString(customer.creditCost),
    },
    {title: t('components:document_list.khysk_item.last_transaction'), desc: customer.busTime},
    {title: t('components:document_list.khysk_item.customer_owner'), desc: customer.managerName},
  ],
}));

class ReceivablesFilterForm extends Form {
  override getFields() {
    return [
      status(text('filter_form.credit_limit'), 'credited', DEFAULT_CREDITED_VALUES()),
      labelFilter(text('filter_form.customer_label')),
      choice(t('business:form.customer_type'), 'estTypeId', new CustomerTypePicker()),
      choice(t('business:form.customer_level'), 'estLevelId', new CustomerLevelPicker()),
      choice(t('business:form.area'), 'areaId', new AreaPicker()),
      person(text('filter_form.customer_owner'), 'managerId'),
      new FormFieldTallySet(),
    ];
  }
}

/** Shows the orders of any day that a customer has not paid, in the tally sets that the list looks at. */
class ClickHandler extends DocumentListClickHandler<CustomerReceivableRow> {
  override handleClick({target, listRequestParams, navigation}: ClickContext<CustomerReceivableRow>) {
    const {tallySet, tallySetIds} = listRequestParams;
    const documentList = new YeWuList(undefined, {
      estId: target.id,
      estName: target.estName,
      startDate: undefined,
      endDate: undefined,
      tallySet,
      tallySetIds,
      examined: 'Y',
      collected: 'N',
    });
    navigation.push('DocumentList', {documentList});
  }
}
