import {mergeParams} from '@/core/net/mergeParams';
import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {
  DEFAULT_DATE_FLAG_WORKBENCH,
  DEFAULT_DATE_FLAGS_WORKBENCH,
  TimeIntervalQuickFilter,
} from './TimeIntervalQuickFilter';

/**
 * What most lists of documents ask for from the start: the last 30 days of the user's tally sets. The caller's own
 * parameters go over that; a key without a value takes a default away.
 */
export const getWorkbenchParams = (params?: Params): Params =>
  mergeParams(
    RequestParamsUtils.getDocumentListDefaultParams('tallyset'),
    RequestParamsUtils.getDocumentListTimeIntervalParams(DEFAULT_DATE_FLAG_WORKBENCH),
    params,
  );

/** The drop-down of days that goes with it. */
export const createWorkbenchDateFilter = (title: string) =>
  new TimeIntervalQuickFilter(title, DEFAULT_DATE_FLAGS_WORKBENCH, DEFAULT_DATE_FLAG_WORKBENCH);
