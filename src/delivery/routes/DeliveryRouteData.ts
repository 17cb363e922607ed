import {t} from '@/i18n/translate';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';

/** The server's records of delivery routes. Places are in GCJ-02. */

type Coordinate = string | number;

/** A delivery as a route lists it: with a few of its fields. */
export type RouteDeliveryBill = SongHuoDanModel;

/** One stop: a customer, and what is delivered there. */
export type DeliveryPoint = {
  id: number;
  routeId: number;
  orderNum?: number;
  customerName?: string;
  address?: string;
  latGcj?: Coordinate;
  lngGcj?: Coordinate;
  /** Of the way that ends here. Both are texts to show. */
  distance?: string;
  duration?: string;
  items?: RouteDeliveryBill[] | null;
};

export type DeliveryRouteData = {
  /** Of a running route; a completed one has `id`. */
  routeId: number;
  id?: number;
  startAddress?: string;
  startLatGcj?: Coordinate;
  startLngGcj?: Coordinate;
  /** "Y": completed. */
  comp?: string;
  /** "AUTO": the server has put the stops in order. */
  sequType?: string;
  tactics?: string;
  totalDeliveryPointCount?: number;
  totalDeliverBillCount?: number;
  totalDistance?: string;
  totalDuration?: string;
  /** In the order in which they are driven to. */
  lists?: DeliveryPoint[] | null;
  deliType?: SongHuoDanModel['deliType'];
};

/** Asks for the deliveries of one area on one day. */
export type DeliveryRouteTaskParams = {
  startDate: string;
  endDate: string;
  /** 0 stands for deliveries without an area. */
  deliverAreaId: number;
  deliverAreaName: string;
  /** The time of day, as the server names it. */
  deliverDateExt?: string;
  deliverDateExtName?: string;
};

/** All that is to be delivered in one area on one day. */
export type DeliveryRouteTask = {
  deliType?: SongHuoDanModel['deliType'];
  doingRoute?: DeliveryRouteData | null;
  notRoute?: {lists?: RouteDeliveryBill[] | null} | null;
  completeRoute?: DeliveryRouteData[] | null;
};

/** Where routes can begin. */
export type DeliveryStartPoint = {id: number; name: string};

/** What a new route is planned by. */
export type CreateDeliveryRouteParams = {tactics?: string; deliAddrId?: number};

/** What the server can look for when it plans a route. The first is the usual one. */
export const RoutePreferenceOptions = () => [
  {label: t('business:route_preference.no_highway'), tactics: '10'},
  {label: t('business:route_preference.shortest_time'), tactics: '11'},
  {label: t('business:route_preference.shortest_distance'), tactics: '12'},
];
