import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DropDownMenuItem} from '@/documents/filters/DropDownMenuConfig';
import type {
  CreateDeliveryRouteParams,
  DeliveryPoint,
  DeliveryRouteData,
  RouteDeliveryBill,
} from './DeliveryRouteData';
import type {SortingType} from './sortingType';

/**
 * What the list of a route shows, row by row and section by section. Nothing here is ever changed: a change makes new
 * objects, and only the rows that got one are drawn again.
 */
export abstract class DeliveryRouteListItem {
  abstract readonly key: string;
}

/** A delivery that is not on a route. */
export class DeliveryBillItem extends DeliveryRouteListItem {
  constructor(
    readonly data: RouteDeliveryBill,
    /** Why it can't be on one. */
    readonly invalidReason?: string,
  ) {
    super();
  }
  override get key() {
    return `${this.data.id}DeliveryBill`;
  }
}

export class CompleteRouteItem extends DeliveryRouteListItem {
  constructor(readonly data: DeliveryRouteData) {
    super();
  }
  override get key() {
    return `${this.data.id}CompleteRoute`;
  }
}

export class StartPointItem extends DeliveryRouteListItem {
  override readonly key = 'StartPoint';

  constructor(
    readonly address?: string,
    readonly lat?: string | number,
    readonly lng?: string | number,
  ) {
    super();
  }
}

export class DeliveryPointItem extends DeliveryRouteListItem {
  constructor(
    readonly data: DeliveryPoint,
    readonly documents: DocumentRecord<RouteDeliveryBill>[],
    readonly sortingType: SortingType,
  ) {
    super();
  }
  override get key() {
    return `${this.data.id}DeliveryPoint`;
  }
}

export class DeliveryRouteListSection<Item extends DeliveryRouteListItem = DeliveryRouteListItem> {
  constructor(readonly data: Item[]) {}
}

/** A route with its start and its stops, as the sorting type has them. */
export class RouteSection extends DeliveryRouteListSection {
  constructor(
    readonly route: DeliveryRouteData,
    data: DeliveryRouteListItem[],
    readonly sortingType: SortingType,
  ) {
    super(data);
  }

  get isCompleted() {
    return this.route.comp === 'Y';
  }
}

/** What the user decides about a new route. The deliveries are in the order in which they were chosen. */
export type DeliveryRouteEditableData = {
  selectedDeliverBill: DeliveryBillItem[];
  createDeliveryRouteParams: CreateDeliveryRouteParams;
};

/** How many routes the server may plan by map in a day, and how many it has. */
export type RouteMapInfo = {mapLimiMax: number; mapLimitCount: number};

/** The deliveries of which a new route can be made. */
export class CreateRouteSection extends DeliveryRouteListSection<DeliveryBillItem> {
  constructor(
    data: DeliveryBillItem[],
    readonly initialEditableData: DeliveryRouteEditableData,
    readonly initialStartPointData: DropDownMenuItem[],
    /** Only where the server plans such a route by map. */
    readonly mapInfo?: RouteMapInfo,
  ) {
    super(data);
  }
}

/** Those that can join the running route. */
export class AddToRouteSection extends DeliveryRouteListSection<DeliveryBillItem> {}

export class InvalidDeliveryBillSection extends DeliveryRouteListSection<DeliveryBillItem> {}

export class CompleteRouteSection extends DeliveryRouteListSection<CompleteRouteItem> {}
