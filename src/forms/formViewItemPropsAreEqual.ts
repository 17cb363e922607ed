import type {FormViewItemProps} from './FormField';

type Shown = Pick<FormViewItemProps, 'formField' | 'value' | 'error'>;

/** Whether a row may stay as it is drawn. The callbacks don't count: they always reach the latest state. */
export function formViewItemPropsAreEqual(previous: Shown, next: Shown) {
  return (
    previous.formField === next.formField && previous.value === next.value && previous.error === next.error
  );
}
