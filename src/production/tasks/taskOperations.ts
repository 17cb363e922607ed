import type {AppNavigation} from '@/core/navigation/routes';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {DocumentOperationSendRequest} from '@/documents/operations/DocumentOperationSendRequest';
import {MarkOperation} from '@/documents/operations/FlagOperation';
import {openTaskProgress} from '../openTaskProgress';
import type {RenWuModel} from './RenWuModel';

/** What a head of production does to the tasks of a department. */
export const taskOperations = (): DocumentOperation<RenWuModel>[] => [
  new RenWuJiaJiOperation('Y'),
  new RenWuJiaJiOperation('N'),
  new CancelTaskOperation(),
  new SuspendOperation('Y'),
  new SuspendOperation('N'),
  new ReleaseOperation(),
  new TransferTaskOperation(),
  new SplitTaskOperation(),
  new CheckTaskProgressOperation(),
];

const isTaken = ({makerId}: RenWuModel) => Boolean(makerId);

/** What most requests about tasks call the task. */
export const taskIds = ({id}: RenWuModel) => ({btIds: String(id || 0)});

/** A task that doesn't say whether it has the mark can be given it, and rid of it. */
abstract class TaskMarkOperation extends MarkOperation<RenWuModel> {
  override isValid(task: RenWuModel) {
    return task[this.field] !== this.flag;
  }
}

export class RenWuJiaJiOperation extends TaskMarkOperation {
  override readonly name =
    this.flag === 'Y'
      ? t('business:operations.ren_wu.jia_ji')
      : t('business:operations.ren_wu.cancel_jia_ji');
  override readonly colorScheme = this.flag === 'Y' ? 'red' : 'gray';
  protected override readonly field = 'urge';

  override getRequestParams({id}: RenWuModel) {
    return {
      endPoint: `/v1/api/business/task/urge/${id}`,
      params: {flag: this.flag},
      method: 'get' as const,
    };
  }
}

/** Pauses a task or lets it go on. */
export class SuspendOperation extends TaskMarkOperation {
  override readonly name =
    this.flag === 'Y'
      ? t('business:task_list.operations.pause')
      : t('business:task_list.operations.continue');
  override readonly colorScheme = this.flag === 'Y' ? 'gray' : 'green';
  override readonly alert = this.flag === 'Y' ? t('business:task_list.operations.pause_alert') : undefined;
  protected override readonly field = 'stop';

  override getRequestParams(task: RenWuModel) {
    return {endPoint: ServerEndpoints.renWuSuspend, params: {...taskIds(task), stop: this.flag}};
  }
}

/** Takes a task from its maker, so that somebody else can have it. */
export class ReleaseOperation extends DocumentOperationSendRequest<RenWuModel> {
  override readonly name = t('business:task_list.operations.release');
  override readonly alert = t('business:task_list.operations.release_alert');
  override readonly type = 'update';
  override readonly colorScheme = 'red';
  override readonly allowBatch = true;

  override isValid(task: RenWuModel) {
    return isTaken(task);
  }
  override getRequestParams(task: RenWuModel) {
    return {endPoint: ServerEndpoints.renWuRelease, params: taskIds(task)};
  }
  override getUpdatedDocument(task: DocumentRecord<RenWuModel>) {
    return {...task, makerId: undefined, makerName: undefined, helpStr: undefined};
  }
}

/** Ends a task for good. */
export class CancelTaskOperation extends DocumentOperationRouter<RenWuModel> {
  override readonly name = t('business:operations.cancel_task.name');
  override readonly type = 'delete';
  override readonly colorScheme = 'red';
  override readonly privilege = 'TASK_STOP';

  override isValid() {
    return true;
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<RenWuModel>[]) {
    if (target) navigation.navigate('CancelTask', {operation: this, target});
  }
}

/** Hands a task to somebody else. */
export class TransferTaskOperation extends DocumentOperationRouter<RenWuModel> {
  override readonly name = t('business:operations.transfer_task.name');
  override readonly type = 'update';

  override isValid() {
    return true;
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<RenWuModel>[]) {
    if (target) navigation.navigate('TransferTask', {operation: this, target});
  }
}

/** Shares the output of a task among several people. */
export class SplitTaskOperation extends DocumentOperationRouter<RenWuModel> {
  override readonly name = t('business:operations.split_task.name');
  override readonly type = 'update';

  override isValid(task: RenWuModel) {
    return isTaken(task);
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<RenWuModel>[]) {
    if (target) navigation.navigate('TaskSplit', {operation: this, target});
  }
}

export class CheckTaskProgressOperation extends DocumentOperationRouter<RenWuModel> {
  override readonly name = t('business:operations.check_task_progress.name');
  override readonly type = 'none';

  override isValid() {
    return true;
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<RenWuModel>[]) {
    if (target) openTaskProgress(navigation, target);
  }
}
