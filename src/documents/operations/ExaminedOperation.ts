import {DateUtils} from '@/core/dates/DateUtils';
import {NotificationExamineSuccess} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {OperationService} from '@/core/state/OperationService';
import {t} from '@/i18n/translate';
import {createDocumentDetail} from '../details/documentDetails';
import {readAfterWrite} from '../details/readAfterWrite';
import type {DocumentRecord, OperationType} from '../DocumentRecord';
import type {OperationColorScheme} from './DocumentOperation';
import {DocumentOperationSendRequest} from './DocumentOperationSendRequest';
import {getExamineOperationInfo, type DocumentModule} from './examineOperations';

type Examinable = {
  id?: number;
  examined?: string;
  enabled?: string;
  examinerName?: string;
  examineTime?: string;
};

/**
 * Examines documents, or takes their examination back. In lists of what waits for examination an examined document
 * leaves: there the type is "delete", and the button frequent.
 */
export class ExaminedOperation extends DocumentOperationSendRequest<Examinable> {
  override readonly name: string;
  override readonly type: OperationType;
  override readonly colorScheme: OperationColorScheme;
  override readonly allowBatch = true;
  private readonly isExamining: boolean;
  private readonly info;

  constructor(
    moduleCode: DocumentModule,
    eventType: 'EXAM' | 'UNEXAM',
    type: OperationType = 'update',
    isFrequent = false,
  ) {
    super(isFrequent);
    this.type = type;
    this.info = getExamineOperationInfo(moduleCode);
    this.isExamining = eventType === 'EXAM';
    this.name = this.isExamining
      ? t('business:examined_operation.examine')
      : t('business:examined_operation.unexamine');
    this.colorScheme = this.isExamining ? 'green' : 'gray';
  }

  override get isHavePermission() {
    if (!this.info) return false;
    const {examineCode, unexamineCode} = this.info;
    return (
      OperationService.isAdmin ||
      OperationService.hasOperation(this.isExamining ? examineCode : unexamineCode)
    );
  }

  override isValid({examined, enabled}: Examinable) {
    return enabled !== 'N' && examined === (this.isExamining ? 'N' : 'Y');
  }

  override getRequestParams({id}: Examinable) {
    const eventType = this.isExamining ? 'EXAM' : 'UNEXAM';
    const params = {loginType: 'OLD_BILL_EXAMINE', billId: id, eventType};
    return this.info && {endPoint: this.info.endPoint, params, method: 'get' as const};
  }

  override async getUpdatedDocument(document: DocumentRecord<Examinable>) {
    if (this.isExamining) NotificationService.send(new NotificationExamineSuccess());
    const updated = {
      ...document,
      ...(this.isExamining
        ? {
            examined: 'Y',
            examinerName: LoginDataServiceUtils.getStafferName(),
            examineTime: DateUtils.getNowDate('YYYY-MM-DD HH:mm'),
          }
        : {examined: 'N', examinerName: undefined, examineTime: undefined}),
    };
    const detail = this.info?.readAgainAs && createDocumentDetail(this.info.readAgainAs);
    return detail ? readAfterWrite(detail, updated) : updated;
  }
}
