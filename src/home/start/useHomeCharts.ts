import {useCallback, useState} from 'react';
import {DateUtils} from '@/core/dates/DateUtils';
import {useToday} from '@/core/dates/useToday';
import type {Params} from '@/core/net/SimpleHTTPService';
import {renewDays} from '@/core/state/renewDays';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {useMyDepartment} from '@/core/state/TLMyDepartmentService';
import {useTallySet} from '@/core/state/TLTallySetService';
import type {HomeChartModule} from '@/modules/HomeChartModule';
import {useHomeChartModules} from '@/modules/TLHomeChartModuleService';

/** What one chart of the home screen is shown with. A change makes a new record of that chart alone. */
export type ChartRow = {
  module: HomeChartModule;
  params: Params;
  canLoadData: boolean;
  /** The user has chosen other days than the chart begins with, say. */
  isChanged?: boolean;
};

/** So many load at once; the others wait until the user sees them. */
const AT_ONCE = 3;

/** Begins anew at the top of the list: what lies further down loads again when it is next seen. */
const begin = (rows: ChartRow[], toParams: (params: Params, row: ChartRow) => Params): ChartRow[] =>
  rows.map((row, index) => ({...row, params: toParams(row.params, row), canLoadData: index < AT_ONCE}));

const fromModules = (modules: HomeChartModule[]): ChartRow[] =>
  modules.map((module, index) => ({
    module,
    params: module.getInitialParams(),
    canLoadData: index < AT_ONCE,
  }));

/** The charts of the active role, and when the home screen was last refreshed. */
export function useHomeCharts() {
  const source = {
    modules: useHomeChartModules(),
    tallySets: useTallySet(),
    department: useMyDepartment(),
    day: useToday(),
  };
  const [held, hold] = useState(() => ({
    source,
    rows: fromModules(source.modules),
    timestamp: DateUtils.createTimestamp(),
  }));
  const hasNew = (part: keyof typeof source) => source[part] !== held.source[part];
  if (hasNew('modules') || hasNew('tallySets') || hasNew('department') || hasNew('day')) {
    let {rows, timestamp} = held;
    if (hasNew('day')) {
      timestamp = DateUtils.createTimestamp();
      rows = begin(rows, (params, {module, isChanged}) =>
        isChanged ? renewDays(params, held.source.day) : module.getInitialParams(),
      );
    }
    if (hasNew('department'))
      rows = begin(rows, (params) =>
        params.departmentId ? {...params, ...RequestParamsUtils.getMyDepartmentParams()} : params,
      );
    if (hasNew('tallySets')) {
      timestamp = DateUtils.createTimestamp();
      // Charts without tally sets in their parameters load anew as well: each request names the chosen ones.
      rows = begin(rows, (params) => ({
        ...params,
        ...(params.tallySetIds ? RequestParamsUtils.getCurrentQueryTallySetParams() : undefined),
      }));
    }
    if (hasNew('modules')) rows = fromModules(source.modules);
    hold({source, rows, timestamp});
  }

  const change = useCallback(
    (toRow: (row: ChartRow) => ChartRow) => hold((current) => ({...current, rows: current.rows.map(toRow)})),
    [],
  );
  return {
    rows: held.rows,
    timestamp: held.timestamp,
    /** A new object after each change that sends the user back to the top of the list. */
    source: held.source,
    refresh: useCallback(
      () =>
        hold(({source: same, rows}) => ({
          source: same,
          rows: begin(rows, (params) => ({...params})),
          timestamp: DateUtils.createTimestamp(),
        })),
      [],
    ),
    /** Each chart keeps its figures until it is seen, and then loads anew. */
    holdBack: useCallback(() => change((row) => ({...row, canLoadData: false})), [change]),
    letLoad: useCallback(
      (seen: readonly string[]) =>
        change((row) =>
          row.canLoadData || !seen.includes(row.module.code) ? row : {...row, canLoadData: true},
        ),
      [change],
    ),
    changeParams: useCallback(
      (module: HomeChartModule, params: Params) =>
        change((row) => (row.module === module ? {...row, params, isChanged: true} : row)),
      [change],
    ),
  };
}
