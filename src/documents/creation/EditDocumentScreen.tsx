import {useQuery} from '@tanstack/react-query';
import {useMemo, useState} from 'react';
import {View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {announceDocument} from '@/core/notifications/announceDocument';
import {useTranslation} from '@/i18n/useTranslation';
import {FormView} from '@/forms/FormView';
import {useFormViewSubmitButtonDefault} from '@/forms/FormViewSubmitButtonDefault';
import {uploadFormImages} from '@/forms/images/uploadFormImages';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useImageUploader} from '@/ui/modals/useImageUploader';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {readAfterWrite} from '../details/readAfterWrite';
import type {DocumentRecord} from '../DocumentRecord';
import {failWrite} from '../failWrite';
import type {DocumentOperation} from '../operations/DocumentOperation';
import type {DocumentRoutes} from '../routes';
import type {EditDocument} from './EditDocument';

export type EditDocumentScreenParams = {
  editor: EditDocument;
  target: DocumentRecord;
  /** The operation that this screen carries out. Without it nobody is told of the change. */
  operation?: DocumentOperation;
};

/** Edits a document of any kind, as the server holds it now. */
export function EditDocumentScreen({route, navigation}: ScreenProps<DocumentRoutes, 'EditDocument'>) {
  const {editor, target, operation} = route.params;
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  const overlay = useLoadingModal();
  const upload = useImageUploader();
  const SubmitButton = useFormViewSubmitButtonDefault(t('edit_document.save'));
  const [detail] = useState(() => editor.getDocumentDetail());
  const {
    data: document,
    error,
    isFetching,
  } = useQuery({
    queryKey: ['EditDocumentScreenFormData', target.documentKey],
    queryFn: () => detail.getDocumentDetail(target),
    staleTime: Infinity, // a reload would wipe what has been typed
  });
  const form = useMemo(
    () => document && editor.getForm(editor.getFormInitialData(document)),
    [document, editor],
  );

  const leave = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  const save = (values: object) => {
    if (!document) return;
    runWithOverlay(overlay, {
      run: async () => {
        const uploaded = await uploadFormImages(values, (images) => upload(images, overlay));
        overlay.showLoading(t('edit_document.saving'));
        await editor.saveDocument(uploaded, document).promise.catch(failWrite);
        const known = withSavedValues(document, uploaded);
        const updated = await readAfterWrite(detail, known);
        if (operation) announceDocument(operation.type, updated);
        return updated !== known;
      },
      fail: t('edit_document.save_failed'),
      then: (isReadAgain) => {
        if (isReadAgain) leave();
        else overlay.showMessage(t('edit_document.saved'), t('edit_document.not_reloaded'), leave);
      },
    });
  };

  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLNavigationBar
        title={t('edit_document.title', {
          operationName: operation?.name ?? t('edit_document.edit'),
          documentName: editor.documentName,
        })}
      />
      {!document && isFetching && <SimpleScreenLoadingView />}
      <TLErrorMessage error={error} />
      {form && <FormView form={form} SubmitButton={SubmitButton} onSubmitFormValues={save} />}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}

/** The document with those saved values that it holds in the same form: texts, numbers, dates. */
function withSavedValues(document: DocumentRecord, values: object): DocumentRecord {
  const held = new Map<string, unknown>(Object.entries(document));
  const plain = Object.entries(values).filter(
    ([key, value]) => typeof value !== 'object' && typeof value === typeof held.get(key),
  );
  return {...document, ...Object.fromEntries(plain)};
}
