import {randomUUID} from 'node:crypto';
import {Refusal} from '../answers';
import type {Account} from './people';

type Session = {account: Account; expireTime: number; ended?: [chinese: string, english: string]};

/** The logins: one for each account. */
export class Sessions {
  private readonly sessions = new Map<string, Session>();

  open(account: Account, life: number) {
    this.end(
      ({account: other}) => other === account,
      '您的账号已在其他设备登录',
      'Your account has logged in elsewhere',
    );
    // Never a counter: after a reset an old token must not open someone else's login.
    const token = randomUUID();
    const loginTime = Date.now();
    const expireTime = loginTime + life;
    this.sessions.set(token, {account, expireTime});
    return {token, loginTime, expireTime};
  }

  /** The account behind a token, or a refusal that tells the app why its login is over. */
  accountOf(token: string) {
    const session = this.sessions.get(token);
    if (session?.ended) throw new Refusal(...session.ended, 10002, 401);
    if (!session || session.expireTime <= Date.now()) {
      throw new Refusal('登录已失效，请重新登录', 'Your login is no longer valid', 401, 401);
    }
    return session.account;
  }

  close(account: Account) {
    for (const [token, session] of this.sessions) {
      if (session.account === account) this.sessions.delete(token);
    }
  }

  /** Lets all logins expire now, whatever the phones believe. */
  expire() {
    for (const session of this.sessions.values()) session.expireTime = 0;
  }

  restart() {
    this.end(() => true, '服务器已重启，请重新登录', 'The server has restarted');
  }

  private end(isMeant: (session: Session) => boolean, ...words: [chinese: string, english: string]) {
    for (const session of this.sessions.values()) {
      if (isMeant(session)) session.ended ??= words;
    }
  }
}
