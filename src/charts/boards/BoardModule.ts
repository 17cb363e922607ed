import type {Params} from '@/core/net/SimpleHTTPService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import type {Form} from '@/forms/Form';
import type {FigureDetails} from '@/modules/figureDetails';
import {HomeChartModule} from '@/modules/HomeChartModule';
import {BoardFilterForm} from './BoardFilterForm';
import {BoardView} from './BoardView';
import type {TileLook} from './TLChartSummaryItem';

/** By the server's field names. What it has nothing of may be missing or null. */
export type BoardCounts = Record<string, number | null | undefined>;

export type BoardTile = TileLook & {
  /** Where the answer has the count. */
  count: string;
  /** What a press opens, with the tab or use of it that is meant. */
  details: FigureDetails;
  tag?: string | number;
  /** What it is called there, if not like the tile. */
  title?: string;
  /** What it asks for besides. A key without a value clears what the list would ask for by itself. */
  initialParams?: Params;
};

/** A module that counts documents or people on coloured tiles. Most boards cover the chosen tally sets. */
export abstract class BoardModule extends HomeChartModule {
  abstract getTiles(params: Params): BoardTile[];

  /** How the counts add up, told at a press on the board's title. */
  getHelp(): {title: string; message: string} | undefined {
    return undefined;
  }

  get View() {
    return BoardView;
  }

  getInitialParams(): Params {
    return RequestParamsUtils.getCurrentQueryTallySetParams();
  }

  getFilterForm(): Form | undefined {
    return new BoardFilterForm(['tallySets']);
  }
}
