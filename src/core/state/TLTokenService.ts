import {t} from '@/i18n/translate';
import {stored} from './stored';

/** Times in milliseconds since the epoch. */
export type TokenInfo = {token: string; expiredTime: number; createdTime: number};
export type TokenStatus = 'expired' | 'ok' | 'needRefresh';

/** Keeps the server's login token and judges how fresh it is. There is no refreshing: one logs in again. */
class TokenService {
  private info?: TokenInfo;

  get token() {
    return this.info?.token;
  }

  async init(token: string, createdTime: number, expiredTime: number) {
    this.info = undefined;
    const info = {token, expiredTime, createdTime};
    await stored.token.set(info);
    this.info = info;
  }

  async load() {
    const info = await stored.token.get();
    if (!info) throw new Error(t('business:token_service.token_not_exist'));
    this.info = info;
  }

  getStatus(): TokenStatus | undefined {
    if (!this.info) return undefined;
    const {expiredTime, createdTime} = this.info;
    const remaining = expiredTime - Date.now();
    if (remaining <= 0) return 'expired';
    return remaining > Math.ceil((expiredTime - createdTime) / 2) ? 'ok' : 'needRefresh';
  }
}

export const TLTokenService = new TokenService();
