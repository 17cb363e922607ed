import {t} from '@/i18n/translate';

/** Somebody has waited too long. Who was asked may still be at work on it. */
export class TimeOut extends Error {}

/**
 * Aborts the work when it takes longer than the given milliseconds; 0 waits for ever. The error then says so, as it
 * does when the caller aborts, whatever the work itself throws or gives: on Android, an aborted answer just ends.
 */
export async function withTimeLimit<Result>(
  milliseconds: number,
  abort: AbortController,
  work: (signal: AbortSignal) => Promise<Result>,
) {
  let timedOut = false;
  const giveUp = () => {
    timedOut = true;
    abort.abort();
  };
  const timer = milliseconds > 0 ? setTimeout(giveUp, milliseconds) : undefined;
  try {
    const result = await work(abort.signal);
    if (abort.signal.aborted) throw new Error();
    return result;
  } catch (error) {
    if (timedOut) throw new TimeOut(t('business:http_service.request_timeout'));
    throw abort.signal.aborted ? new Error(t('business:errors.cancelled')) : error;
  } finally {
    clearTimeout(timer);
  }
}
