import {t} from '@/i18n/translate';
import {isUnclear} from '@/forms/fields/readNumber';
import {FormField} from '@/forms/FormField';
import type {WorkProcessEntry} from './ExamineOrderData';
import {FormViewItemExamineYeWuDanWPList} from './FormViewItemExamineYeWuDanWPList';

type Props = {fieldName: string; title?: string; canEditPlannedCompDate: boolean};

/** The processes at a work centre: which of them run, how many times they count, and until when. */
export class FormFieldExamineYeWuDanWPList extends FormField<WorkProcessEntry<string>[]> {
  readonly title?: string;
  readonly canEditPlannedCompDate: boolean;

  constructor({fieldName, title, canEditPlannedCompDate}: Props) {
    super(fieldName);
    this.title = title;
    this.canEditPlannedCompDate = canEditPlannedCompDate;
  }

  /** What nobody can read for certain must not become another number: workers are paid by it. */
  override validate(entries: WorkProcessEntry<string>[] | undefined) {
    return entries?.some(({enabled, times}) => enabled === 'Y' && isUnclear(times))
      ? t('business:form_fields.number.validation.number_required')
      : undefined;
  }

  override getFormViewItem() {
    return FormViewItemExamineYeWuDanWPList;
  }
}
