import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {createPlainCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {amountTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice, FormFieldTallySet, FormFieldTimeIntervalLimited, status} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {MaterialCategoryPicker} from '@/forms/pickers/values/warehousePickers';
import {DocumentManageModule} from '@/modules/DocumentManageModule';
import {moduleName} from '@/modules/moduleGroups';
import type {PurchaseBillType} from './PurchaseBill';

/** One material of a purchase or a return, with what its bill says. */
type PurchaseDetailRow = {
  id: number;
  billCode?: string;
  billType?: PurchaseBillType;
  provider?: string;
  purchaseDate?: string;
  productTypeName?: string;
  productName?: string;
  amount?: number;
  unit?: string;
  unitPrice?: number;
  cost?: number;
  remark?: string;
};

const text = textsBelow('business:purchase_detail');

const getBillTypes = () => [
  {label: t('business:form.no_limit')},
  {label: text('purchase'), value: 'BUY'},
  {label: text('return'), value: 'BACK'},
];

/** What was bought, material by material (采购明细表). Suppliers open it for themselves. */
export class CaiGouMingXiList extends DocumentList<PurchaseDetailRow> {
  override documentName = text('document_name');
  override documentListName = moduleName('CGMXB');
  override card = CaiGouMingXiListItem;
  override endPoint = ServerEndpoints.caiGouMingXiList;
  override summaryEndPoint = ServerEndpoints.caiGouMingXiListSummary;
  override summaryTiles = [amountTile('costSum', text('total_amount'), '')];
  override searchPlaceholder = text('search_placeholder');
  override filterForm = () => new FilterForm();
  override days = new ListDays({title: t('business:form.date')});
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(t('business:form_fields.bill_type.title'), 'billType', getBillTypes()),
  ];
}

export class CaiGouMingXiModule extends DocumentManageModule {
  override getDocumentList() {
    return new CaiGouMingXiList(this.code);
  }
}

const cardText = textsBelow('components:document_list.cai_gou_ming_xi_item');

const directions: Record<string, () => string> = {BUY: () => cardText('in'), BACK: () => cardText('out')};

const CaiGouMingXiListItem = createPlainCard<PurchaseDetailRow>((row) => ({
  billCode: row.billCode,
  title: row.provider,
  subTitle: StringUtils.amountToString(row.cost),
  infos: [
    {title: cardText('in_out'), desc: directions[row.billType ?? '']?.()},
    {title: cardText('date'), desc: row.purchaseDate},
    {title: cardText('remark'), desc: row.remark},
    {title: cardText('material_type'), desc: row.productTypeName},
    {title: cardText('product_spec'), desc: row.productName},
    {title: cardText('quantity'), desc: DocumentContentUtils.amountWithUnit(row.amount, row.unit)},
    {title: cardText('unit_price'), desc: StringUtils.amountToString(row.unitPrice)},
  ],
}));

class FilterForm extends Form {
  override getFields() {
    return [
      new FormFieldTimeIntervalLimited({title: t('business:form.date')}),
      new FormFieldFilterCustomer({title: text('supplier'), customerType: 'PROVIDER'}),
      choice(text('material_category'), 'productTypeId', new MaterialCategoryPicker()),
      status(t('business:form_fields.bill_type.title'), 'billType', getBillTypes()),
      new FormFieldTallySet(),
    ];
  }
}
