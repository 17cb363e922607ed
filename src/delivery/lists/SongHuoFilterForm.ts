import {textsBelow} from '@/i18n/textsBelow';
import {
  DEFAULT_DELIVER_TIME_FILTER_VALUES,
  DEFAULT_DELIVERED_VALUES2,
  DEFAULT_PICK_VALUES,
  DEFAULT_SIGNED_VALUES,
} from '@/documents/display/segmentedValueLists';
import {
  choice,
  FormFieldExamined,
  FormFieldTallySet,
  person,
  status,
  typed,
} from '@/forms/fields/commonFields';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import type {FormField} from '@/forms/FormField';
import {AreaPicker} from '@/forms/pickers/values/customerPickers';
import {DeliverAreaPicker, LadiTypePicker} from '@/forms/pickers/values/orderPickers';

const text = textsBelow('business:delivery.form');

/** What lists of deliveries can be filtered by, besides their days. */
const filters = {
  created: () =>
    new FormFieldTimeInterval({
      title: text('create_date'),
      startDateFieldName: 'createStartDate',
      endDateFieldName: 'createEndDate',
    }),
  examined: () => new FormFieldExamined(),
  picked: () => status(text('pick_status'), 'pick', DEFAULT_PICK_VALUES()),
  signed: () => status(text('sign_status'), 'signed', DEFAULT_SIGNED_VALUES()),
  inTime: () => status(text('delivery_status'), 'delivered', DEFAULT_DELIVERED_VALUES2()),
  ladiType: () => choice(text('pickup_method'), 'ladiType', new LadiTypePicker()),
  timeOfDay: () => status(text('delivery_time'), 'deliverDateExt', DEFAULT_DELIVER_TIME_FILTER_VALUES()),
  deliverArea: () => choice(text('delivery_area'), 'deliverAreaId', new DeliverAreaPicker()),
  address: () => typed(text('delivery_address'), 'address'),
  area: () => choice(text('area'), 'areaId', new AreaPicker()),
  order: () => typed(text('business_code'), 'businessBillCode'),
  manager: () => person(text('business_staff'), 'managerId'),
  sender: () => person(text('delivery_staff'), 'sendId'),
  creater: () => person(text('creator'), 'createrId'),
  logisticsCompany: () => typed(text('logistics_company'), 'deliComp'),
  logisticsCode: () => typed(text('logistics_code'), 'deliCode'),
  tallySet: () => new FormFieldTallySet(),
} satisfies Record<string, () => FormField>;

/** The filters of a list of deliveries: its days first, then all but those that make no sense in it. */
export class SongHuoFilterForm extends Form {
  constructor(
    private readonly getDays: () => FormField,
    private readonly without: readonly (keyof typeof filters)[],
  ) {
    super();
  }

  override getFields() {
    const names = Object.keys(filters) as (keyof typeof filters)[];
    return [
      this.getDays(),
      ...names.filter((name) => !this.without.includes(name)).map((name) => filters[name]()),
    ];
  }
}
