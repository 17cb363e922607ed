import {t} from '@/i18n/translate';

/**
 * Aborts the work when it takes longer than the given milliseconds; 0 waits for ever. The error then says so, as it
 * does when the caller aborts, whatever the work itself throws.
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
    return await work(abort.signal);
  } catch (error) {
    if (timedOut) throw new Error(t('business:http_service.request_timeout'));
    throw abort.signal.aborted ? new Error(t('business:errors.cancelled')) : error;
  } finally {
    clearTimeout(timer);
  }
}
