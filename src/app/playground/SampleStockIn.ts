/*
 * Describes how a stock-in is created, shown and edited. Creating and editing share `stockInForm`,
 * so both use the same endpoint, fields and conversions. A document's values go into the form as
 * they are, and a save sends them with an empty list of items. A new stock-in starts with the
 * default warehouse and today's date, and the operation for editing leads to `EditStockIn`.
 */
import {DateUtils} from '@/core/dates/DateUtils';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {CreateNumberedDocument} from '@/documents/creation/CreateNumberedDocument';
import type {DocumentForm} from '@/documents/creation/DocumentForm';
import {EditBill} from '@/documents/creation/EditBill';
import {DocumentDetail} from '@/documents/details/DocumentDetail';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {GenericDetailSection} from '@/documents/details/GenericDetail';
import {EditBillOperation} from '@/documents/operations/billOperations';
import {FormFieldDate} from '@/forms/fields/FormFieldDate';
import {FormFieldPicker} from '@/forms/fields/FormFieldPicker';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {FormFieldValue} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';

/** A stock-in without lines, to try creating and editing on. */
export type StockIn = {
  id: number;
  billCode: string;
  inDate: string;
  /**
   * Optional together with its name: the picker field names both, one for the value and one for
   * the label, and isn't marked as required.
   */
  storehouseId?: number;
  storehouseName?: string;
  remark?: string;
  examined: string;
};

class StockInForm extends Form<StockIn> {
  /**
   * The id is listed as a field too, though without a title. `toSaveBody` copies the values and
   * adds only `items`, so it doesn't supply an id itself.
   */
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
    // The keys become the titles of the rows, and the rows stand in the order written here.
    const rows = {
      Number: billCode,
      Date: inDate,
      Warehouse: storehouseName,
      Remark: remark,
      Examined: examined,
    };
    // Without `as const` the type would widen to `string` and no longer fit the sections that
    // `satisfies` checks below.
    const data = Object.entries(rows).map(([title, desc]) => ({type: 'TitleDesc' as const, title, desc}));
    return [{data}] satisfies GenericDetailSection[];
  }
}

const stockInForm: DocumentForm<StockIn, StockIn> = {
  endPoint: ServerEndpoints.saveOrUpdateRuKuDan,
  getDetail: () => new StockInDetail(),
  getForm: (values) => new StockInForm(values),
  // Documents and form values have the same type here, so nothing needs converting.
  toValues: (document) => document,
  // `items` comes after the spread, so the list is empty whatever the values hold.
  toSaveBody: (values) => ({...values, items: []}),
};

export class CreateStockIn extends CreateNumberedDocument<StockIn> {
  documentName = 'Stock-in';
  protected codeRuleKey = 'IN_BILL' as const;
  protected override examineModuleCode = 'RKGL' as const;
  protected form = stockInForm;
  /**
   * `EditStockIn` is declared further down. The inner function puts off its use until it is
   * called, when the whole module has been evaluated.
   */
  protected override operations = () => [new EditBillOperation(() => new EditStockIn())];

  protected async getDefaultValues() {
    const storehouse = await RequestParamsUtils.getDefaultScanCodeStorehouseParams();
    // The date comes after the spread, so it would win over an `inDate` among the warehouse's
    // parameters.
    return {...storehouse, inDate: DateUtils.dateToString(new Date())};
  }
}

class EditStockIn extends EditBill<StockIn, StockIn> {
  documentName = 'Stock-in';
  protected form = stockInForm;
}
