import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {useTranslation} from '@/i18n/useTranslation';
import {
  CancelReasonForm,
  MAX_REASON_LENGTH,
  type CancelReason,
} from '@/documents/operations/CancelReasonForm';
import {useChangeDocument} from '@/documents/operations/useChangeDocument';
import {FormView} from '@/forms/FormView';
import {TLScreen} from '@/ui/TLScreen';
import type {ProductionRoutes} from '../routes';
import {taskIds} from './taskOperations';

/** Ends a task for good once the user has given a reason. */
export function CancelTaskScreen({route}: ScreenProps<ProductionRoutes, 'CancelTask'>) {
  const {operation, target} = route.params;
  const {t} = useTranslation('screens');
  const {overlay, changeDocument} = useChangeDocument();
  const [form] = useState(
    () =>
      new CancelReasonForm({
        title: t('workbench.cancel_task.reason_title'),
        placeholder: t('workbench.cancel_task.reason_placeholder', {maxLength: MAX_REASON_LENGTH}),
        submit: t('workbench.cancel_task.cancel_button'),
      }),
  );

  const cancelTask = ({reason}: CancelReason) =>
    changeDocument({
      target,
      type: operation.type,
      send: () => createHTTPTask('/v1/api/business/task/close', {...taskIds(target), mark: reason}),
      loading: t('workbench.cancel_task.cancelling'),
      success: t('workbench.cancel_task.cancel_success'),
      fail: t('workbench.cancel_task.cancel_failed'),
    });

  return (
    <TLScreen title={t('workbench.cancel_task.title')} overlay={overlay}>
      <FormView form={form} onSubmitFormValues={cancelTask} />
    </TLScreen>
  );
}
