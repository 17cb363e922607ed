import type {AppNavigation} from '@/core/navigation/routes';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {textsBelow} from '@/i18n/textsBelow';
import {t} from '@/i18n/translate';
import {createPlainCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {amountTile, countTile} from '@/documents/display/summaryItems';
import {ListDays} from '@/documents/filters/ListDays';
import {SegmentedValuesQuickFilter} from '@/documents/filters/quickFilters';
import {DocumentList} from '@/documents/lists/DocumentList';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {choice, status} from '@/forms/fields/commonFields';
import {MaterialCategoryPicker} from '@/forms/pickers/values/warehousePickers';
import {ChuKuDetail} from '@/warehouse/chuKu/ChuKuDetail';
import {getScope, period, ReportFilterForm, toAmount} from './reportParts';

/** Materials that were bought, and those taken out of the warehouse. */

type Material = {
  productCode?: string;
  productName?: string;
  amount?: number;
  unit?: string;
  unitPrice?: number;
  cost?: number;
};

type SupplierMaterial = Material & {estId: number; provider?: string; billType?: string};

const supplierText = textsBelow('business:gong_ying_shang_cai_gou_hui_zong');
const supplierCard = textsBelow('components:gong_ying_shang_cai_gou_hui_zong_item');

const directions: Record<string, () => string> = {
  BUY: () => supplierCard('in'),
  BACK: () => supplierCard('out'),
};

const SupplierMaterialItem = createPlainCard<SupplierMaterial>((row) => ({
  title: row.provider,
  subTitle: toAmount(row.cost),
  infos: [
    {title: supplierCard('in_out'), desc: directions[row.billType ?? '']?.()},
    {title: supplierCard('material_code'), desc: row.productCode},
    {title: supplierCard('product_spec'), desc: row.productName},
    {title: supplierCard('quantity'), desc: DocumentContentUtils.amountWithUnit(row.amount, row.unit)},
    {title: supplierCard('unit_price'), desc: toAmount(row.unitPrice)},
  ],
}));

const getBillTypes = () => [
  {label: supplierText('bill_type.all')},
  {label: supplierText('bill_type.buy'), value: 'BUY'},
  {label: supplierText('bill_type.back'), value: 'BACK'},
];

/** What was bought from each supplier or went back (供应商采购汇总). */
export class GongYingShangCaiGouHuiZongList extends DocumentList<SupplierMaterial> {
  override documentName = supplierText('title');
  override card = SupplierMaterialItem;
  override endPoint = ServerEndpoints.gongYingShangCaiGouHuiZongList;
  override summaryEndPoint = ServerEndpoints.gongYingShangCaiGouHuiZongListSummary;
  override summaryTiles = [amountTile('costSum', supplierText('amount_total'), '0')];
  override days = new ListDays({title: supplierText('date')});
  override quickFilters = () => [
    new SegmentedValuesQuickFilter(supplierText('bill_type.title'), 'billType', getBillTypes()),
  ];
  override searchPlaceholder = supplierText('search_placeholder');
  override filterForm = () =>
    new ReportFilterForm(() => [
      period(supplierText('date')),
      choice(supplierText('material_category'), 'productTypeId', new MaterialCategoryPicker()),
      status(supplierText('bill_type.title'), 'billType', getBillTypes()),
    ]);

  constructor() {
    super('GYSCGHZ');
  }

  override createDocumentKey({estId, productCode, billType}: SupplierMaterial) {
    return [estId, productCode, billType, this.documentUniqueID].join('_');
  }
}

type BoughtMaterial = Material & {
  id: number;
  /** What the list had asked for: the stock-outs behind the row cover the same days and tally sets. */
  listRequestParams?: Params;
};

const materialText = textsBelow('business:document_list.cai_liao_cai_gou_hui_zong');
const materialCard = textsBelow('components:document_list.cai_liao_cai_gou_hui_zong');

const BoughtMaterialItem = createPlainCard<BoughtMaterial>((row) => ({
  title: row.productName,
  subTitle: toAmount(row.cost),
  infos: [
    {title: materialCard('material_code'), desc: row.productCode},
    {title: materialCard('quantity'), desc: DocumentContentUtils.amountWithUnit(row.amount, row.unit)},
    {title: materialCard('unit_price'), desc: toAmount(row.unitPrice)},
  ],
}));

/** What was bought of each material (材料采购汇总). */
export class CaiLiaoCaiGouHuiZongList extends DocumentList<BoughtMaterial> {
  override documentName = materialText('title');
  override card = BoughtMaterialItem;
  override endPoint = ServerEndpoints.caiLiaoCaiGouHuiZongList;
  override summaryEndPoint = ServerEndpoints.caiLiaoCaiGouHuiZongListSummary;
  override summaryTiles = [amountTile('costSum', materialText('summary.amount_total'), '0')];
  override days = new ListDays({title: materialText('date_filter')});
  override searchPlaceholder = materialText('search_placeholder');
  override filterForm = () =>
    new ReportFilterForm(() => [
      period(materialText('date_filter')),
      choice(materialText('material_category'), 'productTypeId', new MaterialCategoryPicker()),
    ]);
  override operations = () => [new CaiLiaoChuKuMingXiOperation(true)];

  constructor() {
    super('CLCGHZ');
  }

  override listDataToDocuments(rows: BoughtMaterial[], listRequestParams?: Params) {
    return super.listDataToDocuments(rows.map((row) => ({...row, listRequestParams})));
  }
}

/** Opens what was taken of the material out of the warehouse. */
class CaiLiaoChuKuMingXiOperation extends DocumentOperationRouter<BoughtMaterial> {
  override readonly name = t('business:operations.material_outbound_detail');
  override readonly type = 'none';
  override readonly colorScheme = 'gray';

  override isValid() {
    return true;
  }

  override route(navigation: AppNavigation, [material]: BoughtMaterial[]) {
    if (!material) return;
    const {id: productId, productName, listRequestParams = {}} = material;
    const documentList = new ChuKuMingXiList({...getScope(listRequestParams), productId, productName});
    navigation.push('DocumentList', {documentList});
  }
}

type StockOutLine = Material & {id: number; billCode?: string; outDate?: string; outTypeName?: string};

const lineText = textsBelow('business:chu_ku_ming_xi');
const lineCard = textsBelow('components:document_list.chuku_mingxi');

/** "3m² x 20 = ¥60", where nothing of it is missing. */
function getCalculation({amount, unit, unitPrice, cost}: StockOutLine) {
  return amount && unit && unitPrice && cost ? `${amount}${unit}x${unitPrice}=${toAmount(cost)}` : undefined;
}

const StockOutLineItem = createPlainCard<StockOutLine>((line) => ({
  billCode: line.productCode,
  title: line.productName,
  subTitle: getCalculation(line),
  infos: [
    {title: lineCard('out_date'), desc: line.outDate},
    {title: lineCard('out_type'), desc: line.outTypeName},
    {title: lineCard('bill_code'), desc: line.billCode},
  ],
}));

/** The lines of stock-outs (出库明细) with one material. A press opens the whole document. */
export class ChuKuMingXiList extends DocumentList<StockOutLine> {
  override documentName = lineText('title');
  override card = StockOutLineItem;
  override documentDetail = new ChuKuDetail();
  override endPoint = ServerEndpoints.chuKuMingXiList;
  override summaryEndPoint = ServerEndpoints.chuKuMingXiListSummary;
  override summaryTiles = [
    countTile('itemCount', lineText('summary.count'), '0'),
    amountTile('costSum', lineText('summary.amount'), '0'),
  ];
  override days = new ListDays({title: lineText('filter.date')});
  override filterForm = () => new ReportFilterForm(() => [period(lineText('filter.date'))]);

  constructor(initialParams: Params) {
    super('CKMX', initialParams);
  }

  override createDocumentKey({id, productCode}: StockOutLine) {
    return [id, productCode, this.documentUniqueID].join('_');
  }
}
