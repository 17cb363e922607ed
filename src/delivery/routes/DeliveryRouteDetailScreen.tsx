import type {ScreenProps} from '@/core/navigation/routes';
import {useTranslation} from '@/i18n/useTranslation';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {TLScreen} from '@/ui/TLScreen';
import type {DeliveryRoutes} from '../routes';
import {RouteList} from './RouteList';
import {RouteSection} from './routeSections';
import {RouteSectionHeader} from './RouteSectionHeader';
import {useDeliveryRouteTaskDetailData} from './useRouteSections';
import {useStopActions} from './useStopActions';

/** One route as it is driven, mostly a completed one. */
export function DeliveryRouteDetailScreen({route}: ScreenProps<DeliveryRoutes, 'DeliveryRouteDetail'>) {
  const {routeId, initialParams} = route.params;
  const {t} = useTranslation('screens');
  const overlay = useLoadingModal();
  const {actions, mapChooser} = useStopActions(overlay);
  return (
    <TLScreen title={t('delivery_route.detail.title')} overlay={overlay}>
      <RouteList
        route={useDeliveryRouteTaskDetailData(routeId)}
        params={initialParams}
        actions={actions}
        renderSectionHeader={(section) =>
          section instanceof RouteSection ? <RouteSectionHeader section={section} /> : null
        }
      />
      {mapChooser}
    </TLScreen>
  );
}
