import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import {FormFieldDate} from '@/forms/fields/FormFieldDate';
import {FormFieldPicker} from '@/forms/fields/FormFieldPicker';
import {FormFieldSectionSegmentation} from '@/forms/fields/FormFieldSectionSegmentation';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {FormFieldTitleDesc} from '@/forms/fields/FormFieldTitleDesc';
import {FormFieldValue} from '@/forms/fields/FormFieldValue';
import {Form} from '@/forms/Form';
import {BillingTallySetPicker} from '@/forms/pickers/values/settingPickers';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/StorehouseAuthorizedPicker';
import {FormFieldStaffer} from '@/forms/staffers/FormFieldStaffer';
import {FormFieldProductItems} from '../lines/FormFieldProductItems';
import {FormFieldRequirer} from '../lines/FormFieldRequirer';
import {InTypePicker} from './InTypePicker';
import type {StockInFormValues} from './ruKuDanValues';

/** Creates and edits a stock-in. */
export class RuKuDanForm extends Form<StockInFormValues> {
  override getFields() {
    const {billCode} = this.initialValues;
    return [
      new FormFieldValue('id'),
      new FormFieldValue('operType'),
      ...(billCode
        ? [new FormFieldTitleDesc({fieldName: 'billCode', title: t('business:ruku_form.bill_code')})]
        : []),
      new FormFieldRequirer({
        fieldName: 'offererValue',
        title: t('business:ruku_form.supplier'),
        eventType: 'offerer',
      }),
      new FormFieldSectionSegmentation(),
      new FormFieldDate({
        fieldName: 'inDate',
        title: t('business:ruku_form.in_date'),
        required: true,
        editable: OperationService.isAdmin || !OperationService.hasOperation('NO_BILL_DATE'),
      }),
      new FormFieldPicker({
        fieldName: 'storehouse',
        title: t('business:ruku_form.warehouse'),
        picker: new StorehouseAuthorizedPicker(),
        valueFieldName: 'storehouseId',
        labelFieldName: 'storehouseName',
        required: true,
      }),
      new FormFieldPicker({
        title: t('business:ruku_form.in_type'),
        picker: new InTypePicker(),
        valueFieldName: 'inTypeId',
        labelFieldName: 'inTypeName',
      }),
      new FormFieldSectionSegmentation(),
      new FormFieldProductItems({
        fieldName: 'itemsValue',
        title: t('business:ruku_form.detail'),
        required: true,
        showUnitPrice: true,
        useHistoryUnitPrice: true,
        unitPriceFractionDigits: 4,
      }),
      new FormFieldSectionSegmentation(),
      new FormFieldStaffer({
        title: t('business:ruku_form.manager'),
        valueFieldName: 'managerId',
        labelFieldName: 'managerName',
        required: true,
      }),
      new FormFieldTextInput({
        fieldName: 'remark',
        title: t('business:ruku_form.remark'),
        maxLength: 200,
      }),
      new FormFieldSectionSegmentation(),
      new FormFieldPicker({
        title: t('business:ruku_form.tally_set'),
        picker: new BillingTallySetPicker(),
        valueFieldName: 'tallySetId',
        labelFieldName: 'tallySetName',
        required: true,
      }),
    ];
  }
}
