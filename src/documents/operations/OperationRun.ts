import {TLHTTPService} from '@/core/net/TLHTTPService';
import {
  NotificationDocumentOperationFinish,
  NotificationDocumentOperationSuccess,
} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import {GLANCE, TIME_TO_READ} from '@/ui/modals/successTimes';
import type {LoadingModalController} from '@/ui/modals/useLoadingModal';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentOperationViewProps} from './DocumentOperation';
import type {DocumentOperationSendRequest} from './DocumentOperationSendRequest';

export type OperationRunProps<Row extends object> = DocumentOperationViewProps<Row> & {
  operation: DocumentOperationSendRequest<Row>;
};

/** One press of an operation: a question where there is need, one request after another, and what came of them. */
export class OperationRun<Row extends object> {
  private readonly valid: DocumentRecord<Row>[];
  private readonly successTargets: DocumentRecord<Row>[] = [];
  private readonly failTargets: DocumentRecord<Row>[] = [];
  /** Why documents failed: without an answer one may be done all the same. */
  private readonly errors: unknown[] = [];
  private isCancelled = false;
  /** For the placeholders of all messages. */
  private readonly values;

  constructor(
    private readonly overlay: LoadingModalController,
    private readonly props: OperationRunProps<Row>,
  ) {
    const {operation, targets, documentName} = props;
    this.valid = targets.filter((target) => operation.isValid(target));
    const count = this.valid.length;
    this.values = {operation: operation.name, documentName, total: targets.length, validCount: count, count};
  }

  async run() {
    if (!this.valid.length) {
      await this.refuse();
    } else if (await this.isConfirmed()) {
      await this.sendRequests();
      await this.tellOutcome();
    }
    this.overlay.dismiss();
    await this.overlay.whenClosed();
    const {operation, targets, onRequestClose} = this.props;
    const {valid, successTargets, failTargets} = this;
    NotificationService.send(
      new NotificationDocumentOperationFinish(operation.type, successTargets, failTargets),
    );
    const sentCount = successTargets.length + failTargets.length;
    const waiting = new Set(sentCount ? [...failTargets, ...valid.slice(sentCount)] : targets);
    onRequestClose(targets.filter((target) => !waiting.has(target)));
  }

  private refuse() {
    const {values} = this;
    const {operation, targets} = this.props;
    if (!targets.length) {
      return this.fail(
        t('components:document_operation.notice'),
        t('components:document_operation.please_select', values),
      );
    }
    if (targets.length === 1) {
      return this.fail(
        t('components:document_operation.fail', values),
        t('components:document_operation.not_allowed', values),
      );
    }
    return this.fail(
      t('components:document_operation.no_valid_targets', values),
      operation.noValidTargetsMessage ?? t('components:document_operation.no_valid_targets_message', values),
    );
  }

  /** Several documents are always asked about, one only where the operation warns. */
  private async isConfirmed() {
    const {valid, values} = this;
    const {alert} = this.props.operation;
    if (valid.length === 1) {
      return !alert || this.ask(t('components:document_operation.confirm', values), alert);
    }
    const question =
      valid.length === this.props.targets.length
        ? t('components:document_operation.all_valid', values)
        : t('components:document_operation.some_valid', values);
    return this.ask(
      t('components:document_operation.confirm_multiple', values),
      alert ? `${question}\n${alert}` : question,
    );
  }

  private async sendRequests() {
    const {operation, documentDetail} = this.props;
    const {session} = TLHTTPService;
    /** Then the server refuses the others, or would do them in the name of the next user. */
    const isLoginOver = () => TLLoginStatusService.status === 'offline' || session !== TLHTTPService.session;
    for (const [index, target] of this.valid.entries()) {
      if (this.isCancelled || isLoginOver()) break;
      this.showProgress(index + 1);
      const updated = await operation.sendRequest(target, documentDetail).catch((error) => {
        this.errors.push(error);
      });
      if (updated) this.successTargets.push(updated);
      else this.failTargets.push(target);
    }
    // Only now: a list that gets shorter asks for its next page, and the server must not take more out of it meanwhile.
    for (const updated of this.successTargets) {
      NotificationService.send(new NotificationDocumentOperationSuccess(operation.type, updated));
    }
  }

  /** Cancelling waits for the request on its way: the server may have accepted it already. */
  private showProgress(place: number) {
    const {overlay, valid, values} = this;
    const wait = () => overlay.showLoading(t('components:document_operation.processing', values));
    if (valid.length === 1) {
      wait();
      return;
    }
    const text = t('components:document_operation.processing_multiple', values);
    overlay.showProgress((place / valid.length) * 100, text, () => {
      this.isCancelled = true;
      wait();
    });
  }

  private async tellOutcome() {
    const {valid, values} = this;
    const count = valid.length;
    const successCount = this.successTargets.length;
    const failCount = this.failTargets.length;
    if (successCount + failCount < count) {
      if (!successCount) return;
      await this.fail(
        t('components:document_operation.canceled'),
        this.withReasons(
          t('components:document_operation.partially_completed', {...values, count: successCount}),
        ),
      );
    } else if (!failCount) {
      await this.succeed(
        count === 1
          ? t('components:document_operation.success', values)
          : t('components:document_operation.multiple_success', values),
      );
    } else if (count === 1) {
      await this.fail(t('components:document_operation.fail', values), this.errors[0]);
    } else if (!successCount) {
      await this.fail(
        t('components:document_operation.all_failed', values),
        this.withReasons(t('components:document_operation.all_failed_message', values)),
      );
    } else {
      await this.fail(
        t('components:document_operation.partially_failed', {...values, count: failCount}),
        this.withReasons(
          t('components:document_operation.partially_failed_message', {
            ...values,
            total: count,
            successCount,
            failCount,
          }),
        ),
      );
    }
  }

  /** Each reason once. */
  private withReasons(message: string) {
    const reasons = this.errors.map((error) => StringUtils.errorToErrorMessage(error));
    return [...new Set([message, ...reasons])].join('\n');
  }

  private ask(title: string, message: string) {
    return new Promise<boolean>((answer) =>
      this.overlay.showDialog(
        title,
        message,
        () => answer(true),
        () => answer(false),
      ),
    );
  }

  private succeed(title: string) {
    const {operation, isInDetail} = this.props;
    const closesScreen = isInDetail && operation.type === 'delete';
    this.overlay.showSuccess(title, undefined, closesScreen ? TIME_TO_READ : GLANCE);
    return this.overlay.whenClosed();
  }

  private fail(title: string, reason: unknown) {
    this.overlay.showFail(title, reason);
    return this.overlay.whenClosed();
  }
}
