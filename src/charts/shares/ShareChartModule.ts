import type {Params} from '@/core/net/SimpleHTTPService';
import {HomeChartModule} from '@/modules/HomeChartModule';
import {getDatedParams} from '../chartParams';
import type {PieChartSourceItem} from './pieItems';
import {ShareChartView} from './ShareChartView';

/** A row of the answer, by the server's field names. */
export type ShareRow = Record<string, string | number | null | undefined>;

/** A pie of how a sum of money divides. */
export abstract class ShareChartModule extends HomeChartModule {
  /** What the server calls a share and its sum. */
  protected abstract readonly fields: {name: string; value: string};
  /** The server's unit, in yuan. */
  protected readonly unit: number = 1;

  get View() {
    return ShareChartView;
  }

  getInitialParams(): Params {
    return getDatedParams();
  }

  parseResponseData(rows: ShareRow[]): PieChartSourceItem[] {
    return rows.map((row) => ({
      name: String(row[this.fields.name] ?? ''),
      value: (Number(row[this.fields.value]) || 0) * this.unit,
    }));
  }
}
