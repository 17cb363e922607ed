import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {numbersOf} from '@/core/util/recordValues';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {createPlainCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {DEFAULT_BILLTYPE_VALUES} from '@/documents/display/segmentedValueLists';
import {amountTile, countTile, debtTile, type SummaryItem} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentListSinglePage} from '@/documents/lists/DocumentListSinglePage';
import {choice, person, status, typed} from '@/forms/fields/commonFields';
import {MakeTypePicker} from '@/orders/items/MakeTypePicker';
import {YeWuList} from '@/orders/yeWu/YeWuList';
import {arrangeProjects, ProjectSalesItem, type ProjectSales} from './ProjectSalesItem';
import {
  getActiveSalesRole,
  getOwnSalesRoles,
  ListBehind,
  period,
  ReportFilterForm,
  salesRoleDropDown,
  toAmount,
} from './reportParts';

/** What was sold: by customer, by kind of product, and by kind and material. */

type CustomerSales = {id: number; estName?: string; cost?: number; debtCost?: number; remark?: string};

const customerText = textsBelow('business:kehu_yingye_huizong');
const customerCard = textsBelow('components:document_list.items.customer_business_summary');

const CustomerSalesItem = createPlainCard<CustomerSales>((row) => ({
  title: row.estName,
  infos: [
    {title: customerCard('contract'), desc: toAmount(row.cost), descColorScheme: 'primary'},
    {title: customerCard('debt'), desc: toAmount(row.debtCost), descColorScheme: 'danger'},
    {title: customerCard('remark'), desc: row.remark},
  ],
}));

/** Servers write some of them as texts. */
type CustomerSalesSums = {
  costSum?: number | null;
  adjustCostSum?: number | string;
  collectedCostSum?: number | string;
};

/** One row for each customer (客户营业汇总). */
export class KeHuYingYeHuiZongBiaoList extends DocumentList<CustomerSales> {
  override documentName = customerText('document_name');
  override card = CustomerSalesItem;
  override endPoint = ServerEndpoints.keHuYingYeHuiZongBiaoList;
  override summaryEndPoint = ServerEndpoints.keHuYingYeHuiZongBiaoListSummary;
  override summaryTiles = [
    countTile('estCount', customerText('customer_count'), '0'),
    amountTile('costSum', customerText('contract_amount'), '0'),
    debtTile('debtCostSum', customerText('debt_amount'), '0'),
  ];
  override clickHandler = new ListBehind<CustomerSales>(
    ({id, estName}, params) => new YeWuList('YWGL', {...params, estId: id, estName, examined: 'Y'}),
  );
  override days = new ListDays({title: customerText('date')});
  override quickFilters = () => salesRoleDropDown(customerText('role'), t('business:form.no_limit'));
  override searchPlaceholder = customerText('customer_name');
  override filterForm = () => new ReportFilterForm(() => [period(customerText('date_filter_title'))]);

  constructor() {
    super('KHYYHZB');
  }

  /** The server leaves it to us what is still owed. */
  override listSummaryDataToSummaryItems(sums: CustomerSalesSums): SummaryItem[] {
    const {costSum} = sums;
    const {adjustCostSum, collectedCostSum} = numbersOf(sums, 'adjustCostSum', 'collectedCostSum');
    const debtCostSum = typeof costSum === 'number' ? costSum + adjustCostSum - collectedCostSum : undefined;
    return super.listSummaryDataToSummaryItems({...sums, debtCostSum});
  }
}

const dailyText = textsBelow('business:form.xiangmu_yingye_ribao');

/** Kinds of products as a tree (项目营业日报). */
export class XiangMuYingYeRiBaoBiaoList extends DocumentListSinglePage<ProjectSales> {
  override readonly documentListItemStyle = 'normal';
  override documentName = dailyText('title');
  override card = ProjectSalesItem;
  override endPoint = ServerEndpoints.xiangMuYingYeRiBaoBiaoList;
  override summaryEndPoint = ServerEndpoints.xiangMuYingYeRiBaoBiaoListSummary;
  override summaryTiles = [
    amountTile('projectCostSum', dailyText('summary.project'), '0'),
    amountTile('favCostSum', dailyText('summary.discount'), '0'),
    amountTile('taxCostSum', dailyText('summary.tax'), '0'),
  ];
  override defaultParams = {roleType: getActiveSalesRole() ?? getOwnSalesRoles()[0]?.code};
  override days = new ListDays({title: dailyText('date')});
  override quickFilters = () => salesRoleDropDown(dailyText('role'));
  override filterForm = () =>
    new ReportFilterForm(() => [
      period(dailyText('date')),
      status(dailyText('bill_type'), 'billType', DEFAULT_BILLTYPE_VALUES()),
      person(dailyText('manager'), 'managerId'),
      person(dailyText('designer'), 'designerId'),
      person(dailyText('follower'), 'followerId'),
      person(dailyText('creator'), 'createrId'),
    ]);

  constructor() {
    super('XSHKBB');
  }

  override createDocumentKey({id, pid}: ProjectSales) {
    return [pid, id, this.documentUniqueID].join('_');
  }

  override listDataToDocuments(rows: ProjectSales[], requestParams?: Params) {
    return arrangeProjects(super.listDataToDocuments(rows, requestParams));
  }
}

type MaterialSales = {
  id?: number;
  makeTypeName?: string;
  productName?: string;
  amount?: number;
  unit?: string;
  unitPrice?: number;
  cost?: number;
};

const materialCard = textsBelow('components:document_list.xiangmu_yingye_huizon');
const field = textsBelow('business:form_fields');

const MaterialSalesItem = createPlainCard<MaterialSales>((row) => ({
  title: row.makeTypeName,
  subTitle: toAmount(row.cost),
  infos: [
    {title: materialCard('material_label'), desc: row.productName},
    {
      title: materialCard('quantity_label'),
      desc: DocumentContentUtils.amountWithUnit(row.amount, row.unit),
    },
    {title: materialCard('average_price_label'), desc: toAmount(row.unitPrice)},
  ],
}));

/** Kinds of products by their material (项目营业汇总). */
export class XiangMuYingYeHuiZongList extends DocumentList<MaterialSales> {
  override documentName = t('business:document_titles.project_business_summary');
  override card = MaterialSalesItem;
  override endPoint = ServerEndpoints.xiangMuYingYeHuiZongList;
  override summaryEndPoint = ServerEndpoints.xiangMuYingYeHuiZongListSummary;
  override summaryTiles = [amountTile('costSum', t('business:summary.amount_total'), '0')];
  override days = new ListDays({title: field('time_interval.title')});
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(field('bill_type.title'), 'billType', DEFAULT_BILLTYPE_VALUES()),
  ];
  override searchPlaceholder = t('business:search.customer_business_staffer');
  override filterForm = () =>
    new ReportFilterForm(() => [
      period(field('time_interval.title')),
      choice(field('project_type.title'), 'makeTypeId', new MakeTypePicker()),
      typed(field('material.title'), 'productName'),
      person(field('business_manager.title'), 'businessManagerId'),
      person(field('designer.title'), 'designerId'),
      person(field('follower.title'), 'followerId'),
      person(field('creator.title'), 'createrId'),
      new FormFieldFilterCustomer({title: field('customer.title'), customerType: 'CLIENT'}),
      typed(field('summary.title'), 'description'),
    ]);

  constructor() {
    super('XMYYHZB');
  }

  override createDocumentKey({id, unit, productName}: MaterialSales) {
    return [id ?? 0, unit ?? '', productName ?? '', this.documentUniqueID].join('_');
  }
}
