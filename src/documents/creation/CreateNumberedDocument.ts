import type {CodeRuleKey} from '@/core/state/CodeRuleKey';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {OperationService} from '@/core/state/OperationService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import type {RequestParams} from '../lists/DocumentList';
import {getExamineOperationInfo, type DocumentModule} from '../operations/examineOperations';
import {CreateDocument, type NewDocumentOperation} from './CreateDocument';

/**
 * Makes documents that get their number by the rule which the company has set for their kind. A kind gives the rule's
 * key, the path, its form with the defaults, and its conversion.
 */
export abstract class CreateNumberedDocument<Values extends object = object> extends CreateDocument<Values> {
  protected abstract readonly codeRuleKey: CodeRuleKey;
  /** Where the document is saved. */
  protected abstract readonly endPoint: string;
  /** The form has a row for a number typed by hand: give it `isNumberedByHand`. */
  protected readonly acceptsManualNumber: boolean = false;
  /** The module that examines the kind. With it a new document is examined at once, where the user may do that. */
  protected readonly examineModuleCode?: DocumentModule;
  /** What the server calls the number: documents have a 单号, customers a 编号. */
  protected readonly numberName: string = '单号';

  private codeRule = 'MANUAL';

  protected get isNumberedByHand() {
    return this.codeRule === 'MANUAL';
  }

  /** What the form starts with where the caller gives nothing: from the login, the settings, the server. */
  protected abstract getDefaultValues(): Promise<Partial<Values>>;

  override async getInitialFormValues(): Promise<Partial<Values>> {
    this.codeRule = await RequestParamsUtils.getCodeRule(this.codeRuleKey);
    if (this.isNumberedByHand && !this.acceptsManualNumber) throw new Error(this.getRefusal());
    return {...(await this.getDefaultValues()), ...this.initialFormValues};
  }

  override getRequestParams(): RequestParams {
    return {endPoint: this.endPoint, params: {generateRule: this.codeRule}};
  }

  override getOperationOnNewDocument(): NewDocumentOperation | undefined {
    const {examineCode, endPoint} = getExamineOperationInfo(this.examineModuleCode ?? '') ?? {};
    // Administrators, too, examine at once only with the privilege.
    if (!endPoint || !examineCode || !OperationService.hasOperation(examineCode)) return undefined;
    return {
      name: t('business:operations.examine.name'),
      doOperation: (billId) =>
        createHTTPTask(endPoint, {loginType: 'OLD_BILL_EXAMINE', eventType: 'EXAM', billId}, 'get').promise,
    };
  }

  /** In Chinese for everybody: it is for the company's administrator. */
  private getRefusal() {
    const {documentName: name, numberName: number} = this;
    return `新增${name}功能不支持手工录入${number}模式！\n如果需要在手机上新增${name}，请联系管理员设置${name}为自动生成${number}`;
  }
}
