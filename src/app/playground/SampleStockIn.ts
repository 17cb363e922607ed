import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import {EditDocument} from '@/documents/creation/EditDocument';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {GenericDetailSection} from '@/documents/details/GenericDetail';
import {DocumentOperationEditDocument} from '@/documents/operations/DocumentOperationEditDocument';
import {FormFieldDate} from '@/forms/fields/FormFieldDate';
import {FormFieldPicker} from '@/forms/fields/FormFieldPicker';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {FormFieldValue} from '@/forms/fields/FormFieldValue';
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/StorehouseAuthorizedPicker';

/** A stock-in without lines, to try creating and editing on. */
export type StockIn = {
  id: number;
  billCode: string;
  inDate: string;
  storehouseId?: number;
  storehouseName?: string;
  remark?: string;
  examined: string;
};

class StockInForm extends Form<StockIn> {
  getFields() {
    return [
      new FormFieldValue('id'),
      new FormFieldDate({fieldName: 'inDate', title: 'Date', required: true}),
      new FormFieldPicker({
        title: 'Warehouse',
        picker: new StorehouseAuthorizedPicker(),
        valueFieldName: 'storehouseId',
        labelFieldName: 'storehouseName',
      }),
      new FormFieldTextInput({fieldName: 'remark', title: 'Remark'}),
    ];
  }
}

class StockInDetail extends DocumentDetail<StockIn> {
  protected override readonly endPoint = ServerEndpoints.RuKuDanDetail;

  protected override getSections({
    billCode,
    inDate,
    storehouseName,
    remark,
    examined,
  }: DocumentRecord<StockIn>) {
    const rows = {
      Number: billCode,
      Date: inDate,
      Warehouse: storehouseName,
      Remark: remark,
      Examined: examined,
    };
    const data = Object.entries(rows).map(([title, desc]) => ({type: 'TitleDesc' as const, title, desc}));
    return [{data}] satisfies GenericDetailSection[];
  }
}

export class CreateStockIn extends CreateNumberedDocument<StockIn> {
  documentName = 'Stock-in';
  protected codeRuleKey = 'IN_BILL' as const;
  protected endPoint = ServerEndpoints.saveOrUpdateRuKuDan;
  protected override examineModuleCode = 'RKGL' as const;

  protected async getDefaultValues() {
    const storehouse = await RequestParamsUtils.getDefaultScanCodeStorehouseParams();
    return {...storehouse, inDate: DateUtils.dateToString(new Date())};
  }
  getDocumentForm(values: Partial<StockIn>) {
    return new StockInForm(values);
  }
  getSaveValues(values: StockIn) {
    return {...values, items: []};
  }
  override getDocumentDetail() {
    return new StockInDetail();
  }
  override getDocumentOperations() {
    return [new EditStockInOperation()];
  }
}

class EditStockIn extends EditDocument<StockIn, StockIn> {
  documentName = 'Stock-in';
  getDocumentDetail() {
    return new StockInDetail();
  }
  getForm(values?: Partial<StockIn>) {
    return new StockInForm(values);
  }
  getSaveDocumentRequestParams() {
    return {endPoint: ServerEndpoints.saveOrUpdateRuKuDan};
  }
}

class EditStockInOperation extends DocumentOperationEditDocument<StockIn> {
  override name = 'Edit';
  override isValid({examined}: StockIn) {
    return examined === 'N';
  }
  getEditor() {
    return new EditStockIn();
  }
}
