import type {ScreenProps} from '@/core/navigation/routes';
import {useTranslation} from '@/i18n/useTranslation';
import {TLScreen} from '@/ui/TLScreen';
import type {DeliveryRoutes} from '../routes';
import {DeliveryRouteView} from './DeliveryRouteView';

export function DeliveryRouteScreen({route}: ScreenProps<DeliveryRoutes, 'DeliveryRoute'>) {
  const {t} = useTranslation('screens');
  return (
    <TLScreen title={t('delivery_route.title')}>
      <DeliveryRouteView initialParams={route.params.initialParams} />
    </TLScreen>
  );
}
