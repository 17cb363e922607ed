import {
  choice,
  days,
  FormFieldExamined,
  FormFieldTallySet,
  FormFieldTimeIntervalLimited,
  moneyRange,
  person,
  typed,
} from '@/forms/fields/commonFields';
import {Form} from '@/forms/Form';
import type {FormField} from '@/forms/FormField';
import {BankAccountPicker} from '@/forms/pickers/values/tallySetPickers';

type MoneyFilterTitles = {
  date: string;
  examineDate: string;
  manager: string;
  /** Left out where all documents are the user's own. */
  creator?: string;
  amount: string;
  minAmount: string;
  maxAmount: string;
  description: string;
};

/** Filters documents about money of any kind. `getOwnFields` are the kind's own rows, `getLastFields` further texts. */
export class MoneyFilterForm extends Form {
  constructor(
    private readonly titles: MoneyFilterTitles,
    private readonly getOwnFields: () => FormField[] = () => [],
    private readonly getLastFields: () => FormField[] = () => [],
  ) {
    super();
  }

  override getFields() {
    const {date, examineDate, manager, creator, amount, minAmount, maxAmount, description} = this.titles;
    return [
      new FormFieldTimeIntervalLimited({title: date}),
      days(examineDate, 'examine'),
      new FormFieldExamined(),
      ...this.getOwnFields(),
      person(manager, 'managerId'),
      ...(creator ? [person(creator, 'createrId')] : []),
      moneyRange(amount, {fromNumberPlaceholder: minAmount, toNumberPlaceholder: maxAmount}),
      typed(description, 'description'),
      ...this.getLastFields(),
      new FormFieldTallySet(),
    ];
  }
}

/** The company's account, of any tally set: a row for `getOwnFields`. */
export const accountFilter = (title: string) => choice(title, 'bankAccountId', new BankAccountPicker());
