import type {ScreenProps} from '@/core/navigation/routes';
import {useTranslation} from '@/i18n/useTranslation';
import {TLScreen} from '@/ui/TLScreen';
import type {DeliveryRoutes} from '../routes';
import {SongHuoQianShouView} from './SongHuoQianShouView';

export function SongHuoQianShouScreen({route}: ScreenProps<DeliveryRoutes, 'SongHuoQianShou'>) {
  const {target, operationType, isFromScanQrCode} = route.params;
  const {t} = useTranslation('screens');
  return (
    <TLScreen title={t('workbench.songhuoqianshou.title')}>
      <SongHuoQianShouView
        billData={target}
        operationType={operationType}
        isFromScanQrCode={isFromScanQrCode}
      />
    </TLScreen>
  );
}
