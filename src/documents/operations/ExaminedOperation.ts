import {DateUtils} from '@/core/dates/DateUtils';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {t} from '@/i18n/translate';
import type {Bill} from '../Bill';
import {createDocumentDetail} from '../details/documentDetails';
import {readAgain} from '../details/readAgain';
import type {DocumentRecord, OperationType} from '../DocumentRecord';
import {
  getExamineOperationInfo,
  getExamineRequest,
  type DocumentModule,
  type ExamineEvent,
  type PlainlyExaminedModule,
} from './examineOperations';
import {MarkOperation} from './FlagOperation';

type Examinable = Partial<Pick<Bill, 'id' | 'examined' | 'enabled' | 'examinerName' | 'examineTime'>>;

/**
 * Examines documents, or takes their examination back. In lists of what waits for examination an examined document
 * leaves: there the type is "delete", and the button frequent.
 */
export class ExaminedOperation extends MarkOperation<Examinable> {
  override readonly name: string;
  override readonly colorScheme;
  override readonly privilege: string;
  protected override readonly field = 'examined';

  constructor(module: PlainlyExaminedModule, event: ExamineEvent, type?: OperationType, isFrequent?: boolean);
  constructor(module: DocumentModule, event: 'UNEXAM', type?: OperationType, isFrequent?: boolean);
  constructor(
    private readonly moduleCode: DocumentModule,
    private readonly eventType: ExamineEvent,
    type?: OperationType,
    isFrequent?: boolean,
  ) {
    const isExamining = eventType === 'EXAM';
    super(isExamining ? 'Y' : 'N', type, isFrequent);
    const {examineCode, unexamineCode} = getExamineOperationInfo(moduleCode);
    this.privilege = isExamining ? examineCode : unexamineCode;
    this.colorScheme = isExamining ? ('green' as const) : ('gray' as const);
    this.name = isExamining
      ? t('business:examined_operation.examine')
      : t('business:examined_operation.unexamine');
  }

  override isValid(document: Examinable) {
    return document.enabled !== 'N' && super.isValid(document);
  }

  override getRequestParams({id}: Examinable) {
    return getExamineRequest(this.moduleCode, this.eventType, id);
  }

  override async getUpdatedDocument(document: DocumentRecord<Examinable>) {
    const updated: DocumentRecord<Examinable> = {
      ...document,
      ...(this.flag === 'Y'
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
