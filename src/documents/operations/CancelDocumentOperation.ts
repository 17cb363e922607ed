import type {AppNavigation} from '@/core/navigation/routes';
import {t} from '@/i18n/translate';
import type {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';
import {DocumentOperationRouter} from './DocumentOperationRouter';
import {getCancelOperationInfo, type DocumentModule} from './examineOperations';

export type Cancellable = {id?: number; closed?: string; enabled?: string};

/** Voids one document, for a reason that the user gives. */
export class CancelDocumentOperation extends DocumentOperationRouter<Cancellable> {
  override readonly name = t('business:common.operations.cancel');
  override readonly type = 'delete';
  override readonly colorScheme = 'red';
  readonly endPoint: string;
  override readonly privilege: string;

  constructor(
    private readonly moduleCode: DocumentModule,
    isFrequent = false,
  ) {
    super(isFrequent);
    const {endPoint, operationCode} = getCancelOperationInfo(moduleCode);
    this.endPoint = endPoint;
    this.privilege = operationCode;
  }

  /** A locked business order stays. */
  override isValid({closed}: Cancellable) {
    return this.moduleCode !== 'YWGL' || closed !== 'Y';
  }

  override route(
    navigation: AppNavigation,
    [target]: DocumentRecord<Cancellable>[],
    documentDetail?: DocumentDetail<Cancellable>,
  ) {
    if (target) navigation.navigate('CancelDocument', {operation: this, target, documentDetail});
  }
}
