import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {BusinessOrder} from './BusinessOrder';

/** What is to be seen of an order at a glance, on its card as in its detail. */
export const orderBadges = ({examined, urge, stop, billType}: BusinessOrder) => [
  DocumentContentUtils.createExaminedBadge(examined),
  DocumentContentUtils.createUrgeBadge(urge),
  DocumentContentUtils.createYeWuDanStopBadge(stop),
  DocumentContentUtils.createYeWuDanTypeBadge(billType),
];
