import type {QueryKey} from '@tanstack/react-query';
import {View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import type {ColorScheme} from '@/ui/theme/themeColors';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {Form} from './Form';
import {FormView} from './FormView';
import {useFormViewSubmitButtonDefault} from './FormViewSubmitButtonDefault';
import type {FormRoutes} from './routes';

export type FormScreenParams = {
  form: Form<object, object>;
  /** Where the opener waits for the submitted record. */
  queryKey: QueryKey;
  title: string;
  submitButtonTitle?: string;
  submitButtonColorScheme?: ColorScheme;
};

/** Any form on a screen of its own: the lines of documents, contacts, a value typed by hand. */
export function FormScreen({route}: ScreenProps<FormRoutes, 'Form'>) {
  const {form, queryKey, title, submitButtonTitle, submitButtonColorScheme} = route.params;
  const {colors} = useAppTheme();
  const handBack = useScreenResult<object>(queryKey);
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLNavigationBar title={title} />
      <FormView
        form={form}
        SubmitButton={useFormViewSubmitButtonDefault(submitButtonTitle, submitButtonColorScheme)}
        onSubmitFormValues={handBack}
      />
    </View>
  );
}
