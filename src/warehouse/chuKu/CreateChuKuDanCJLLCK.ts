import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {remaining} from '@/core/util/recordValues';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {getBusinessBillWithYeWuListWorkCenter} from '@/orders/select/YeWuListWorkCenter';
import type {LingLiaoDanItemModel, LingLiaoDanModel} from '@/output/lingLiao/LingLiaoDanModel';
import {LingLiaoDetail} from '@/output/lingLiao/LingLiaoDetail';
import {lingLiaoDanItemModelToProductItemFormValuesModel} from '../lines/productItemConverters';
import {ChuKuFormCJLLCK} from './ChuKuDanForm';
import type {StockOutFormValues} from './chuKuDanValues';
import {CreateChuKuDan} from './CreateChuKuDan';

/** Issues what a requisition still asks for. */
export class CreateChuKuDanCJLLCK extends CreateChuKuDan {
  override documentName = t('business:documents.chuku_dan.title');
  override title = t('business:documents.chuku_dan.operation_title');
  override showDetailAfterCreated = false;
  override source: {document: DocumentRecord<LingLiaoDanModel>; detail: LingLiaoDetail};

  constructor(requisition: DocumentRecord<LingLiaoDanModel>) {
    super();
    this.source = {document: requisition, detail: new LingLiaoDetail()};
  }

  /** The requisition tells more than the user's settings: they are asked only where it names no storehouse. */
  protected override async getOrigin(): Promise<StockOutFormValues> {
    const {document, detail} = this.source;
    const requisition = await detail.getDocumentDetail(document);
    const {storehouseId, storehouseName, tallySetId, tallySetName} = requisition;
    const items = (requisition.items ?? []).flatMap(toLineToIssue);
    if (!items.length) throw new Error(t('business:documents.chuku_dan.errors.already_completed'));
    return {
      ...(storehouseId && storehouseName
        ? {storehouseId, storehouseName}
        : await RequestParamsUtils.getDefaultScanCodeStorehouseParams()),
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
