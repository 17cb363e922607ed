import type {TallySet} from '@/core/state/LoginData';
import {FormFieldFilterCustomer} from '@/customers/select/FormFieldCustomer';
import {
  DEFAULT_ADJUSTED_VALUES,
  DEFAULT_BILLTYPE_VALUES,
  DEFAULT_CLOSED_VALUES,
  DEFAULT_COLLECTED_VALUES,
  DEFAULT_COMPLETED_VALUES,
  DEFAULT_CONTRACTED_VALUES,
  DEFAULT_DELIVERED_VALUES,
  DEFAULT_FAVED_VALUES,
  DEFAULT_INVOED_VALUES,
  DEFAULT_SETUPED_VALUES,
} from '@/documents/display/segmentedValueLists';
import {
  choice,
  days,
  FormFieldAllTallySet,
  FormFieldTallySet,
  person,
  status,
  typed,
} from '@/forms/fields/commonFields';
import type {FormField} from '@/forms/FormField';
import {AreaPicker} from '@/forms/pickers/values/customerPickers';
import {DepartmentPicker} from '@/forms/pickers/values/departmentPickers';
import {DeliverAreaPicker, LadiTypePicker, PayModePicker} from '@/forms/pickers/values/orderPickers';

/** What lists of sales orders can be filtered by: `orderFilters.designer(text('designer'))`. */
export const orderFilters = {
  deliverDate: (title) => days(title, 'deliver'),
  completeDate: (title) => days(title, 'complete'),
  examineDate: (title) => days(title, 'examine'),
  customer: (title) => new FormFieldFilterCustomer({title, customerType: 'CLIENT'}),
  department: (title) => choice(title, 'departmentId', new DepartmentPicker()),
  completed: (title) => status(title, 'completed', DEFAULT_COMPLETED_VALUES()),
  delivered: (title) => status(title, 'delivered', DEFAULT_DELIVERED_VALUES()),
  setuped: (title) => status(title, 'setuped', DEFAULT_SETUPED_VALUES()),
  collected: (title) => status(title, 'collected', DEFAULT_COLLECTED_VALUES()),
  invoed: (title) => status(title, 'invoed', DEFAULT_INVOED_VALUES()),
  adjusted: (title) => status(title, 'adjusted', DEFAULT_ADJUSTED_VALUES()),
  closed: (title) => status(title, 'closed', DEFAULT_CLOSED_VALUES()),
  faved: (title) => status(title, 'faved', DEFAULT_FAVED_VALUES()),
  contractCode: (title) => typed(title, 'contractCode'),
  contracted: (title) => status(title, 'contracted', DEFAULT_CONTRACTED_VALUES()),
  billType: (title) => status(title, 'billType', DEFAULT_BILLTYPE_VALUES()),
  payMode: (title) => choice(title, 'payModeId', new PayModePicker()),
  manager: (title) => person(title, 'managerId'),
  designer: (title) => person(title, 'designerId'),
  follower: (title) => person(title, 'followerId'),
  introducer: (title) => person(title, 'introducerId'),
  creater: (title) => person(title, 'createrId', {labelFieldName: 'creater'}),
  description: (title) => typed(title, 'description'),
  ladiType: (title) => choice(title, 'ladiType', new LadiTypePicker()),
  deliverArea: (title) => choice(title, 'deliverAreaId', new DeliverAreaPicker()),
  address: (title) => typed(title, 'address'),
  area: (title) => choice(title, 'areaId', new AreaPicker()),
} satisfies Record<string, (title: string) => FormField>;

/** In some companies documents may refer to orders of all tally sets, not only of the user's own. */
export const tallySetFilter = (allTallySets?: TallySet[]) =>
  allTallySets?.length ? new FormFieldAllTallySet(allTallySets) : new FormFieldTallySet();
