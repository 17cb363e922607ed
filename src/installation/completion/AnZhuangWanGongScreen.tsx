import {useQuery} from '@tanstack/react-query';
import type {ScreenProps} from '@/core/navigation/routes';
import {useCloseScreen} from '@/core/navigation/useCloseScreen';
import {NotificationDocumentOperationFinish} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {useTranslation} from '@/i18n/useTranslation';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {ScreenLoadingView} from '@/ui/lists/ScreenLoadingView';
import {TLScreen} from '@/ui/TLScreen';
import {AnZhuangDetail} from '../anZhuang/AnZhuangDetail';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import type {InstallationRoutes} from '../routes';
import {AnZhuangFanWanGongView} from './AnZhuangFanWanGongView';
import {AnZhuangWanGongView} from './AnZhuangWanGongView';

/** Completes an installation, or takes that back. */
export function AnZhuangWanGongScreen({route}: ScreenProps<InstallationRoutes, 'AnZhuangWanGong'>) {
  const {operation, target} = route.params;
  const {t} = useTranslation('screens');
  const close = useCloseScreen();
  const {data, error, isFetching, refetch} = useAnZhuangDetail(target);
  const refuse = () => {
    close();
    NotificationService.send(new NotificationDocumentOperationFinish(operation.type, [], [target]));
  };
  return (
    <TLScreen title={t('workbench.an_zhuang_wan_gong.title', {operation: operation.name})}>
      {!data && (
        <ScreenLoadingView
          isLoading={isFetching}
          error={isFetching ? undefined : error}
          onRefresh={() => void refetch()}
        />
      )}
      {data && operation.eventType === 'COMP' && <AnZhuangWanGongView data={data} onFail={refuse} />}
      {data && operation.eventType === 'UNCOMP' && <AnZhuangFanWanGongView data={data} />}
    </TLScreen>
  );
}

/** Rows of lists have no items; an order that is open has them already. */
const useAnZhuangDetail = (target: DocumentRecord<InstallationOrder>) =>
  useQuery({
    queryKey: ['AnZhuangWanGongDetail', target.documentKey],
    queryFn: () => (target.items?.length ? target : new AnZhuangDetail().getDocumentDetail(target)),
    staleTime: Infinity, // a reload would wipe what has been entered
  });
