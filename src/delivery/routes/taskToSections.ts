import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {t} from '@/i18n/translate';
import {DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';
import {
  RoutePreferenceOptions,
  type DeliveryRouteData,
  type DeliveryRouteTask,
  type DeliveryStartPoint,
  type RouteDeliveryBill,
} from './DeliveryRouteData';
import {
  AddToRouteSection,
  CompleteRouteItem,
  CompleteRouteSection,
  CreateRouteSection,
  DeliveryBillItem,
  DeliveryPointItem,
  InvalidDeliveryBillSection,
  RouteSection,
  StartPointItem,
  type DeliveryRouteListSection,
} from './routeSections';
import type {SortingType} from './sortingType';

/** What the screen of an area's deliveries shows, from top to bottom. */
export function deliveryRouteTaskDataToSections(
  task: DeliveryRouteTask,
  startPoints: DeliveryStartPoint[],
  sortingType: SortingType,
  deliverAreaId?: number,
): DeliveryRouteListSection[] {
  const {deliType, doingRoute, completeRoute} = task;
  const bills = (task.notRoute?.lists ?? []).map((bill) => ({...bill, deliType}));
  const sections: DeliveryRouteListSection[] = [];
  if (doingRoute) sections.push(toRouteSection({...doingRoute, deliType}, sortingType));
  if (bills.length) {
    const {isMap, mapLimitCount = 0} = SystemConfigService.data ?? {};
    const isPlannedByMap = !doingRoute && isMap === 'Y' && deliType === 'SELF';
    const items = bills.map(
      (bill) => new DeliveryBillItem(bill, findInvalidReason(bill, deliverAreaId, isPlannedByMap)),
    );
    const valid = items.filter(({invalidReason}) => !invalidReason);
    const mapLimiMax = LoginDataServiceUtils.getServerInfo()?.mapLimiMax ?? 0;
    sections.push(
      doingRoute
        ? new AddToRouteSection(valid)
        : new CreateRouteSection(
            valid,
            {selectedDeliverBill: valid, createDeliveryRouteParams: getUsualParams(startPoints)},
            startPoints.map(startPointToItem),
            isPlannedByMap ? {mapLimiMax, mapLimitCount} : undefined,
          ),
      new InvalidDeliveryBillSection(items.filter(({invalidReason}) => invalidReason)),
    );
  }
  if (completeRoute?.length) {
    sections.push(new CompleteRouteSection(completeRoute.map((route) => new CompleteRouteItem(route))));
  }
  return sections;
}

/** One route alone, as it is driven. */
export const deliveryRouteDataToSections = (route: DeliveryRouteData) => [toRouteSection(route, 'DH')];

function toRouteSection(route: DeliveryRouteData, sortingType: SortingType) {
  const {deliType, lists} = route;
  const stops = (lists ?? []).map((stop) => {
    const documents = (stop.items ?? []).map((bill) => ({
      ...bill,
      deliType,
      documentKey: `${bill.id}_${stop.routeId}`,
    }));
    return new DeliveryPointItem(stop, documents, sortingType);
  });
  const start = new StartPointItem(route.startAddress, route.startLatGcj, route.startLngGcj);
  const rows = stops.length ? [start, ...stops] : [];
  return new RouteSection(route, sortingType === 'JH' ? rows.reverse() : rows, sortingType);
}

function findInvalidReason(
  {address, lat, lng, signed}: RouteDeliveryBill,
  deliverAreaId: number | undefined,
  needsPlace: boolean,
) {
  if (!deliverAreaId) return t('business:delivery_route.validation.no_deliver_area');
  if (!address) return t('business:delivery_route.validation.no_address');
  if (needsPlace && !(Number(lat) && Number(lng))) {
    return t('business:delivery_route.validation.no_coordinates');
  }
  return signed === 'Y' ? t('business:delivery_route.validation.bill_signed') : undefined;
}

/** As the user planned the last route, if that can still be chosen. */
function getUsualParams(startPoints: DeliveryStartPoint[]) {
  const {preferenceStartPointId, preferenceTactics} = TLCustomDataService.customData ?? {};
  const startPoint = startPoints.find(({id}) => id === preferenceStartPointId) ?? startPoints[0];
  const preferences = RoutePreferenceOptions();
  const preference = preferences.find(({tactics}) => tactics === preferenceTactics) ?? preferences[0];
  return {tactics: preference?.tactics, deliAddrId: startPoint?.id};
}

export const startPointToItem = ({id, name}: DeliveryStartPoint) =>
  new DropDownMenuItem(name, {deliAddrId: id});
