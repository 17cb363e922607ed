import {useQuery} from '@tanstack/react-query';
import {useId, useRef} from 'react';
import {View} from 'react-native';
import {LostAnswer} from '@/core/net/OneWrite';
import {NotificationDocumentCreation} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {FormView} from '@/forms/FormView';
import {useFormViewSubmitButtonDefault} from '@/forms/FormViewSubmitButtonDefault';
import {uploadFormImages} from '@/forms/images/uploadFormImages';
import {useImageUploader} from '@/forms/images/useImageUploader';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {isToBeExamined} from '../operations/examineOperations';
import type {CreateDocument, NewDocumentOperation} from './CreateDocument';

export type CreatedDocument = {
  /** 0 where the server doesn't tell it. */
  id: number;
  /** Something has failed after it was saved: the user must see to it, and not make it again. */
  isUnfinished?: boolean;
};

type CreateDocumentViewProps = {creater: CreateDocument; onSuccess: (created: CreatedDocument) => void};

/** The form of a new document. It saves it and does what is to be done to it at once. */
export function CreateDocumentView({creater, onSuccess}: CreateDocumentViewProps) {
  const {t} = useTranslation('components');
  const overlay = useLoadingModal();
  const upload = useImageUploader();
  const SubmitButton = useFormViewSubmitButtonDefault(t('create_document_view.operation.save'));
  const {
    data: form,
    error,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['CreateDocumentView', useId()],
    queryFn: () => creater.openForm(),
    staleTime: 'static', // another form would wipe what has been typed
    structuralSharing: false,
  });

  const created = useRef<CreatedDocument>(undefined);
  const finish = () => created.current && onSuccess(created.current);

  const save = (values: object) => {
    if (created.current) return; // it is saved: the form only waits for the message over it to close
    const operation = creater.getOperationOnNewDocument();
    const named = {operation: operation?.name ?? ''};
    let failTitle = t('create_document_view.operation.save_fail');
    const operate = async (id: number, {doOperation}: NewDocumentOperation) => {
      overlay.showLoading(t('create_document_view.operation.processing', named));
      await doOperation(id).catch((error) => {
        const reason = StringUtils.errorToErrorMessage(error);
        const isLost = error instanceof LostAnswer;
        failTitle = t(`create_document_view.operation.${isLost ? 'unanswered' : 'fail'}`, named);
        throw new Error(isLost ? reason : `${t('create_document_view.operation.not_examined')}\n${reason}`);
      });
    };
    const create = async (saveValues: object) => {
      const {id, lacksChanges} = await creater.createDocument(saveValues);
      created.current = {id, isUnfinished: true};
      failTitle = t('create_document_view.operation.follow_up_fail');
      await creater.operationAfterCreateDocument(id);
      if (lacksChanges) {
        failTitle = t('create_document_view.operation.lacks_changes');
        throw new Error(t('create_document_view.operation.edit_changes'));
      }
      const canOperate = id && operation; // a server that doesn't tell the id leaves nothing to examine
      if (canOperate) await operate(id, operation);
      created.current = {id};
      return Boolean(canOperate);
    };
    const uploadAndCreate = async () => {
      const uploaded = await uploadFormImages(values, (images) => upload(images, overlay));
      overlay.showLoading(t('create_document_view.operation.saving'));
      return create(creater.getSaveValues(uploaded)).finally(() => creater.onEnd());
    };
    runWithOverlay(overlay, {
      run: () => {
        const work = uploadAndCreate();
        creater.onBegin(work);
        NotificationService.send(new NotificationDocumentCreation(work));
        return work;
      },
      success: (isOperated) => {
        if (isOperated) return t('create_document_view.operation.success', named);
        return isToBeExamined(creater.getRequestParams().endPoint)
          ? t('create_document_view.operation.not_examined')
          : t('create_document_view.operation.save_success');
      },
      fail: (failure) => overlay.showFail(failTitle, failure, created.current && finish),
      then: finish,
    });
  };

  return (
    <View style={{flex: 1}}>
      {form ? (
        <FormView form={form} SubmitButton={SubmitButton} onSubmitFormValues={save} />
      ) : (
        <ScreenLoadingView isLoading={isFetching} error={error} onRefresh={() => void refetch()} />
      )}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}
