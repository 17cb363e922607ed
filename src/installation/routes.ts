import {defineRoutes} from '@/core/navigation/routes';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {OperationScreenParams} from '@/documents/operations/DocumentOperationRouter';
import {NotAvailableScreen} from '@/modules/NotAvailableScreen';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {CreateAnZhuangDanScreen} from './anZhuang/CreateAnZhuangDan';

export type InstallationRoutes = {
  CreateAnZhuangDan: {bindedBusinessBill?: DocumentRecord<BusinessOrder>};
  AnZhuangWanGong: OperationScreenParams<{id: number}>;
};

export const installationRoutes = defineRoutes<InstallationRoutes>({
  CreateAnZhuangDan: () => CreateAnZhuangDanScreen,
  AnZhuangWanGong: () => NotAvailableScreen,
});
