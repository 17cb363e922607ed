import {DateUtils} from '@/core/dates/DateUtils';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {t} from '@/i18n/translate';
import type {Bill} from '../Bill';
import {createDocumentDetail} from '../details/documentDetails';
import {readAgain} from '../details/readAgain';
import type {DocumentRecord, OperationType} from '../DocumentRecord';
import {DocumentOperationSendRequest} from './DocumentOperationSendRequest';
import {
  getExamineOperationInfo,
  getExamineRequest,
  type DocumentModule,
  type ExamineEvent,
  type PlainlyExaminedModule,
} from './examineOperations';

type Examinable = Partial<Pick<Bill, 'id' | 'examined' | 'enabled' | 'examinerName' | 'examineTime'>>;

/**
 * Examines documents, or takes their examination back. In lists of what waits for examination an examined document
 * leaves: there the type is "delete", and the button frequent.
 */
export class ExaminedOperation extends DocumentOperationSendRequest<Examinable> {
  override readonly name: string;
  override readonly colorScheme;
  override readonly allowBatch = true;
  override readonly privilege: string;

  constructor(module: PlainlyExaminedModule, event: ExamineEvent, type?: OperationType, isFrequent?: boolean);
  constructor(module: DocumentModule, event: 'UNEXAM', type?: OperationType, isFrequent?: boolean);
  constructor(
    private readonly moduleCode: DocumentModule,
    private readonly eventType: ExamineEvent,
    override readonly type: OperationType = 'update',
    isFrequent = false,
  ) {
    super(isFrequent);
    const {examineCode, unexamineCode} = getExamineOperationInfo(moduleCode);
    this.privilege = this.isExamining ? examineCode : unexamineCode;
    this.colorScheme = this.isExamining ? ('green' as const) : ('gray' as const);
    this.name = this.isExamining
      ? t('business:examined_operation.examine')
      : t('business:examined_operation.unexamine');
  }

  private get isExamining() {
    return this.eventType === 'EXAM';
  }

  override isValid({examined, enabled}: Examinable) {
    return enabled !== 'N' && examined === (this.isExamining ? 'N' : 'Y');
  }

  override getRequestParams({id}: Examinable) {
    return getExamineRequest(this.moduleCode, this.eventType, id);
  }

  override async getUpdatedDocument(document: DocumentRecord<Examinable>) {
    const updated: DocumentRecord<Examinable> = {
      ...document,
      ...(this.isExamining
        ? {
            examined: 'Y',
            examinerName: LoginDataServiceUtils.getStafferName(),
            examineTime: DateUtils.getNowDate('YYYY-MM-DD HH:mm'),
          }
        : {examined: 'N', examinerName: undefined, examineTime: undefined}),
    };
    const {readAgainAs} = getExamineOperationInfo(this.moduleCode);
    const detail = readAgainAs && createDocumentDetail(readAgainAs);
    return detail ? readAgain(detail, updated) : updated;
  }
}
