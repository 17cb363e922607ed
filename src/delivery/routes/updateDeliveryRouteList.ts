import type {DocumentRecord} from '@/documents/DocumentRecord';
import {isSameDocument} from '@/documents/DocumentRecord';
import type {RouteDeliveryBill} from './DeliveryRouteData';
import {
  DeliveryPointItem,
  RouteSection,
  type DeliveryRouteListItem,
  type DeliveryRouteListSection,
} from './routeSections';

type Sections = DeliveryRouteListSection[];

const changeRoute = (sections: Sections, change: (section: RouteSection) => RouteSection) =>
  sections.map((section) => (section instanceof RouteSection ? change(section) : section));

/** The running route the other way round. */
export const updateDeliveryRouteListWithSortingType = (sections: Sections) =>
  changeRoute(sections, ({route, data, sortingType}) => {
    const other = sortingType === 'JH' ? 'DH' : 'JH';
    const rows = data.map((item) =>
      item instanceof DeliveryPointItem ? new DeliveryPointItem(item.data, item.documents, other) : item,
    );
    return new RouteSection(route, rows.reverse(), other);
  });

const isSignedFor = (item: DeliveryRouteListItem) =>
  !(item instanceof DeliveryPointItem) || item.documents.every(({signed}) => signed === 'Y');

/**
 * A changed delivery in its place at a stop. Stops that don't have it stay the same objects. The last signature
 * completes the route.
 */
export const updateDeliveryRouteListWithUpdatedDocument = (sections: Sections, updated: DocumentRecord) =>
  changeRoute(sections, (section) => {
    const rows = section.data.map((item) => {
      if (!(item instanceof DeliveryPointItem)) return item;
      if (!item.documents.some((document) => isSameDocument(document, updated))) return item;
      const documents = item.documents.map((document) =>
        isSameDocument(document, updated) ? (updated as DocumentRecord<RouteDeliveryBill>) : document,
      );
      return new DeliveryPointItem(item.data, documents, item.sortingType);
    });
    if (rows.every((item, place) => item === section.data[place])) return section;
    const {route, sortingType} = section;
    return new RouteSection(rows.every(isSignedFor) ? {...route, comp: 'Y'} : route, rows, sortingType);
  });
