import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {InstallationOrder} from './InstallationOrder';

/** What the cards and the detail of an installation order both say. */

export const installationBadges = ({examined, comp}: InstallationOrder) => [
  DocumentContentUtils.createExaminedBadge(examined),
  DocumentContentUtils.createSetupCompletionBadge(comp),
];

export const plannedTime = ({planStar, planDate}: InstallationOrder) =>
  DocumentContentUtils.startDateToEndDate(planStar, planDate, 'MM-DD HH:mm');
