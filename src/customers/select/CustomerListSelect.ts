import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import {createPlainCard} from '@/documents/cards/createCard';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import type {CustomerRef, CustomerType} from '../Customer';
import {CustomerSelectFilterForm} from './CustomerSelectFilterForm';

/** A row of the list; the server calls its name and code by other names than a customer's record does. */
type SelectRow = {
  id: number;
  estType?: CustomerType;
  estName?: string;
  estCode?: string;
  customerName?: string;
  customerCode?: string;
};

const searchHints = {
  CLIENT: () => t('business:form.search_placeholder.customer_default'),
  PROVIDER: () => t('business:form.search_placeholder.provider'),
  COOPERATOR: () => t('business:form.search_placeholder.cooperator'),
};

/** Where forms and wizards choose a customer, a supplier or an outsourcing supplier. */
export class CustomerListSelect extends DocumentList<SelectRow> {
  override documentName = t('business:document_titles.customer');
  override card = CustomerSelectItem;
  override endPoint = ServerEndpoints.customerSelectList;
  override filterForm = () => new CustomerSelectFilterForm(this.customerType);
  override quickFilters = () => [
    QuickSortConfig.of(t('business:form.default_sort'), {CREATE_TIME_D: t('business:form.create_date')}),
  ];

  constructor(private readonly customerType?: CustomerType) {
    super('CustomerListSelect');
    this.fixedParams = {estType: customerType};
    this.searchPlaceholder = searchHints[customerType ?? 'CLIENT']();
  }

  override listDataToDocuments(rows: SelectRow[]) {
    const toCustomer = ({estName, estCode, ...row}: SelectRow) => ({
      ...row,
      estType: this.customerType,
      customerName: estName || row.customerName,
      customerCode: estCode || row.customerCode,
    });
    return super.listDataToDocuments(rows.map(toCustomer));
  }
}

const CustomerSelectItem = createPlainCard<SelectRow>(({customerCode, customerName}) => ({
  billCode: customerCode,
  title: customerName,
}));

/** A customer that another document names, as the list would give it: so the list shows them as chosen. */
export function getCustomerWithCustomerListSelect(
  customerType?: CustomerType,
  id?: number | null,
  customerName?: string | null,
): CustomerRef | undefined {
  if (!id || !customerName) return undefined;
  return {id, customerName, documentKey: new CustomerListSelect(customerType).createDocumentKey({id})};
}
