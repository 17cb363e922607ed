import type {QueryKey} from '@tanstack/react-query';
import {defineRoutes} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import {CreateChanZhiDanScreen} from './chanZhi/CreateChanZhiDan';
import {CreateChanZhiDanItemScreen} from './chanZhi/CreateChanZhiDanItemScreen';
import {
  AnZhuangChanZhiMingXiScreen,
  ChanZhiMingXiScreen,
  XiaoShouChanZhiMingXiScreen,
} from './chanZhiMingXi/outputScreens';
import {CreateLingLiaoDanScreen} from './lingLiao/CreateLingliaoDan';

export type OutputDetailsParams = {roleCode: string; initialParams?: Params};

export type OutputRoutes = {
  CreateChanZhiDan: undefined;
  CreateChanZhiDanItem: {
    queryKey: QueryKey;
    /** The department whose staff are shown first. */
    initialDepartment?: {id: number};
    /** What the new item begins with. */
    initialData?: object;
  };
  CreateLingLiaoDan: undefined;
  ChanZhiMingXi: OutputDetailsParams;
  AnZhuangChanZhiMingXi: OutputDetailsParams;
  XiaoShouChanZhiMingXi: OutputDetailsParams;
};

export const outputRoutes = defineRoutes<OutputRoutes>({
  CreateChanZhiDan: () => CreateChanZhiDanScreen,
  CreateChanZhiDanItem: () => CreateChanZhiDanItemScreen,
  CreateLingLiaoDan: () => CreateLingLiaoDanScreen,
  ChanZhiMingXi: () => ChanZhiMingXiScreen,
  AnZhuangChanZhiMingXi: () => AnZhuangChanZhiMingXiScreen,
  XiaoShouChanZhiMingXi: () => XiaoShouChanZhiMingXiScreen,
});
