import {useState} from 'react';
import type {TLImageData} from '@/core/files/TLImageData';
import type {ScreenProps} from '@/core/navigation/routes';
import {textsBelow} from '@/i18n/textsBelow';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {Form} from '@/forms/Form';
import {FormView} from '@/forms/FormView';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {TLScreen} from '@/ui/TLScreen';
import type {ProductionRoutes} from '../routes';
import {finishWithPhotos} from './finishTask';

const text = textsBelow('screens:workbench.take_photo_complete');

class CompleteWorkForm extends Form<{images: TLImageData[]}> {
  override submitButtonPosition = 'endOfContent' as const;
  override submitButtonTitle = text('complete');

  override getFields() {
    return [
      new FormFieldImagePicker({
        title: text('upload_photos'),
        fieldName: 'images',
        required: true,
        maxImageCount: 3,
      }),
    ];
  }
}

/** Completes a task of the user with up to three photos of what was made. */
export function TakePhotoCompleteWorkScreen({route}: ScreenProps<ProductionRoutes, 'TakePhotoCompleteWork'>) {
  const {operation, target} = route.params;
  const [form] = useState(() => new CompleteWorkForm());
  const {overlay, changeDocument} = useChangeDocument();
  const complete = (values: {images: TLImageData[]}) =>
    changeDocument({
      ...finishWithPhotos(target, values),
      type: operation.type,
      loading: text('completing_work'),
      success: text('completion_success'),
      fail: text('completion_failed'),
    });
  return (
    <TLScreen title={text('title')} overlay={overlay}>
      <FormView form={form} onSubmitFormValues={complete} />
    </TLScreen>
  );
}
