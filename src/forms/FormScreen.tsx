import type {QueryKey} from '@tanstack/react-query';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import type {ColorScheme} from '@/ui/theme/themeColors';
import {TLScreen} from '@/ui/TLScreen';
import type {Form} from './Form';
import {FormView} from './FormView';
import {useFormViewSubmitButtonDefault} from './FormViewSubmitButtonDefault';
import {useUploadFormImages} from './images/useUploadFormImages';
import type {FormRoutes} from './routes';

export type FormScreenParams = {
  form: Form<object, object>;
  /** Where the opener waits for the submitted record. */
  queryKey: QueryKey;
  title: string;
  submitButtonTitle?: string;
  submitButtonColorScheme?: ColorScheme;
  /** The opener receives pictures that are on the server already. */
  uploadImages?: boolean;
};

/** Any form on a screen of its own: the lines of documents, contacts, a value typed by hand. */
export function FormScreen({route}: ScreenProps<FormRoutes, 'Form'>) {
  const {form, queryKey, title, submitButtonTitle, submitButtonColorScheme, uploadImages} = route.params;
  const overlay = useLoadingModal();
  const upload = useUploadFormImages(overlay);
  const handBack = useScreenResult<object>(queryKey);
  return (
    <TLScreen title={title} overlay={overlay}>
      <FormView
        form={form}
        SubmitButton={useFormViewSubmitButtonDefault(submitButtonTitle, submitButtonColorScheme)}
        onSubmitFormValues={uploadImages ? (values) => upload(values, handBack) : handBack}
      />
    </TLScreen>
  );
}
