import {createHTTPTask} from '@/core/net/createHTTPTask';
import type {HTTPTask, Params} from '@/core/net/SimpleHTTPService';
import type {DocumentList} from '@/documents/lists/DocumentList';
import type {RowView} from '@/documents/RowView';
import type {Form} from '@/forms/Form';
import {Module} from './Module';

/** What a chart is shown with. The screen around it keeps the chart's parameters. */
export type HomeChartViewProps<Shown extends HomeChartModule = HomeChartModule> = {
  module: Shown;
  /** While this is false the chart asks the server for nothing. */
  canLoadData: boolean;
  /** Another object, even an equal one, lets the chart load again. */
  params: Params;
  onChangeParams: (params: Params) => void;
};

/** A module that shows a chart, a set of figures or a board. */
export abstract class HomeChartModule extends Module {
  /** Only ever shows its own module. Give it as a getter, so that the chart is evaluated when it is first shown. */
  abstract readonly View: RowView<HomeChartViewProps<this>>;

  /** Where the figures come from. */
  protected abstract readonly endPoint: string;

  /** What the chart asks for until the user changes it. */
  abstract getInitialParams(): Params;

  /** Some boards have no filter. */
  abstract getFilterForm(): Form<object, object> | undefined;

  getStatementData(params: Params): HTTPTask<unknown> {
    return createHTTPTask(this.endPoint, params);
  }
}

/** A ranking: its chart shows the first places only, and a press on the module opens the whole list. */
export abstract class HomeRankListModule extends HomeChartModule {
  /** A new list at each call: it belongs to the screen that it opens. */
  abstract getDocumentList(): DocumentList;

  override getFilterForm() {
    return undefined; // the whole list has one
  }
}
