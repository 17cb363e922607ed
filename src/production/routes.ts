import {defineRoutes} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import type {WorkCenter} from '@/core/state/LoginData';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import type {OperationScreenParams} from '@/documents/operations/DocumentOperationRouter';
import {NotAvailableScreen} from '@/modules/NotAvailableScreen';
import {DengJiChanLiangScreen} from './registration/DengJiChanLiangScreen';

/** Tasks in tabs. `originType` is "HOME" when a board of the home screen asks for them. */
type TaskTabsParams = {initialIndex?: number; initialParams?: Params; originType?: string};
type TaskParams = OperationScreenParams<{id: number}>;

export type ProductionRoutes = {
  MyTask: TaskTabsParams;
  TaskManage: TaskTabsParams;
  TaskSplit: TaskParams;
  TransferTask: TaskParams;
  CancelTask: TaskParams;
  TakePhotoCompleteWork: TaskParams;
  CheckTaskProgress: {billId: number; billCode: string; workCenter?: WorkCenter};
  YaoZhiZuoDeYeWuDan: undefined;
  ShengChanRenYuanZhiXingGuanLi: {
    initialStatus?: 'accepting_orders' | 'stop_accepting' | 'idle';
    initialParams?: Params;
    originType?: string;
  };
  DengJiChanLiang: {
    billCode: string;
    wcId?: number;
    target?: DocumentRecord;
    operation?: DocumentOperation;
  };
};

export const productionRoutes = defineRoutes<ProductionRoutes>({
  MyTask: () => NotAvailableScreen,
  TaskManage: () => NotAvailableScreen,
  TaskSplit: () => NotAvailableScreen,
  TransferTask: () => NotAvailableScreen,
  CancelTask: () => NotAvailableScreen,
  TakePhotoCompleteWork: () => NotAvailableScreen,
  CheckTaskProgress: () => NotAvailableScreen,
  YaoZhiZuoDeYeWuDan: () => NotAvailableScreen,
  ShengChanRenYuanZhiXingGuanLi: () => NotAvailableScreen,
  DengJiChanLiang: () => DengJiChanLiangScreen,
});
