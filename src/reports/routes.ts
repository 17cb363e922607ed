import {defineRoutes} from '@/core/navigation/routes';
import {CaiGouHuiZongScreen} from './CaiGouHuiZongScreen';

export type ReportRoutes = {CaiGouHuiZong: undefined};

export const reportRoutes = defineRoutes<ReportRoutes>({CaiGouHuiZong: () => CaiGouHuiZongScreen});
