import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useCloseScreen} from '@/core/navigation/useCloseScreen';
import {announceDocument} from '@/core/notifications/announceDocument';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentDetailLoaderView} from '@/documents/details/DocumentDetailLoaderView';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {TLScreen} from '@/ui/TLScreen';
import {AnZhuangDetail} from '../anZhuang/AnZhuangDetail';
import type {InstallationOrder} from '../anZhuang/InstallationOrder';
import type {InstallationRoutes} from '../routes';
import {AnZhuangFanWanGongView} from './AnZhuangFanWanGongView';
import {AnZhuangWanGongView} from './AnZhuangWanGongView';

/**
 * Completes an installation, or takes that back. It is read first, whatever the caller knows of it: photos that were
 * stored since then would be deleted, as the server keeps just those that are sent.
 */
export function AnZhuangWanGongScreen({route}: ScreenProps<InstallationRoutes, 'AnZhuangWanGong'>) {
  const {operation, target} = route.params;
  const {t} = useTranslation('screens');
  const close = useCloseScreen();
  const [detail] = useState(() => new AnZhuangDetail());
  const [order, setOrder] = useState<DocumentRecord<InstallationOrder>>();
  /** A colleague was quicker: those who offered it learn that. */
  const refuse = () => {
    close();
    if (order) announceDocument(operation.type, order);
  };
  return (
    <TLScreen title={t('workbench.an_zhuang_wan_gong.title', {operation: operation.name})}>
      {!order && (
        <DocumentDetailLoaderView
          document={target}
          detail={detail}
          onSuccess={setOrder}
          isKnown={Boolean(target.items?.length)}
        />
      )}
      {order && operation.eventType === 'COMP' && <AnZhuangWanGongView data={order} onFail={refuse} />}
      {order && operation.eventType === 'UNCOMP' && <AnZhuangFanWanGongView data={order} />}
    </TLScreen>
  );
}
