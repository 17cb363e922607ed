import {DEFAULT_MARGIN} from '@/core/util/layout';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemRow} from '../rows/TLFormItemRow';
import {TLFormItemSegments, useSegmentsFitBesideTitle} from '../rows/TLFormItemSegments';
import type {FormFieldSegmentedValues, SegmentedOption} from './FormFieldSegmentedValues';

export function FormViewItemSegmentedValues({
  formField,
  value: chosen,
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldSegmentedValues>) {
  const {title, required, values, editable} = formField.props;
  const labels = values.map(({label}) => label);
  const isBesideTitle = useSegmentsFitBesideTitle(labels) && Boolean(title);

  const indexOf = (wanted: SegmentedOption['value']) => values.findIndex(({value}) => value === wanted);
  const chosenIndex = indexOf(chosen?.value);
  return (
    <TLFormItemRow title={title} required={required} error={error} titleOnTop={!isBesideTitle}>
      <TLFormItemSegments
        labels={labels}
        selectedIndex={chosenIndex < 0 ? indexOf(undefined) : chosenIndex}
        specialLabel={formField.specialValue}
        editable={editable}
        marginRight={isBesideTitle ? DEFAULT_MARGIN : 0}
        onPress={(label) => {
          onTouched();
          onChangeValue(values.find((value) => value.label === label));
        }}
      />
    </TLFormItemRow>
  );
}
