import {t} from '@/i18n/translate';
import {LoginDataServiceUtils} from '../state/LoginDataServiceUtils';
import {StringUtils} from '../util/StringUtils';
import {SimpleHTTPError} from './SimpleHTTPService';
import {isServersRefusal} from './TLHTTPService';
import {TimeOut} from './withTimeLimit';

/** What has become of a request whose answer was lost. */
export type Outcome = 'done' | 'notDone' | 'unknown';

/** Undefined is what can't be told. */
export function outcomeOf(isDone: boolean | undefined): Outcome {
  if (isDone === undefined) return 'unknown';
  return isDone ? 'done' : 'notDone';
}

/** The server may have done what was asked, or may do it yet: nobody can tell. */
export class LostAnswer extends Error {}

/** Looks what has become of a request. It fails where the server can't be asked. The last try's failure may tell, too. */
type Look = (failure?: unknown) => Promise<Outcome>;

/**
 * Something that the server is to do once, however often the user has to press for it. Only a `SimpleHTTPError` is a
 * refusal: after any other failure the server may have done it all the same. Then the app looks, and once more before the
 * next try. Where that tells nothing, the user is asked to look.
 */
export class OneWrite {
  /** In milliseconds, between two looks. A server may still be at work on a request whose connection has broken. */
  static pauses = [1000, 3000];
  private static readonly named = new Map<string, OneWrite>();
  /** What a request without an answer has failed with. */
  private lost?: unknown;
  private isLeftToUser = false;
  private running?: Promise<void>;
  private doneAt = -Infinity;

  /** For what can be begun again on a new screen, as by scanning a sheet once more: the same name gives the same write. */
  static of(name: string) {
    const key = `${LoginDataServiceUtils.getUserUniqueId()} ${name}`;
    const write = OneWrite.named.get(key) ?? new OneWrite();
    OneWrite.named.set(key, write);
    return write;
  }

  /** `list` names the documents among which the user finds a new one. */
  constructor(private readonly list?: () => string) {}

  /** The server may be at work on it, or may have done it: it is on its way, or its answer was lost. */
  get isPending() {
    return Boolean(this.running || this.lost);
  }

  /** Who sends it while it is on its way waits for the same answer. */
  send(request: () => Promise<unknown>, look: Look) {
    this.running ??= this.sendOrFind(request, look)
      .then(() => void (this.doneAt = performance.now()))
      .finally(() => (this.running = undefined));
    return this.running;
  }

  /** Whether it has been done since then, as `performance.now` tells the time. Waits for what is on its way. */
  async isDoneSince(time: number) {
    await this.running?.catch(() => {});
    return this.doneAt > time;
  }

  private async sendOrFind(request: () => Promise<unknown>, look: Look) {
    const earlier = await this.lookForLost(look).catch(() => 'unseen' as const);
    if (earlier === 'done') return;
    if (earlier === 'unseen' || (earlier === 'unknown' && !this.isLeftToUser)) this.fail(this.lost, earlier);
    try {
      await request();
    } catch (error) {
      const isLost = !(error instanceof SimpleHTTPError);
      if (isLost) this.lost = error;
      if (!this.lost) throw error;
      // A refusal may only mean that an earlier try has come through late.
      const pauses = isLost ? OneWrite.pauses : [];
      const outcome = await lookFor(() => look(error), pauses).catch(() => 'unseen' as const);
      if (outcome !== 'done') this.fail(error, outcome);
    }
    this.lost = undefined;
  }

  /** What has become of a lost request by now. Once it is found to be done, the next one is something new. */
  async lookForLost(look: Look): Promise<Outcome> {
    const outcome = this.lost ? await lookUp(look) : 'notDone';
    if (outcome === 'done') this.lost = undefined;
    return outcome;
  }

  private fail(error: unknown, outcome: Exclude<Outcome, 'done'> | 'unseen'): never {
    this.isLeftToUser = outcome === 'unknown';
    if (error instanceof SimpleHTTPError) throw error;
    const values = {reason: StringUtils.errorToErrorMessage(error), list: this.list?.() ?? ''};
    const isUnderWay = outcome === 'notDone' && error instanceof TimeOut;
    const key = outcome === 'unknown' && values.list ? 'unknownInList' : isUnderWay ? 'underWay' : outcome;
    const message = t(`components:lost_answer.${key}`, values);
    throw outcome === 'notDone' && !isUnderWay
      ? new Error(message, {cause: error})
      : new LostAnswer(message, {cause: error});
  }
}

async function lookFor(look: Look, pauses: number[]) {
  let outcome = await lookUp(look);
  for (const pause of pauses) {
    if (outcome !== 'notDone') break;
    await new Promise((resolve) => setTimeout(resolve, pause));
    outcome = await lookUp(look);
  }
  return outcome;
}

/** The server's refusal tells nothing: the document may have gone, or the user may not see it. */
const lookUp = (look: Look) =>
  look().catch((error): Outcome => {
    if (isServersRefusal(error)) return 'unknown';
    throw error;
  });

/** Sends what nobody can look for. */
export const writeOnce = (request: () => Promise<unknown>) =>
  new OneWrite().send(request, async () => 'unknown');
