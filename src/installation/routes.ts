import {defineRoutes} from '@/core/navigation/routes';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {CreateAnZhuangDanScreen} from './anZhuang/CreateAnZhuangDan';
import type {InstallationOrder} from './anZhuang/InstallationOrder';
import type {AnZhuangWanGongOperation} from './completion/AnZhuangWanGongOperation';
import {AnZhuangWanGongScreen} from './completion/AnZhuangWanGongScreen';

export type InstallationRoutes = {
  CreateAnZhuangDan: {bindedBusinessBill?: DocumentRecord<BusinessOrder>};
  AnZhuangWanGong: {operation: AnZhuangWanGongOperation; target: DocumentRecord<InstallationOrder>};
};

export const installationRoutes = defineRoutes<InstallationRoutes>({
  CreateAnZhuangDan: () => CreateAnZhuangDanScreen,
  AnZhuangWanGong: () => AnZhuangWanGongScreen,
});
