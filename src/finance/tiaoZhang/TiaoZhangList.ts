import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {textsBelow} from '@/i18n/textsBelow';
import {amountTile, debtTile} from '@/documents/display/summaryItems';
import {DropDownMenuConfig, DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';
import {ListDays} from '@/documents/filters/ListDays';
import {QuickSortConfig} from '@/documents/filters/QuickSortConfig';
import {DocumentList} from '@/documents/lists/DocumentList';
import {choice} from '@/forms/fields/commonFields';
import {MoneyFilterForm} from '../money/MoneyFilterForm';
import type {AdjustmentBill} from './AdjustmentBill';
import {AdjustTypePicker, getDdjustTypeValues} from './adjustTypePickers';
import {TiaoZhangDetail} from './TiaoZhangDetail';
import {TiaoZhangListItem} from './TiaoZhangListItem';
import {tiaoZhangOperations} from './tiaoZhangOperations';

const text = textsBelow('business:tiao_zhang_list');

/** Adjustments (调账单). */
export class TiaoZhangList extends DocumentList<AdjustmentBill> {
  override documentName = text('document_name');
  override card = TiaoZhangListItem;
  override documentDetail = new TiaoZhangDetail();
  override endPoint = ServerEndpoints.TiaoZhangDanList;
  override summaryEndPoint = ServerEndpoints.queryTiaoZhangDanListSummary;
  override summaryTiles = [
    amountTile('colAddCostSum', text('receivable_increase')),
    debtTile('colAbateCostSum', text('receivable_decrease')),
    amountTile('payAddCostSum', text('purchase_increase')),
    debtTile('payAbateCostSum', text('purchase_decrease')),
    amountTile('purBackAddCostSum', text('purchase_return_increase')),
    debtTile('purBackAbateCostSum', text('purchase_return_decrease')),
  ];
  override searchPlaceholder = text('search_placeholder');
  override operations = tiaoZhangOperations;
  override createModuleCode = 'XZTZD';
  override days = new ListDays({title: text('date')});
  override quickFilters = () => [
    new AdjustTypeDropDownMenuConfig(),
    QuickSortConfig.of(text('sort_default'), {
      BILL_CODE: text('sort_bill_code'),
      EST_NAME: text('sort_est_name'),
      ADJUST_DATE: text('sort_adjust_date'),
      COST: text('sort_amount'),
    }),
  ];
  override filterForm = () =>
    new MoneyFilterForm(
      {
        date: text('date'),
        examineDate: text('examine_date'),
        manager: text('manager'),
        creator: text('creator'),
        amount: text('amount'),
        minAmount: text('min_amount'),
        maxAmount: text('max_amount'),
        description: text('summary'),
      },
      () => [choice(text('adjust_type'), 'adjustType', new AdjustTypePicker())],
    );

  /** There are six sums, most of them 0: those are left out. */
  override listSummaryDataToSummaryItems(summary: object) {
    const sums = Object.entries(summary).filter(([, sum]) => sum !== 0);
    return super.listSummaryDataToSummaryItems(Object.fromEntries(sums));
  }
}

/** With the name, so that the filter form shows what has been chosen here. */
class AdjustTypeDropDownMenuConfig extends DropDownMenuConfig {
  constructor() {
    super(text('adjust_type'), [
      new DropDownMenuItem(text('unlimited'), {adjustType: undefined, adjustTypeName: undefined}, true),
      ...getDdjustTypeValues().map(
        ({label, value}) => new DropDownMenuItem(label, {adjustType: value, adjustTypeName: label}),
      ),
    ]);
  }
}
