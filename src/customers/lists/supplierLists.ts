import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DEFAULT_CUSTOMER_STATUS_VALUES} from '@/documents/display/segmentedValueLists';
import {countTile} from '@/documents/display/summaryItems';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {person, status, typed} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {moduleName} from '@/modules/moduleGroups';
import type {Customer, CustomerType} from '../Customer';
import {labelFilter} from '../labels/FormFieldCustomerLabel';
import {customerOperations, followUpOperations, standingOperations} from '../operations/customerOperations';
import {CustomerAccesoryOperation} from '../operations/customerScreenOperations';
import {EditCustomerOperation} from '../form/EditCustomer';
import {tallySetFilter} from '../tallySetFilter';
import {createdDays, PartyList} from './PartyList';
import {
  GongYingShangCaiGouJiLuOperation,
  GongYingShangFuKuanJiLuOperation,
  GongYingShangTiaoZhangJiLuOperation,
} from './supplierRecordOperations';

const text = textsBelow('business:customer_list.filter_form');

const SupplierListItem = createDocumentCard<Customer>((supplier) => ({
  code: supplier.customerCode,
  heading: supplier.customerName,
  rows: [
    {title: t('components:customer_item_gys.address'), desc: supplier.address},
    {title: t('components:customer_item_gys.label'), desc: supplier.labelNameStr},
    {title: t('components:customer_item_gys.manager'), desc: supplier.managerName},
  ],
}));

class SupplierFilterForm extends Form {
  constructor(private readonly estType: CustomerType) {
    super();
  }

  override getFields() {
    return [
      new FormFieldTimeInterval({title: text('create_date')}),
      typed(text('address'), 'address'),
      labelFilter(t('business:customer_list_gysgl_label')),
      status(text('status'), 'status', DEFAULT_CUSTOMER_STATUS_VALUES()),
      person(t('business:customer_list_gysgl_manager'), 'managerId'),
      ...tallySetFilter(this.estType),
    ];
  }
}

/** Those who sell to the company or work for it. */
abstract class SupplierList extends PartyList {
  override card = SupplierListItem;
  override days = createdDays();
  override filterForm = () => new SupplierFilterForm(this.estType);
  override quickFilters = () => [
    QuickSortConfig.of(t('business:customer_list_gysgl_sort_default'), {EST_NAME: this.sortName}),
  ];
  protected abstract readonly sortName: string;

  constructor(
    code: string,
    private readonly estType: CustomerType,
  ) {
    super(code);
    this.defaultParams = {status: 'Y', estType};
  }
}

/** Outsourcing suppliers (外协商). */
export class CustomerListWXSGL extends SupplierList {
  override documentName = t('business:customer_list_wxsgl_document_name');
  override documentListName = moduleName('WXSGL');
  override summaryTiles = [countTile('count', t('business:customer_list_wxsgl_total_count'), '0')];
  override searchPlaceholder = t('business:customer_list_wxsgl_search_placeholder');
  protected override sortName = t('business:customer_list_wxsgl_sort_name');
  override operations = () => [...customerOperations('COOPERATOR'), ...followUpOperations('COOPERATOR')];
  override createModuleCode = 'XZWXS';

  constructor() {
    super('CustomerListWXSGL', 'COOPERATOR');
  }
}

/** Suppliers of material (供应商). */
export class CustomerListGYSGL extends SupplierList {
  override documentName = t('business:customer_list_gysgl_supplier');
  override documentListName = moduleName('GYSGL');
  override summaryTiles = [countTile('count', t('business:customer_list_gysgl_total'), '0')];
  override searchPlaceholder = t('business:customer_list_gysgl_search_placeholder');
  protected override sortName = t('business:customer_list_gysgl_sort_name');
  override operations = () => [
    ...standingOperations(),
    new CustomerAccesoryOperation(),
    new EditCustomerOperation('PROVIDER'),
    new GongYingShangCaiGouJiLuOperation(),
    new GongYingShangFuKuanJiLuOperation(),
    new GongYingShangTiaoZhangJiLuOperation(),
    ...followUpOperations('PROVIDER'),
  ];
  override createModuleCode = 'XZGYS';

  constructor() {
    super('CustomerListGYSGL', 'PROVIDER');
  }
}
