import {useState} from 'react';
import {NotificationDeliveryBillForSign} from '@/core/notifications/notifications';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';
import {useTranslation} from '@/i18n/useTranslation';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import type {LookUpProps} from '@/documents/scan/lookUpFirst';
import {ContinueScanBar} from '@/forms/scan/ContinueScanBar';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';
import {SongHuoListSMQS} from './SongHuoListSMQS';

/** The deliveries that a code stands for. A single one is handed on at once. */
export function SongHuoListViewSMQS({
  qrCodeContent,
  onLoaded,
  onPressContineScan,
}: LookUpProps<SongHuoDanModel>) {
  const {t} = useTranslation('components');
  const [documentList] = useState(() => new SongHuoListSMQS(qrCodeContent));
  useNotificationHandler((notification) => {
    if (notification instanceof NotificationDeliveryBillForSign) {
      onLoaded(notification.billData as DocumentRecord<SongHuoDanModel>);
    }
  });
  return (
    <>
      <DocumentListContainer documentList={documentList} />
      <ContinueScanBar title={t('song_huo_list_smqs.continue_scan')} onPress={onPressContineScan} />
    </>
  );
}
