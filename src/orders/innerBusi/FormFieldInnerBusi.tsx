import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {OperationService} from '@/core/state/OperationService';
import {toText} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {FormField, type FormViewItemProps} from '@/forms/FormField';
import {TLFormItemValueRow} from '@/forms/rows/TLFormItemValueRow';
import {useChosenValue} from '@/forms/rows/useChosenValue';
import {InnerBusiForm} from './InnerBusiForm';
import type {InnerBusinessValue} from './InnerBusinessValue';

/** Who makes an item within the company, edited in a form of its own. The item's form has its amount as `cost`. */
export class FormFieldInnerBusi extends FormField<InnerBusinessValue> {
  constructor(readonly props: {fieldName: string; title?: string}) {
    super(props.fieldName);
  }

  override getFormViewItem() {
    return FormViewItemInnerBusi;
  }
}

function FormViewItemInnerBusi({
  formField,
  value = {},
  error,
  ...row
}: FormViewItemProps<FormFieldInnerBusi>) {
  const {fieldName, title = ''} = formField.props;
  const {t} = useTranslation('components');
  const open = useOpenScreen();
  const queryKey = ['FormViewItemInnerBusi', 'Edit', fieldName];
  const choose = useChosenValue<InnerBusinessValue>(queryKey, row);

  const none = t('form_view.inner_busi.none');
  const {innerBusi, tallySetId, innerTsId, innerTsName, innerCost, innerRate} = value;
  const text = OperationService.hasOperation('BUSI_INNE_COST')
    ? `${innerTsName || none},${innerCost || 0},${innerRate || 0}%`
    : innerTsName || none;
  return (
    <TLFormItemValueRow
      title={title}
      error={error}
      text={innerTsId ? text : undefined}
      placeholder={none}
      onPress={() => {
        // What the user was typing may just have changed both.
        const values = row.takeFormValues();
        const current = values[fieldName] as InnerBusinessValue | undefined;
        const cost = StringUtils.toFloat(toText(values.cost));
        open('Form', {title, form: new InnerBusiForm(current ?? {}, cost), queryKey});
      }}
      onClear={() => choose({innerBusi, tallySetId})}
    />
  );
}
