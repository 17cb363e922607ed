import type {CodeRuleKey} from '@/core/state/CodeRuleKey';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {mergeParams} from '@/core/net/mergeParams';
import {OneWrite} from '@/core/net/OneWrite';
import type {Params} from '@/core/net/SimpleHTTPService';
import {OperationService} from '@/core/state/OperationService';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import {t} from '@/i18n/translate';
import type {Bill} from '../Bill';
import type {DocumentDetail} from '../details/DocumentDetail';
import {findOutcome} from '../details/findOutcome';
import {beginFrom, whenMadeFrom} from '../details/madeFrom';
import {refreshDocument} from '../details/refreshDocument';
import type {DocumentRecord} from '../DocumentRecord';
import type {RequestParams} from '../lists/DocumentList';
import {
  getExamineOperationInfo,
  getExamineRequest,
  type DocumentModule,
} from '../operations/examineOperations';
import {CreateDocument, type NewDocumentOperation} from './CreateDocument';
import type {NewDocumentForm} from './DocumentForm';

/**
 * Makes documents that get their number by the rule which the company has set for their kind. A kind gives the rule's
 * key, its form, and what that starts with.
 */
export abstract class CreateNumberedDocument<Values extends object = object> extends CreateDocument<Values> {
  protected abstract readonly codeRuleKey: CodeRuleKey;
  protected abstract readonly form: NewDocumentForm<Values>;
  /** The form has a row for a number typed by hand. */
  protected readonly acceptsManualNumber: boolean = false;
  /** The module that examines a new document at once, where the user may do that. Without it the document waits. */
  protected readonly examineModuleCode?: DocumentModule;
  /** What the user reads while that happens. */
  protected readonly examineName: string = t('business:operations.examine.name');
  /** What the server calls the number: documents have a 单号, customers a 编号. */
  protected readonly numberName: string = '单号';

  /** The document from which the new one is made. With a detail it is shown anew at the end. */
  source?: {document: DocumentRecord; detail?: DocumentDetail};

  /** The form as it was submitted last. */
  protected submitted?: Values;
  private codeRule = 'MANUAL';

  /** What the form starts with where the caller gives nothing: from the login, the settings, the server. */
  protected abstract getDefaultValues(): Promise<Partial<Values>>;

  override async getInitialFormValues(): Promise<Partial<Values>> {
    if (this.source) await whenMadeFrom(this.source.document);
    const [codeRule, defaults] = await Promise.all([
      RequestParamsUtils.getCodeRule(this.codeRuleKey),
      this.getDefaultValues(),
    ]);
    this.codeRule = codeRule;
    if (codeRule === 'MANUAL' && !this.acceptsManualNumber) throw new Error(this.getRefusal());
    return {...defaults, ...this.initialFormValues};
  }

  override getDocumentForm(values: Partial<Values>) {
    return this.form.getForm(values, this.codeRule === 'MANUAL');
  }

  override getSaveValues(values: Values) {
    this.submitted = values;
    return this.form.toSaveBody(values);
  }

  override getRequestParams(): RequestParams {
    return {endPoint: this.form.endPoint, params: {generateRule: this.codeRule}};
  }

  /** A number typed by hand may stand anywhere in the list, so it is looked for. */
  protected override getNewestRequests() {
    const {billCode} = {...this.submitted} as {billCode?: string};
    const searchKey = this.codeRule === 'MANUAL' ? billCode : undefined;
    return super
      .getNewestRequests()
      .map((request) => ({...request, params: mergeParams(request.params, {searchKey})}));
  }

  override getDocumentDetail() {
    return this.form.getDetail?.();
  }

  override getOperationOnNewDocument(): NewDocumentOperation | undefined {
    const {examineModuleCode: module, examineName: name} = this;
    if (!module) return undefined;
    // Administrators, too, examine at once only with the privilege.
    if (!OperationService.hasOperation(getExamineOperationInfo(module).examineCode)) return undefined;
    return {name, doOperation: (billId) => this.examineNewDocument(module, billId)};
  }

  override onBegin(work: Promise<unknown>) {
    if (this.source) beginFrom(this.source.document, work);
  }

  override onEnd() {
    if (this.source?.detail) void refreshDocument(this.source.detail, this.source.document);
  }

  /** Payments and expenses pass the account as `more`. A kind can also do here what is due after the examination. */
  protected async examineNewDocument(module: DocumentModule, billId: number, more?: Params) {
    const {endPoint, params, method} = getExamineRequest(module, 'EXAM', billId);
    const detail = this.form.getDetail?.() as DocumentDetail<Bill> | undefined;
    const bill = {id: billId, billCode: '', documentKey: ''};
    await new OneWrite().send(
      () => createHTTPTask(endPoint, mergeParams(params, more), method).promise,
      () => findOutcome(detail, bill, ({examined}) => (examined ? examined === 'Y' : undefined)),
    );
  }

  /** In Chinese for everybody: it is for the company's administrator. */
  private getRefusal() {
    const {documentName: name, numberName: number} = this;
    return `新增${name}功能不支持手工录入${number}模式！\n如果需要在手机上新增${name}，请联系管理员设置${name}为自动生成${number}`;
  }
}
