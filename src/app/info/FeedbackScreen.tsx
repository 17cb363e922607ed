import {useState} from 'react';
import type {TLImageData} from '@/core/files/TLImageData';
import {TLImageDataLocal} from '@/core/files/TLImageDataLocal';
import {uploadFeedbackImage} from '@/core/files/uploadFile';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {FormView} from '@/forms/FormView';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {TLScreen} from '@/ui/TLScreen';
import {FeedbackForm, type Feedback} from './FeedbackForm';

/** Sends a question or an idea to the feedback service that the company's server names. No screen leads here. */
export function FeedbackScreen() {
  const {t} = useTranslation('screens');
  const navigation = useAppNavigation();
  const overlay = useLoadingModal();
  const [form] = useState(() => new FeedbackForm());
  /** The addresses of the pictures sent so far: after a failure only the others are sent. */
  const [uploaded] = useState(() => new Map<string, string>());

  const upload = async (images: TLImageData[]) => {
    const files: {netUrl: string}[] = [];
    for (const image of images) {
      const abort = new AbortController();
      const progress = {current: files.length + 1, total: images.length};
      overlay.showLoading(t('my.feedback.uploading_photo', progress), () => abort.abort());
      const netUrl = uploaded.get(image.uniqueId) ?? (await uploadPicture(image, abort));
      uploaded.set(image.uniqueId, netUrl);
      files.push({netUrl});
    }
    return files;
  };
  const submit = ({files = [], ...feedback}: Feedback) =>
    runWithOverlay(overlay, {
      success: t('my.feedback.submit_success'),
      fail: t('my.feedback.submit_failed'),
      run: async () => {
        if (!LoginDataServiceUtils.getApp2EvalUrl()) throw new Error(t('my.feedback.app2_eval_url_empty'));
        const sent = await upload(files);
        overlay.showLoading(t('my.feedback.submitting'));
        await sendFeedback({...feedback, files: sent.length ? sent : undefined});
      },
      then: navigation.goBack,
    });
  return (
    <TLScreen title={t('my.feedback.title')} overlay={overlay}>
      <FormView form={form} onSubmitFormValues={submit} />
    </TLScreen>
  );
}

function uploadPicture(image: TLImageData, abort: AbortController) {
  const name = image.name || StringUtils.getFileNameWithFilePath(image.uri);
  const mime = (image instanceof TLImageDataLocal && image.mime) || '';
  return uploadFeedbackImage(image.uri, name, mime, abort);
}

/** The service knows no logins: it is told who writes, and from which edition of the system. */
function sendFeedback(feedback: object) {
  const author = {
    createBy: LoginDataServiceUtils.getUserId(),
    estName: LoginDataServiceUtils.getUserName(),
    version: LoginDataServiceUtils.getSysCode(),
  };
  const baseURL = `http://${LoginDataServiceUtils.getApp2EvalUrl()}`;
  return createHTTPTask(ServerEndpoints.submitFeedback, {...feedback, ...author}, 'post', [], {baseURL})
    .promise;
}
