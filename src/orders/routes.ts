import {defineRoutes} from '@/core/navigation/routes';
import {ExamineYeWuDanScreen, type ExamineYeWuDanScreenParams} from './examine/ExamineYeWuDanScreen';

export type OrderRoutes = {
  ExamineYeWuDan: ExamineYeWuDanScreenParams;
};

export const orderRoutes = defineRoutes<OrderRoutes>({
  ExamineYeWuDan: () => ExamineYeWuDanScreen,
});
