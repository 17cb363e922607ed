import {GLANCE, TIME_TO_READ} from './successTimes';
import type {LoadingModalController} from './useLoadingModal';

type Work<Result> = {
  /** Shown while `run` runs. Without it `run` says itself what it does. */
  loading?: string;
  run: () => Promise<Result>;
  /** Shown for a moment when it has succeeded; without it the overlay just goes. A function words the result. */
  success?: string | ((result: Result) => string);
  /** The title above the failure's text. A function shows the failure itself, by its kind. */
  fail: string | ((error: unknown) => void);
  /** What comes next, once the overlay has gone after a success. */
  then?: (result: Result) => void;
  /** Offers a cancel button: aborts what `run` does, which then fails. */
  canceler?: () => void;
};

/**
 * The sequence of nearly every save and operation: waiting, the request, its success or failure, what comes next.
 * While it runs, another call for the same overlay is refused: the back key may have uncovered the button.
 */
export function runWithOverlay<Result>(overlay: LoadingModalController, work: Work<Result>) {
  if (overlay.isBusy) return overlay.refusePress();
  overlay.isBusy = true;
  overlay.showLoading(work.loading, work.canceler);
  void finish(overlay, work);
}

async function finish<Result>(overlay: LoadingModalController, {run, success, fail, then}: Work<Result>) {
  let result: Result;
  try {
    result = await run();
  } catch (error) {
    if (typeof fail === 'string') overlay.showFail(fail, error);
    else fail(error);
    return;
  } finally {
    overlay.isBusy = false;
  }
  const next = then && (() => then(result));
  const message = typeof success === 'function' ? success(result) : success;
  if (message) overlay.showSuccess(message, next, next ? TIME_TO_READ : GLANCE);
  else overlay.dismiss(next);
}
