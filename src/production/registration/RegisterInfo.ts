import type {ImgABC} from '@/core/files/toImageData';
import type {YesNo} from '@/documents/Bill';
import {StringUtils} from '@/core/util/StringUtils';
import type {RegisterTask} from '../registerFigures';

/** An item of the order, as something whose output can be registered. */
export type RegisterProject = {
  id?: number;
  wcId?: number;
  makeTypeName?: string;
  amount?: number;
  unit?: string;
  finishedContent?: string;
  imageSmall?: string;
  imageBig?: string;
};

export type RegisterProcess = {
  id?: number;
  sequCode?: string;
  processName?: string;
  /** The sum over all items that go through the process; `totalProcCount` is how many they are. */
  percent?: number;
  totalProcCount?: number;
};

/** How far a process is, in whole per cent. */
export function getProgress({percent, totalProcCount}: RegisterProcess) {
  const count = StringUtils.toFloat(totalProcCount);
  return count > 0 ? Math.round(StringUtils.toFloat(percent) / count) : 0;
}

export const getProcessTitle = ({sequCode, processName}: RegisterProcess) =>
  `[${sequCode ?? ''}]${processName ?? ''}`;

/** One process of one item, with what has been registered of it so far. */
export type RegisterInfo = RegisterTask &
  ImgABC & {
    itemId?: number;
    procId?: number;
    procName?: string;
    departmentName?: string;
    projectName?: string;
    productName?: string;
    specification?: string;
    finishedContent?: string;
    makeRequire?: string;
    /** What is still to be done: a quantity, or a percentage. */
    rema?: string;
    /** The remark made with what was registered before. */
    mark?: string;
    /** "Y" where photos must show that it is done. */
    compImg?: YesNo;
    /** Whether the task has been received: before that nothing can be registered. */
    taskRece?: YesNo;
  };

/** Whether some of the tasks behind a process are still to be received, and whether some have been. */
export type ProcessTaskCheckResult = {hasUnrece?: YesNo; hasRece?: YesNo};
