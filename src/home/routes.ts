import {defineRoutes} from '@/core/navigation/routes';
import {HomeChartScreen} from './charts/HomeChartScreen';
import {InterestScreen} from './interest/InterestScreen';

export type HomeRoutes = {
  Interest: {moduleCodes: string[]; initialIndex: number};
  HomeChart: {moduleCode: string};
};

/** What the home screen opens. */
export const homeRoutes = defineRoutes<HomeRoutes>({
  Interest: () => InterestScreen,
  HomeChart: () => HomeChartScreen,
});
