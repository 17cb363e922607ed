import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {useTranslation} from '@/i18n/useTranslation';
import {FormView} from '@/forms/FormView';
import {TLScreen} from '@/ui/TLScreen';
import type {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentRoutes} from '../routes';
import type {Cancellable, CancelDocumentOperation} from './CancelDocumentOperation';
import {CancelReasonForm, MAX_REASON_LENGTH, type CancelReason} from './CancelReasonForm';
import {useChangeDocument} from './useChangeDocument';

export type CancelDocumentScreenParams = {
  operation: CancelDocumentOperation;
  target: DocumentRecord<Cancellable>;
  documentDetail?: DocumentDetail<Cancellable>;
};

/** Voids a document of any kind once the user has given a reason. */
export function CancelDocumentScreen({route}: ScreenProps<DocumentRoutes, 'CancelDocument'>) {
  const {operation, target, documentDetail} = route.params;
  const {t} = useTranslation('screens');
  const {overlay, changeDocument} = useChangeDocument();
  const [form] = useState(
    () =>
      new CancelReasonForm({
        title: t('cancel_document.reason_title'),
        placeholder: t('cancel_document.reason_placeholder', {maxLength: MAX_REASON_LENGTH}),
        submit: t('cancel_document.cancel_button'),
      }),
  );

  const cancelDocument = ({reason}: CancelReason) => {
    const params = {loginType: 'OLD_BILL_CANCEL', billId: target.id ?? 0, reason};
    changeDocument({
      target,
      type: operation.type,
      send: () => createHTTPTask(operation.endPoint, params, 'get'),
      changes: {enabled: 'N'},
      detail: documentDetail,
      loading: t('cancel_document.cancelling'),
      success: t('cancel_document.cancel_success'),
      fail: t('cancel_document.cancel_failed'),
    });
  };

  return (
    <TLScreen title={t('cancel_document.title')} overlay={overlay}>
      <FormView form={form} onSubmitFormValues={cancelDocument} />
    </TLScreen>
  );
}
