import {useMemo, useState} from 'react';
import type {AccessoryModel} from '@/core/files/AccessoryModel';
import {uploadSuccessResultToImageData} from '@/core/files/toImageData';
import type {ScreenProps} from '@/core/navigation/routes';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {FormView} from '@/forms/FormView';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {TLScreen} from '@/ui/TLScreen';
import type {CustomerRoutes} from '../routes';
import {AccessoryForm, type AccessoryFormValues} from './AccessoryForm';
import {AttachmentChanges, type AttachedImage} from './AttachmentChanges';
import {useAccessory} from './useAccessory';

/** The pictures of a customer or supplier. */
export function AccessoryManagementScreen({route}: ScreenProps<CustomerRoutes, 'AccessoryManagement'>) {
  const {id} = route.params;
  const {t} = useTranslation('screens');
  const overlay = useLoadingModal();
  const {data: attachments, error, isFetching, refetch} = useAccessory(id, 'ESTABLISHMENT');
  const attached = useMemo(() => (attachments ?? []).map(toAttachedImage), [attachments]);
  const form = useMemo(() => new AccessoryForm({files: attached.map(({image}) => image)}), [attached]);
  const [changes] = useState(() => new AttachmentChanges(id, 'ESTABLISHMENT', overlay));

  const save = ({files = []}: AccessoryFormValues) =>
    runWithOverlay(overlay, {
      run: async () => {
        await changes.save(files, attached);
        await refetch(); // its failure shows in the strip: the pictures are saved
      },
      success: t('accessory_management.update_success'),
      fail: t('accessory_management.update_fail'),
    });

  return (
    <TLScreen title={t('accessory_management.title')} overlay={overlay}>
      {/* Not before the answer: it would wipe what the user has picked meanwhile. */}
      {attachments ? (
        <>
          <TLErrorMessage error={error} />
          <FormView form={form} onSubmitFormValues={save} />
        </>
      ) : (
        <ScreenLoadingView isLoading={isFetching} error={error} onRefresh={() => void refetch()} />
      )}
    </TLScreen>
  );
}

function toAttachedImage({id, filePath}: AccessoryModel): AttachedImage {
  const fileName = StringUtils.getFileNameWithFilePath(filePath);
  return {id, image: uploadSuccessResultToImageData({filePath, fileName})};
}
