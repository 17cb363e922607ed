import {useState} from 'react';
import {View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {announceDocument} from '@/core/notifications/announceDocument';
import {useTranslation} from '@/i18n/useTranslation';
import {FormView} from '@/forms/FormView';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {DocumentRecord} from '../DocumentRecord';
import {failWrite} from '../failWrite';
import type {DocumentRoutes} from '../routes';
import type {Cancellable, CancelDocumentOperation} from './CancelDocumentOperation';
import {CancelReasonForm, type CancelReason} from './CancelReasonForm';

export type CancelDocumentScreenParams = {
  operation: CancelDocumentOperation;
  target: DocumentRecord<Cancellable>;
};

/** What the server keeps of a reason. */
const MAX_REASON_LENGTH = 100;

/** Voids a document of any kind once the user has given a reason. */
export function CancelDocumentScreen({route, navigation}: ScreenProps<DocumentRoutes, 'CancelDocument'>) {
  const {operation, target} = route.params;
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  const overlay = useLoadingModal();
  const [form] = useState(() => new CancelReasonForm(MAX_REASON_LENGTH));

  const announce = () => announceDocument(operation.type, target);
  const cancelDocument = ({reason}: CancelReason) => {
    const params = {loginType: 'OLD_BILL_CANCEL', billId: target.id ?? 0, reason};
    runWithOverlay(overlay, {
      loading: t('cancel_document.cancelling'),
      success: t('cancel_document.cancel_success'),
      fail: t('cancel_document.cancel_failed'),
      run: async () => {
        await createHTTPTask(operation.endPoint, params, 'get').promise.catch(failWrite);
        if (!navigation.isFocused()) announce(); // the user has left, and what follows doesn't run
      },
      then: () => {
        navigation.goBack(); // first: an open detail hears the rest and goes back as well
        announce();
      },
    });
  };

  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      <TLNavigationBar title={t('cancel_document.title')} />
      <FormView form={form} onSubmitFormValues={cancelDocument} />
      <TLLoadingModal controller={overlay} />
    </View>
  );
}
