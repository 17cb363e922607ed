import {memo, useLayoutEffect, useRef, type ComponentType} from 'react';
import type {FormViewItemProps} from './FormField';
import type {FormState} from './FormState';
import type {TypedText} from './TypedText';
import {formViewItemPropsAreEqual} from './formViewItemPropsAreEqual';

type Props = Pick<FormViewItemProps, 'formField' | 'value' | 'error'> & {
  state: FormState;
  typedText: TypedText;
};

/** One row, drawn by its field's component, and only when its field, value or error has changed. */
export const FormViewItem = memo(
  function FormViewItem({state, typedText, ...shown}: Props) {
    const {fieldName} = shown.formField;
    const Item = shown.formField.getFormViewItem() as ComponentType<FormViewItemProps>;
    const hasGone = useRef(false);
    useLayoutEffect(() => {
      hasGone.current = false;
      return () => {
        hasGone.current = true;
      };
    }, []);
    return (
      <Item
        {...shown}
        takeFormValues={() => {
          typedText.takeOver();
          return state.read().context.formValues;
        }}
        onChangeValue={(value) => {
          // A row that goes while one types in it hands its text over, but not over what a rule has just set.
          const isOutdated = hasGone.current && state.read().context.formValues[fieldName] !== shown.value;
          if (!isOutdated) state.change(fieldName, value);
          typedText.handedOver();
        }}
        onTouched={() => state.touch(fieldName)}
        onLazyTextInputFocus={(handOver) => typedText.focus(fieldName, handOver)}
        onLazyTextInputChange={() => state.type(fieldName)}
        onLazyTextInputBlur={() => typedText.blur(fieldName)}
      />
    );
  },
  (previous, next) => previous.state === next.state && formViewItemPropsAreEqual(previous, next),
);
