import {useQuery} from '@tanstack/react-query';
import {useMemo, useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useTranslation} from '@/i18n/useTranslation';
import {FormView} from '@/forms/FormView';
import {useFormViewSubmitButtonDefault} from '@/forms/FormViewSubmitButtonDefault';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {TLScreen} from '@/ui/TLScreen';
import {refuseExaminedOrVoided} from '../details/refuseChanged';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentOperation} from '../operations/DocumentOperation';
import {useChangeDocument} from '../operations/useChangeDocument';
import type {DocumentRoutes} from '../routes';
import type {EditDocument} from './EditDocument';

export type EditDocumentScreenParams = {
  editor: EditDocument;
  target: DocumentRecord;
  /** The operation that this screen carries out. Without it nobody is told of the change. */
  operation?: DocumentOperation;
};

/** Edits a document of any kind, as the server holds it now. */
export function EditDocumentScreen({route}: ScreenProps<DocumentRoutes, 'EditDocument'>) {
  const {editor, target, operation} = route.params;
  const {t} = useTranslation('screens');
  const {overlay, changeDocument} = useChangeDocument();
  const SubmitButton = useFormViewSubmitButtonDefault(t('edit_document.save'));
  const [detail] = useState(() => editor.getDocumentDetail());
  /** A colleague may have examined it since: nobody should type what the server will refuse, nor save over it. */
  const refuseClosed = (current: DocumentRecord) => {
    const isClosed = operation?.isValid({...target, ...current}) === false;
    if (isClosed) refuseExaminedOrVoided(current, operation.type);
  };
  const {
    data: document,
    error,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['EditDocumentScreenFormData', target.documentKey],
    queryFn: async () => {
      const current = await detail.getDocumentDetail(target);
      refuseClosed(current);
      return current;
    },
    staleTime: 'static', // a reload would wipe what has been typed
  });
  const form = useMemo(
    () => document && editor.getForm(editor.getFormInitialData(document)),
    [document, editor],
  );

  const save = (values: object) => {
    if (!document) return;
    changeDocument({
      target: document,
      type: operation?.type,
      values,
      send: (uploaded) => ({promise: editor.saveOnTop(uploaded, document, refuseClosed)}),
      detail,
      changes: findPlainValues(values, document),
      isSaved: (uploaded, current) => editor.isSaved(uploaded, current, document),
      loading: t('edit_document.saving'),
      success: t('components:document_operation.saved'),
      fail: t('edit_document.save_failed'),
    });
  };

  return (
    <TLScreen
      bar={
        <TLNavigationBar
          title={t('edit_document.title', {
            operationName: operation?.name ?? t('edit_document.edit'),
            documentName: editor.documentName,
          })}
        />
      }
      overlay={overlay}
    >
      {form ? (
        <FormView form={form} SubmitButton={SubmitButton} onSubmitFormValues={save} />
      ) : (
        <ScreenLoadingView
          isLoading={isFetching}
          error={isFetching ? undefined : error}
          onRefresh={() => void refetch()}
        />
      )}
    </TLScreen>
  );
}

/** Those submitted values that the document holds in the same form: texts, numbers, dates. */
function findPlainValues(values: object, document: DocumentRecord) {
  const held = new Map<string, unknown>(Object.entries(document));
  const plain = Object.entries(values).filter(
    ([key, value]) => typeof value !== 'object' && typeof value === typeof held.get(key),
  );
  return Object.fromEntries(plain);
}
