import {useQuery, useQueryClient, type QueryKey} from '@tanstack/react-query';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {
  NotificationDocumentOperationFinish,
  NotificationDocumentOperationSuccess,
} from '@/core/notifications/notifications';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';
import {getRows} from '@/core/state/referenceLists';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {t} from '@/i18n/translate';
import type {
  DeliveryRouteData,
  DeliveryRouteTask,
  DeliveryRouteTaskParams,
  DeliveryStartPoint,
} from './DeliveryRouteData';
import {RouteSection, type DeliveryRouteListSection} from './routeSections';
import {getSortingType, setSortingType} from './sortingType';
import {deliveryRouteDataToSections, deliveryRouteTaskDataToSections} from './taskToSections';
import {
  updateDeliveryRouteListWithSortingType,
  updateDeliveryRouteListWithUpdatedDocument,
} from './updateDeliveryRouteList';

type Sections = DeliveryRouteListSection[];

const isRunning = (section: DeliveryRouteListSection) =>
  section instanceof RouteSection && !section.isCompleted;

/** The sections of a route list. They show at once what is done to the deliveries at the stops. */
function useRouteSections(queryKey: QueryKey, load: () => Promise<Sections>) {
  const client = useQueryClient();
  const {
    data: sections = [],
    error,
    isFetching,
    refetch,
  } = useQuery({
    queryKey,
    queryFn: load,
    structuralSharing: false,
  });
  const change = (getChanged: (held: Sections) => Sections) =>
    client.setQueryData<Sections>(queryKey, (held) => held && getChanged(held));
  useNotificationHandler((notification) => {
    // What has failed may have been done all the same: from a route only its own deliveries are worked on.
    if (notification instanceof NotificationDocumentOperationFinish && notification.failTargets.length) {
      void refetch();
    }
    if (!(notification instanceof NotificationDocumentOperationSuccess)) return;
    const changed = change((held) =>
      updateDeliveryRouteListWithUpdatedDocument(held, notification.updatedDocument),
    );
    const isOver = sections.some(isRunning) && !changed?.some(isRunning);
    // After a route the next one can be planned. An answer that is on its way may not know of the change yet.
    if (isOver || client.isFetching({queryKey, exact: true})) void refetch();
  });
  return {
    sections,
    error,
    isFetching,
    change,
    /** Loads anew. The stops stay until the answer is there, also without a connection: the driver needs them. */
    refetch,
    /** Empties the list and loads it anew, after a change that has made it wrong. */
    refresh: () => void client.resetQueries({queryKey, exact: true}),
  };
}

/** All that is to be delivered in one area on one day. */
export function useDeliveryRouteTaskData(params: DeliveryRouteTaskParams) {
  const {change, ...route} = useRouteSections(['DeliveryRouteTask', params], () => loadTask(params));
  const flip = () => {
    const sections = change(updateDeliveryRouteListWithSortingType);
    const section = sections?.find((one) => one instanceof RouteSection);
    // Nobody waits for it: at worst the route begins the usual way next time.
    if (section) setSortingType(section.route.routeId, section.sortingType).catch(() => {});
  };
  return {...route, flip};
}

export const useDeliveryRouteTaskDetailData = (routeId: number) =>
  useRouteSections(['DeliveryRouteTaskDetail', routeId], async () => {
    const path = `${ServerEndpoints.deliveryRouteTaskDetail}/${routeId}`;
    const route = await createHTTPTask<DeliveryRouteData | null>(path, undefined, 'get').promise;
    if (!route) throw new Error(t('business:document.no_data_error'));
    return deliveryRouteDataToSections(route);
  });

/** What the server has for one area on one day. A route without stops is not driven. */
export async function getDeliveryRouteTask(params: DeliveryRouteTaskParams): Promise<DeliveryRouteTask> {
  const {promise} = createHTTPTask<DeliveryRouteTask | null>(ServerEndpoints.deliveryRouteTask, params);
  const task = (await promise) ?? {};
  return task.doingRoute?.lists?.length ? task : {...task, doingRoute: undefined};
}

/** A running route shows without waiting for the start points: only a new one needs them. */
async function loadTask(params: DeliveryRouteTaskParams) {
  const startPoints = loadStartPoints();
  startPoints.catch(() => {}); // a failure is thrown below, where they are needed
  const task = await getDeliveryRouteTask(params);
  const sortingType = await getSortingType(task.doingRoute?.routeId);
  const needed = task.doingRoute ? [] : await startPoints;
  return deliveryRouteTaskDataToSections(task, needed, sortingType, params.deliverAreaId);
}

/** Where a new route can begin. The settings, loaded with it, say how many routes were planned by map today. */
async function loadStartPoints() {
  const [startPoints] = await Promise.all([
    getRows<DeliveryStartPoint>(ServerEndpoints.deliveryAddressListAll),
    SystemConfigService.update(),
  ]);
  if (!startPoints.length) throw new Error(t('business:delivery_route.errors.no_start_point'));
  return startPoints;
}
