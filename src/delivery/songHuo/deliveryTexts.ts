import {StringUtils} from '@/core/util/StringUtils';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {SongHuoDanModel} from './SongHuoDanModel';

const {createDeliverPickBadge, createExaminedBadge, createSignedBadge} = DocumentContentUtils;

/** How far a delivery has got, on its card as in its detail. */
export const deliveryBadges = ({examined, pick, signed}: SongHuoDanModel) => [
  createExaminedBadge(examined),
  createDeliverPickBadge(pick),
  createSignedBadge(signed),
];

/** Where it goes, at which time of day, and how. */
export const getRouteText = (
  {deliverAreaName, deliverDateExt, ladiType}: SongHuoDanModel,
  withoutArea: string,
) =>
  StringUtils.join(
    ' ',
    deliverAreaName || withoutArea,
    DocumentContentUtils.getDeliverDateExtName(deliverDateExt),
    DocumentContentUtils.getLadiTypeName(ladiType),
  );
