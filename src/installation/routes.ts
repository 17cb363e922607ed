import {defineRoutes} from '@/core/navigation/routes';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {OperationScreenParams} from '@/documents/operations/DocumentOperationRouter';
import {NotAvailableScreen} from '@/modules/NotAvailableScreen';

export type InstallationRoutes = {
  CreateAnZhuangDan: {bindedBusinessBill?: DocumentRecord<{id: number}>};
  AnZhuangWanGong: OperationScreenParams<{id: number}>;
};

export const installationRoutes = defineRoutes<InstallationRoutes>({
  CreateAnZhuangDan: () => NotAvailableScreen,
  AnZhuangWanGong: () => NotAvailableScreen,
});
