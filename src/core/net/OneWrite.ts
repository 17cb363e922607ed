import {t} from '@/i18n/translate';
import {StringUtils} from '../util/StringUtils';
import {SimpleHTTPError} from './SimpleHTTPService';

/** What has become of a request whose answer was lost. */
export type Outcome = 'done' | 'notDone' | 'unknown';

/** Undefined is what can't be told. */
export function outcomeOf(isDone: boolean | undefined): Outcome {
  if (isDone === undefined) return 'unknown';
  return isDone ? 'done' : 'notDone';
}

/** In milliseconds, between two looks. A server may still be at work on a request whose connection has broken. */
const PAUSES = [1000, 3000];

/**
 * Something that the server is to do once, however often the user has to press for it. Only a `SimpleHTTPError` is a
 * refusal: after any other failure the server may have done it all the same. Then the app looks, and once more before the
 * next try. Where that tells nothing, the user is asked to look.
 */
export class OneWrite {
  /** What a request without an answer has failed with. */
  private lost?: unknown;
  private isLeftToUser = false;

  /** `list` names the documents among which the user finds a new one. */
  constructor(private readonly list?: () => string) {}

  /** `look` fails where the server can't be asked. */
  async send(request: () => Promise<unknown>, look: () => Promise<Outcome>) {
    const lookUp = () => look().catch(unknownIfRefused);
    if (this.lost) {
      const outcome = await lookUp().catch((error) => this.fail(error, 'unseen'));
      if (outcome === 'unknown' && !this.isLeftToUser) this.fail(this.lost, outcome);
      if (outcome === 'done') return this.end();
    }
    try {
      await request();
    } catch (error) {
      const isLost = !(error instanceof SimpleHTTPError);
      if (isLost) this.lost = error;
      // A refusal may only mean that an earlier try has come through late.
      if (!this.lost) throw error;
      const outcome = await lookFor(lookUp, isLost ? PAUSES : []).catch(() => 'unseen' as const);
      if (outcome !== 'done') this.fail(error, outcome);
    }
    this.end();
  }

  private end() {
    this.lost = undefined;
  }

  private fail(error: unknown, outcome: Exclude<Outcome, 'done'> | 'unseen'): never {
    this.isLeftToUser = outcome === 'unknown';
    if (error instanceof SimpleHTTPError) throw error;
    const values = {reason: StringUtils.errorToErrorMessage(error), list: this.list?.() ?? ''};
    const key = outcome === 'unknown' && values.list ? 'unknownInList' : outcome;
    throw new Error(t(`components:lost_answer.${key}`, values), {cause: error});
  }
}

async function lookFor(lookUp: () => Promise<Outcome>, pauses: number[]) {
  let outcome = await lookUp();
  for (const pause of pauses) {
    if (outcome !== 'notDone') break;
    await new Promise((resolve) => setTimeout(resolve, pause));
    outcome = await lookUp();
  }
  return outcome;
}

/** The document may have gone, or the user may not see it. */
function unknownIfRefused(error: unknown): Outcome {
  if (error instanceof SimpleHTTPError) return 'unknown';
  throw error;
}

/** Sends what nobody can look for. */
export const writeOnce = (request: () => Promise<unknown>) =>
  new OneWrite().send(request, async () => 'unknown');
