import type {StafferRecord} from '@/core/state/referenceLists';
import type {PickerValue} from '@/core/util/PickerValue';
import {textsBelow} from '@/i18n/textsBelow';
import {DEFAULT_DELIVER_TIME_VALUES} from '@/documents/display/segmentedValueLists';
import {billNumber, billTallySet} from '@/forms/fields/billFields';
import {choice, date, person, status, typed} from '@/forms/fields/commonFields';
import {FormFieldAddress} from '@/forms/fields/FormFieldAddress';
import {fact, hidden, sections} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {AreaPicker} from '@/forms/pickers/values/customerPickers';
import {DeliverAreaPicker, type DeliverAreaRow} from '@/forms/pickers/values/orderPickers';
import {FormFieldSongHuoItems} from './FormFieldSongHuoItems';
import type {SongHuoDanFormValuesModel} from './songHuoDanValues';

const text = textsBelow('business:delivery_form');

/** What the rows hold that a delivery area fills in. */
type FilledByArea = {
  deliverArea?: PickerValue<DeliverAreaRow>[];
  sender?: Partial<StafferRecord>;
  deliComp?: string;
};

/** Creates and edits a delivery. */
export class SongHuoDanForm extends Form<SongHuoDanFormValuesModel, FilledByArea> {
  constructor(
    values?: Partial<SongHuoDanFormValuesModel>,
    private readonly canInputBillCode = false,
  ) {
    super(values);
  }

  override getFields() {
    return sections(
      [
        ...hidden('id', 'operType', 'businessBillId', 'customerId'),
        ...billNumber(text('bill_code'), this.initialValues.billCode, this.canInputBillCode),
        date(text('deliver_date'), 'deliverDate', {required: true}),
        fact(text('customer_name'), 'customerName'),
        typed(text('linkman'), 'linkman'),
        typed(text('phone'), 'phone', {keyboardType: 'numeric'}),
        new FormFieldAddress({title: text('address'), fieldName: 'addressValue'}),
        fact(text('business_bill_code'), 'businessBillCode'),
      ],
      [
        choice(text('deliver_area'), 'deliverAreaId', new DeliverAreaPicker(), {fieldName: 'deliverArea'}),
        status(text('deliver_time'), 'deliverDateExt', DEFAULT_DELIVER_TIME_VALUES(), {
          specialValue: text('undecided'),
        }),
        person(text('sender'), 'sendId', {fieldName: 'sender'}),
      ],
      [new FormFieldSongHuoItems({title: text('items'), fieldName: 'items', required: true})],
      [
        choice(text('area'), 'areaId', new AreaPicker()),
        typed(text('deli_comp'), 'deliComp'),
        typed(text('deli_code'), 'deliCode', {scanner: true, scannerTitle: text('deli_code')}),
        typed(text('remark'), 'remark'),
        typed(text('description'), 'description'),
      ],
      [new FormFieldImagePicker({title: text('accessories'), fieldName: 'accessories'})],
      [billTallySet(text('tally_set'), {editable: false})],
    );
  }

  /** Each delivery area has its driver, or a logistics company of the same name. */
  override updateOtherFieldValue(values: FilledByArea, fieldName: string) {
    const area = fieldName === 'deliverArea' ? values.deliverArea?.[0]?.extra : undefined;
    if (!area) return values;
    const {sendId, sendName, deliType, areaName} = area;
    return {
      ...values,
      ...(sendId && sendName ? {sender: {id: sendId, stafferName: sendName}} : {}),
      ...(deliType === 'LOGI' ? {deliComp: areaName} : {}),
    };
  }
}
