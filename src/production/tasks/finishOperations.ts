import type {AppNavigation} from '@/core/navigation/routes';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {DocumentOperation} from '@/documents/operations/DocumentOperation';
import {DocumentOperationRouter} from '@/documents/operations/DocumentOperationRouter';
import {DocumentOperationSendRequest} from '@/documents/operations/DocumentOperationSendRequest';
import {getFinishRequest} from './finishTask';
import type {RenWuModel} from './RenWuModel';
import {TakePhotoFinishView} from './TakePhotoFinishView';
import {SplitTaskOperation} from './taskOperations';

/** What makers do to their own tasks: all of it has a button on the card, for hands that are busy. */
export const finishOperations = (): DocumentOperation<RenWuModel>[] => [
  new SplitTaskOperation(true),
  new FinishMyTaskOperation(true),
  new TakePhotoFinishMyTaskOperation(true),
  new TakePhotoFinishMyTaskOperationMultImg(true),
];

/** Without a photo. */
export class FinishMyTaskOperation extends DocumentOperationSendRequest<RenWuModel> {
  override readonly name = t('business:document_list.my_task.operations.complete');
  override readonly type = 'delete';
  override readonly allowBatch = true;

  override get noValidTargetsMessage() {
    return t('business:document_list.my_task.messages.no_completable_tasks');
  }
  override isValid({compImg}: RenWuModel) {
    return compImg === 'N';
  }
  protected override isDone({compTimeLong}: RenWuModel) {
    return Boolean(compTimeLong);
  }
  override getRequestParams(task: RenWuModel) {
    return getFinishRequest(task);
  }
  override getUpdatedDocument(task: DocumentRecord<RenWuModel>) {
    return task;
  }
}

/** With one photo, which is taken at once. */
export class TakePhotoFinishMyTaskOperation extends DocumentOperation<RenWuModel> {
  override readonly name = t('business:take_photo_finish.name');
  override readonly type = 'delete';

  override isValid({multImg}: RenWuModel) {
    return multImg !== 'Y';
  }
  override getDocumentOperationView() {
    return TakePhotoFinishView;
  }
}

/** With several photos, on a screen of its own. */
export class TakePhotoFinishMyTaskOperationMultImg extends DocumentOperationRouter<RenWuModel> {
  override readonly name = t('business:operations.take_photo_finish.name');
  override readonly type = 'delete';

  override isValid({multImg}: RenWuModel) {
    return multImg === 'Y';
  }
  override route(navigation: AppNavigation, [target]: DocumentRecord<RenWuModel>[]) {
    if (target) navigation.navigate('TakePhotoCompleteWork', {operation: this, target});
  }
}
