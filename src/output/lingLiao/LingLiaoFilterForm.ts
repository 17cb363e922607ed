import {textsBelow} from '@/i18n/textsBelow';
import {DEFAULT_OUTED_VALUES} from '@/documents/display/segmentedValueLists';
import {
  choice,
  days,
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  person,
  status,
  typed,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import {StorehouseAuthorizedPicker} from '@/forms/pickers/values/warehousePickers';

const text = textsBelow('business:document_list.ling_liao.filter');

export class LingLiaoFilterForm extends Form {
  constructor(private readonly has: {status?: boolean; creator?: boolean} = {status: true, creator: true}) {
    super();
  }

  override getFields() {
    const examinedAndIssued = [
      days(text('audit_date'), 'examine'),
      new FormFieldExamined(),
      status(text('out_status'), 'outed', DEFAULT_OUTED_VALUES()),
    ];
    // The names of chosen people go by keys that the server doesn't know: it filters by their ids alone.
    const creator = person(text('creator'), 'createrId', {labelFieldName: 'createrLabelFieldName'});
    return [
      new FormFieldTimeIntervalLimited({title: text('date')}),
      ...(this.has.status ? examinedAndIssued : []),
      choice(text('warehouse'), 'storehouseId', new StorehouseAuthorizedPicker()),
      ...(this.has.creator ? [creator] : []),
      person(text('manager'), 'managerId', {labelFieldName: 'managerLabelFieldName'}),
      typed(text('remark'), 'remark'),
      typed(text('bill_code'), 'billCode'),
      new FormFieldTallySet(),
    ];
  }
}
