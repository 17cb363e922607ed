import {Module} from './Module';

/** A module that shows a chart, a set of figures or a board. */
export abstract class HomeChartModule extends Module {}

/** A ranking: its chart shows the first places only, and a press on the module opens the whole list. */
export abstract class HomeRankListModule extends HomeChartModule {}
