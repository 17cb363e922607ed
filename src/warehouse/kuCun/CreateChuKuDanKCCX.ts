import {announceDocument} from '@/core/notifications/announceDocument';
import {NumberUtils} from '@/core/util/NumberUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentModule} from '@/documents/operations/examineOperations';
import type {StockOutFormValues} from '../chuKu/chuKuDanValues';
import {CreateChuKuDan} from '../chuKu/CreateChuKuDan';
import {kuCunDanModelToProductItemFormValuesModel} from '../lines/productItemConverters';
import type {StockRow} from './StockRow';

/**
 * Issues materials from a row of the stock query. Once the stock-out is examined, the row shows what is left. Where that is
 * refused, there may be less than the row says: it is asked for again, also when the user examines the stock-out later.
 */
export class CreateChuKuDanKCCX extends CreateChuKuDan {
  override documentName = t('business:stock_out.document_name');
  protected override examineName = t('business:stock_out.examine');
  override showDetailAfterCreated = false;
  private saved: StockOutFormValues = {};
  private isExamined = false;

  constructor(
    initialFormValues: Partial<StockOutFormValues>,
    private readonly row: DocumentRecord<StockRow>,
  ) {
    super(initialFormValues);
  }

  override getSaveValues(values: StockOutFormValues) {
    this.saved = values;
    return super.getSaveValues(values);
  }

  protected override async examineNewDocument(module: DocumentModule, billId: number) {
    await super.examineNewDocument(module, billId);
    this.isExamined = true;
    const row = lowerStock(this.row, this.saved);
    if (row) announceDocument('update', row);
  }

  override onEnd() {
    if (!this.isExamined) announceDocument('update', this.row, true);
  }
}

/** The row after a stock-out, reckoned here. Nothing if it shows no stock, or that of another storehouse. */
export function lowerStock<Row extends StockRow>(row: Row, stockOut: StockOutFormValues): Row | undefined {
  const {stoId, unitConv, subAmount, unitPrice, cost} = row;
  if (!row.amount || (stoId && stoId !== Number(stockOut.storehouseId))) return undefined;
  const {productId} = kuCunDanModelToProductItemFormValuesModel(row);
  const line = stockOut.itemsValue?.items.find((one) => one.productId === productId);
  const amount = row.amount - StringUtils.toFloat(line?.amount);
  return {
    ...row,
    amount,
    subAmount: subAmount && unitConv ? NumberUtils.truncateNumber(amount * unitConv) : subAmount,
    cost: unitPrice ? NumberUtils.truncateNumber(unitPrice * amount) : cost,
  };
}
