import {defineRoutes} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import type {WorkCenter} from '@/core/state/LoginData';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import type {OperationScreenParams} from '@/documents/operations/DocumentOperationRouter';
import {CheckTaskProgressScreen} from './progress/CheckTaskProgressScreen';
import {DengJiChanLiangScreen} from './registration/DengJiChanLiangScreen';
import {YaoZhiZuoDeYeWuDanScreen} from './make/YaoZhiZuoDeYeWuDanScreen';
import {TaskSplitScreen} from './split/TaskSplitScreen';
import {CancelTaskScreen} from './tasks/CancelTaskScreen';
import {MyTaskScreen} from './tasks/MyTaskScreen';
import type {RenWuModel} from './tasks/RenWuModel';
import {TakePhotoCompleteWorkScreen} from './tasks/TakePhotoCompleteWorkScreen';
import {TaskManageScreen} from './tasks/TaskManageScreen';
import type {TaskTabsParams} from './tasks/taskTabs';
import {TransferTaskScreen} from './tasks/TransferTaskScreen';
import {ShengChanRenYuanZhiXingGuanLiScreen} from './staff/ShengChanRenYuanZhiXingGuanLiScreen';

type TaskParams = OperationScreenParams<RenWuModel>;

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
  MyTask: () => MyTaskScreen,
  TaskManage: () => TaskManageScreen,
  TaskSplit: () => TaskSplitScreen,
  TransferTask: () => TransferTaskScreen,
  CancelTask: () => CancelTaskScreen,
  TakePhotoCompleteWork: () => TakePhotoCompleteWorkScreen,
  YaoZhiZuoDeYeWuDan: () => YaoZhiZuoDeYeWuDanScreen,
  CheckTaskProgress: () => CheckTaskProgressScreen,
  ShengChanRenYuanZhiXingGuanLi: () => ShengChanRenYuanZhiXingGuanLiScreen,
  DengJiChanLiang: () => DengJiChanLiangScreen,
});
