import type {YesNo} from '@/documents/Bill';

/** Somebody of the workshop, and what they are to do (生产人员执行). */
export type ShengChanRenYuanZhiXingModel = {
  stafferId: number;
  stafferName?: string;
  /** The post that the staffer has. */
  possie?: string;
  departmentName?: string;
  /** Takes tasks, has stopped taking them, or has none ("F"). */
  procStat?: YesNo | 'F';
  procItem?: ShengChanRenYuanZhiXingProcItem[];
};

/** A process that the staffer runs. It has an area in m² or a length in cm. */
export type ShengChanRenYuanZhiXingProcItem = {
  procId: number;
  procName?: string;
  area?: number;
  leng?: number;
  taskCount?: number;
  /** Whether the staffer gets tasks of it. */
  stat?: YesNo;
};
