import {useState} from 'react';
import {createServiceHook} from '@/core/state/createServiceHook';
import {LostAnswer} from '@/core/net/OneWrite';
import {StatefulService} from '@/core/state/StatefulService';
import {StringUtils} from '@/core/util/StringUtils';
import {t} from '@/i18n/translate';
import {DOUBLE_TAP} from '../doubleTap';
import {ToastService} from '../toasts/ToastService';
import {TIME_TO_READ} from './successTimes';

type Callback = () => void;

export type LoadingModalStatus = 'loading' | 'progress' | 'success' | 'dialog' | 'fail' | 'message';

export type LoadingModalContent = {
  visible: boolean;
  status: LoadingModalStatus;
  title?: string;
  desc?: string;
  /** Per cent. */
  progress?: number;
  onConfirm?: Callback;
  onCancel?: Callback;
  onDismiss?: Callback;
};

export const isWork = (status: LoadingModalStatus) => status === 'loading' || status === 'progress';

/**
 * What a screen tells its overlay to show: waiting, a result or a question. The next content takes the place of the
 * last one, callbacks and all. `onDismiss` runs once when the overlay has gone.
 */
export class LoadingModalController extends StatefulService<LoadingModalContent> {
  /** Set while work runs behind it: a second press is then refused. */
  isBusy = false;
  private workStart = 0;
  private window: 'gone' | 'closed' | 'open' | undefined;
  private waiting: Callback[] = [];

  constructor() {
    super({visible: false, status: 'dialog'});
  }

  get content() {
    return this.state;
  }

  /** The user has left the screen. */
  get isGone() {
    return this.window === 'gone';
  }

  /**
   * The second tap of a double tap lands on the overlay that the first one opened: it must neither cancel the work nor
   * close its success unread.
   */
  get hasJustBegun() {
    const {status} = this.state;
    return (isWork(status) || status === 'success') && performance.now() - this.workStart < DOUBLE_TAP;
  }

  /** For the overlay alone: the screen itself isn't drawn again when the content changes. */
  useContent = createServiceHook(this, 'changed', () => this.state);

  showMessage = (title?: string, desc?: string, onDismiss?: Callback) =>
    this.show({status: 'message', title, desc, onDismiss});

  showDialog = (
    title?: string,
    desc?: string,
    onConfirm?: Callback,
    onCancel?: Callback,
    onDismiss?: Callback,
  ) => this.show({status: 'dialog', title, desc, onConfirm, onCancel, onDismiss});

  showLoading = (title?: string, onCancel?: Callback) => this.show({status: 'loading', title, onCancel});

  showProgress = (progress: number, title?: string, onCancel?: Callback) =>
    this.show({status: 'progress', progress, title, onCancel});

  showFail = (failTitle?: string, error?: unknown, onDismiss?: Callback) => {
    const title = error instanceof LostAnswer ? t('components:lost_answer.title') : failTitle;
    const desc = error === undefined ? undefined : StringUtils.errorToErrorMessage(error);
    this.show({status: 'fail', title, desc, onDismiss});
    // The user has left the screen while it worked, and would never hear of it.
    if (this.isGone) ToastService.showError(StringUtils.join(': ', title, desc));
  };

  showSuccess = (title?: string, onDismiss?: Callback, hideAfterMs = TIME_TO_READ) => {
    this.show({status: 'success', title, onDismiss});
    if (this.isGone && title) {
      ToastService.show({message: title, type: 'success', duration: 1500, placement: 'top'});
    }
    const shown = this.state;
    setTimeout(() => {
      if (this.state === shown) this.onClose(); // a failure shown since then waits for its answer
    }, hideAfterMs);
  };

  /** For a press while work runs. Once the back key has uncovered the screen, the user may have changed something there. */
  refusePress = () => {
    const {visible, status} = this.state;
    if (visible || !isWork(status)) return; // a double tap, or the screen is closing
    const message = t('components:loading_modal.still_at_work');
    ToastService.show({message, type: 'warning', duration: 3000, placement: 'top'});
  };

  /** Hides the overlay; what the callback opens finds it gone. */
  dismiss = (onDismiss?: Callback) => {
    this.state = {...this.state, visible: false, onDismiss};
    this.afterClosing();
  };

  onClose = () => this.dismiss(this.state.onDismiss);

  /** Waits until the user has done with what is shown: the overlay has closed, or the screen has gone. */
  whenClosed = () =>
    new Promise<void>((resolve) => {
      this.waiting.push(resolve);
      this.afterClosing();
    });

  /** The overlay reports its window: "gone" once the screen has gone, whose callbacks then never run. */
  setWindow(window: 'gone' | 'closed' | 'open') {
    this.window = window;
    // React may take a new screen away and put it back at once.
    if (window === 'gone') queueMicrotask(() => this.afterClosing());
    else this.afterClosing();
  }

  private show(content: Omit<LoadingModalContent, 'visible'>) {
    const {visible, status} = this.state;
    if (!visible || !isWork(status)) this.workStart = performance.now();
    this.state = {...content, visible: true};
  }

  private afterClosing() {
    const {visible, onDismiss} = this.state;
    const isClosed = !visible && this.window === 'closed';
    if (!isClosed && !this.isGone) return;
    if (isClosed && onDismiss) {
      this.state = {...this.state, onDismiss: undefined};
      onDismiss();
    }
    for (const resolve of this.waiting.splice(0)) resolve();
  }
}

/** The controller of a screen's overlay: the same one as long as the screen lives. */
export function useLoadingModal() {
  const [controller] = useState(() => new LoadingModalController());
  return controller;
}
