import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {getRows} from '@/core/state/referenceLists';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import type {ProcessTaskCheckResult, RegisterProcess, RegisterProject} from './RegisterInfo';

export const getProjects = (billCode: string, wcId?: number) =>
  getRows<RegisterProject>(`/v1/api/scan/code/project/detail/${encodeURIComponent(billCode)}`, {wcId});

export const getProcessesOfProject = (projectId: number) =>
  getRows<RegisterProcess>(`/v1/api/scan/code/wp/list/${projectId}`);

/** Those of a whole order at one or several work centres. */
export const getProcesses = (billId: number, wcIds?: string) =>
  getRows<RegisterProcess>('/v1/api/scan/code/wp/list', {wcIds, billId});

/** One `RegisterInfo`, or with "MULT_MODE" a list. The company's settings say how it is counted, so they come first. */
export async function getRegisterInfo<Answer>(eventType: 'NORMAL_MODE' | 'MULT_MODE', params: Params) {
  await SystemConfigService.update();
  const path = '/v1/api/scan/code/registration/info';
  return createHTTPTask<Answer | null>(path, {...params, eventType}).promise;
}

/** Only this edition lets people receive tasks before they register them. */
export const mustReceiveTasks = () => LoginDataServiceUtils.getSysCode() === 'quornext';

export const checkTasks = (params: Params) =>
  createHTTPTask<ProcessTaskCheckResult | null>(ServerEndpoints.processTaskCheck, params).promise;
