import {
  memo,
  useCallback,
  useEffect,
  useState,
  useSyncExternalStore,
  type ComponentType,
  type ReactNode,
} from 'react';
import {Keyboard, View, type StyleProp, type ViewStyle} from 'react-native';
import {useLatest} from '@/core/util/useLatest';
import type {Form} from './Form';
import {FormArea} from './FormArea';
import type {FormContext} from './FormField';
import {FormState} from './FormState';
import {FormViewFooterDefault} from './FormViewFooterDefault';
import {FormViewItem} from './FormViewItem';
import {useFormViewSubmitButtonDefault, type FormSubmitButtonProps} from './FormViewSubmitButtonDefault';
import {TypedText} from './TypedText';
import {FormSubmitContext} from './useFormSubmit';

type FormViewProps<Submitted extends object, Values extends object> = {
  /** Another form object starts the form over. */
  form: Form<Submitted, Values>;
  /** Of the outer box; without it the box fills the space it is given. */
  style?: StyleProp<ViewStyle>;
  SubmitButton?: ComponentType<FormSubmitButtonProps>;
  onSubmitFormValues?: (values: Submitted) => void;
  /** Receives the record after each change, right or wrong. */
  onChangeFormValues?: (values: Submitted) => void;
  Header?: ComponentType<{context: FormContext<Values>}>;
  /** null leaves out the blank below the rows. */
  Footer?: ComponentType<{context: FormContext<Values>}> | null;
};

/** Shows a form, and gives its record to the screen once it is free of errors. */
export const FormView = memo(function FormView<Submitted extends object, Values extends object>({
  form,
  style = {flex: 1},
  SubmitButton,
  onSubmitFormValues,
  onChangeFormValues,
  Header,
  Footer = FormViewFooterDefault,
}: FormViewProps<Submitted, Values>) {
  const [state, setState] = useState(() => new FormState(form));
  if (state.form !== form) setState(new FormState(form));
  const {context: anyContext, fields} = useSyncExternalStore(state.subscribe, state.read);
  const context = anyContext as FormContext<Values>;

  const latestChange = useLatest(onChangeFormValues);
  useEffect(() => {
    const tell = () => latestChange.current?.(state.record as Submitted);
    state.addListener('edited', tell);
    return () => state.removeListener('edited', tell);
  }, [state, latestChange]);

  const [typedText] = useState(() => new TypedText(() => Keyboard.dismiss()));
  const [submits, setSubmits] = useState(0);
  // The same at each drawing: what has it is only drawn again when something else has changed.
  const pressSubmit = useCallback(
    () => typedText.afterHandOver(() => setSubmits((count) => count + 1)),
    [typedText],
  );
  const [refusals, setRefusals] = useState(0);
  const latestSubmit = useLatest(() => {
    const values = state.submit();
    if (values) onSubmitFormValues?.(values as Submitted);
    else setRefusals((count) => count + 1);
  });
  // Only now, for the typed text may have led the screen to another form: a whole address is taken apart.
  useEffect(() => {
    if (submits > 0) latestSubmit.current();
  }, [submits, latestSubmit]);

  const DefaultButton = useFormViewSubmitButtonDefault(form.submitButtonTitle, form.submitButtonColorScheme);
  const Button = SubmitButton ?? DefaultButton;
  const position = form.submitButtonPosition;
  const button = <Button disabled={!state.canSubmit} position={position} onPressSubmit={pressSubmit} />;
  return (
    <View style={style}>
      <FormArea refusals={refusals}>
        {Header && <Header context={context} />}
        <FormSubmitContext value={pressSubmit}>
          {fields.map((formField) => (
            <FormViewItem
              key={formField.fieldName}
              formField={formField}
              value={anyContext.formValues[formField.fieldName]}
              error={state.toldError(formField.fieldName)}
              state={state}
              typedText={typedText}
            />
          ))}
        </FormSubmitContext>
        {position === 'endOfContent' && button}
        {Footer && <Footer context={context} />}
      </FormArea>
      {position === 'endOfView' && button}
    </View>
  );
}) as <Submitted extends object, Values extends object>(props: FormViewProps<Submitted, Values>) => ReactNode;
