import {t} from '@/i18n/translate';
import {getSetupPersons, getSetupPersonParams, type SetupPerson} from './peopleWithShares';
import {FormField, type FormRecord} from '../FormField';
import {FormViewItemStafferAndRatio} from './FormViewItemStafferAndRatio';

export type FormFieldStafferAndRatioProps = {
  fieldName?: string;
  /** The record's keys for the two texts that hold the people. */
  idFieldName: string;
  nameFieldName: string;
  title?: string;
  required?: boolean;
  allowMultiSelect?: boolean;
};

/** Staff members who share some work, each with a part of it: installers, designers, followers. */
export class FormFieldStafferAndRatio extends FormField<SetupPerson[]> {
  private received?: {people: SetupPerson[]; texts: FormRecord};

  constructor(readonly props: FormFieldStafferAndRatioProps) {
    super(props.fieldName);
  }

  override validate(people: SetupPerson[] | undefined) {
    const {required, title = ''} = this.props;
    if (!required || people?.length) return undefined;
    return t('business:form_validation.field_required', {field: title});
  }

  override transformSubmitValueToFormValue(record: FormRecord | undefined) {
    const {idFieldName, nameFieldName} = this.props;
    const idText = record?.[idFieldName];
    const nameText = record?.[nameFieldName];
    if (typeof idText !== 'string' && typeof nameText !== 'string') return undefined;
    const people = getSetupPersons(idText, nameText);
    this.received = {people, texts: {[idFieldName]: idText, [nameFieldName]: nameText}};
    return {[this.fieldName]: people};
  }

  /** What the user left alone goes back as it came: not all texts can be read, and theirs must not be lost. */
  override transformFormValueToSubmitValue(values: FormRecord): FormRecord {
    const people = values[this.fieldName] as SetupPerson[] | undefined;
    if (this.received && people === this.received.people) return this.received.texts;
    const {setupIdStr, setupNameStr} = getSetupPersonParams(people);
    return {[this.props.idFieldName]: setupIdStr, [this.props.nameFieldName]: setupNameStr};
  }

  override getFormViewItem() {
    return FormViewItemStafferAndRatio;
  }
}
