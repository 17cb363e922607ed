import {defineRoutes} from '@/core/navigation/routes';
import {NotAvailableScreen} from '@/modules/NotAvailableScreen';

export type ReportRoutes = {CaiGouHuiZong: undefined};

export const reportRoutes = defineRoutes<ReportRoutes>({CaiGouHuiZong: () => NotAvailableScreen});
