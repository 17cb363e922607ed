import {remaining} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {getBusinessBillWithYeWuListWorkCenter} from '@/orders/select/YeWuListWorkCenter';
import type {LingLiaoDanItemModel, LingLiaoDanModel} from '@/output/lingLiao/LingLiaoDanModel';
import {LingLiaoDetail} from '@/output/lingLiao/LingLiaoDetail';
import {lingLiaoDanItemModelToProductItemFormValuesModel} from '../lines/productItemConverters';
import {ChuKuFormCJLLCK} from './ChuKuDanForm';
import type {StockOutFormValues} from './chuKuDanValues';
import {CreateChuKuDanFromRow} from './CreateChuKuDan';

/** Issues what a requisition still asks for. */
export class CreateChuKuDanCJLLCK extends CreateChuKuDanFromRow {
  override documentName = t('business:documents.chuku_dan.title');
  override title = t('business:documents.chuku_dan.operation_title');
  override source: {document: DocumentRecord<LingLiaoDanModel>; detail: LingLiaoDetail};

  constructor(requisition: DocumentRecord<LingLiaoDanModel>) {
    super();
    this.source = {document: requisition, detail: new LingLiaoDetail()};
  }

  protected override async getDefaultValues(): Promise<StockOutFormValues> {
    const {document, detail} = this.source;
    const [defaults, requisition] = await Promise.all([
      super.getDefaultValues(),
      detail.getDocumentDetail(document),
    ]);
    const {storehouseId, storehouseName, tallySetId, tallySetName} = requisition;
    const items = (requisition.items ?? []).flatMap(toLineToIssue);
    if (!items.length) throw new Error(t('business:documents.chuku_dan.errors.already_completed'));
    return {
      ...defaults,
      ...(storehouseId && storehouseName ? {storehouseId, storehouseName} : undefined),
      itemsValue: {initialStorehouseId: storehouseId, items},
      businessBill: getBusinessBillWithYeWuListWorkCenter(
        requisition.businessBillId,
        requisition.businessBillCode,
      ),
      tallySetId,
      tallySetName,
      gsId: requisition.id,
      gsCode: requisition.billCode,
    };
  }

  override getDocumentForm(values: Partial<StockOutFormValues>) {
    return new ChuKuFormCJLLCK(values, this.allTallySets);
  }
}

/** A material can stand in several lines: each is fulfilled by itself. */
function toLineToIssue(line: LingLiaoDanItemModel) {
  const amount = remaining(line.amount, line.amountOut);
  return amount
    ? [{...lingLiaoDanItemModelToProductItemFormValuesModel({...line, amount}), extId: line.id}]
    : [];
}
