import type {StafferRecord} from '@/core/state/referenceLists';
import {t} from '@/i18n/translate';
import {FormFieldNumber} from '../fields/FormFieldNumber';
import {Form} from '../Form';

/** The shares by their field names. */
type Ratios = Record<string, string | undefined>;

export const ratioFieldName = (stafferId: number) => `staffer${stafferId}`;

/** The share of each staff member in some work. */
export class EditOutputValueForm extends Form<Ratios> {
  override submitButtonPosition = 'endOfContent' as const;

  constructor(
    private readonly staffers: StafferRecord[],
    private readonly ratios: ReadonlyMap<number, string>,
  ) {
    super(Object.fromEntries(staffers.map(({id}) => [ratioFieldName(id), ratios.get(id)])));
  }

  override getFields() {
    const firstWithout = this.staffers.find(({id}) => !this.ratios.get(id));
    return this.staffers.map(
      (staffer) =>
        new FormFieldNumber({
          title: staffer.stafferName,
          fieldName: ratioFieldName(staffer.id),
          required: true,
          placeholder: t('screens:staffer_ratio_picker.form.ratio_placeholder'),
          minNumber: 0,
          maxNumber: 1,
          fractionDigits: 3,
          autoFocus: staffer === firstWithout,
        }),
    );
  }
}
