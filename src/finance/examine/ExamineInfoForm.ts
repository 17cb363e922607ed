import type {TLImageData} from '@/core/files/TLImageData';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import {choice} from '@/forms/fields/commonFields';
import {fact} from '@/forms/fields/layoutFields';
import {Form} from '@/forms/Form';
import type {FormRecord} from '@/forms/FormField';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {BankAccountPicker} from '@/forms/pickers/values/tallySetPickers';

/** What payments and expenses have in common: money that has left an account of the company. */
export type Spending = {accountId?: number; bankName?: string; accountName?: string; cost?: number};

export type ExamineInfo = {accountId: number; accountName?: string; accessories?: TLImageData[]};

export type ExamineInfoTitles = {
  /** By field of the document: what the user checks before they examine it. */
  facts: Record<string, string>;
  account: string;
  voucher: string;
};

/** From which account the money went, and photos that prove it. Those that the document has already stay out of it. */
export class ExamineInfoForm extends Form<ExamineInfo> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(
    {accountId, bankName, accountName, cost = 0, ...document}: Spending & FormRecord,
    private readonly titles: ExamineInfoTitles,
  ) {
    const name = accountId ? DocumentContentUtils.bankNameWithAccountName(bankName, accountName) : undefined;
    // An account that can't be named has to be chosen: the examiner answers for it.
    const account = name ? {accountId, accountName: name} : undefined;
    super({...document, ...account, cost, accessories: undefined} as Partial<ExamineInfo>);
  }

  override getFields() {
    const {facts, account, voucher} = this.titles;
    return [
      ...Object.entries(facts).map(([fieldName, title]) => fact(title, fieldName)),
      // Any account may have paid, also one of another tally set.
      choice(account, 'accountId', new BankAccountPicker(), {required: true}),
      new FormFieldImagePicker({title: voucher, fieldName: 'accessories'}),
    ];
  }
}
