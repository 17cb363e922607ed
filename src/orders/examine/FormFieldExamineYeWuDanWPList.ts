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

  override getFormViewItem() {
    return FormViewItemExamineYeWuDanWPList;
  }
}
