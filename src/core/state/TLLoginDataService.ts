import {t} from '@/i18n/translate';
import type {LoginData} from './LoginData';
import {stored} from './stored';

/** Holds the login answer while a user is logged in, and keeps it for the next start. */
class LoginDataService {
  private held?: LoginData;

  get loginData() {
    return this.held;
  }

  init(data: LoginData) {
    return this.update(data);
  }

  async update(data: LoginData) {
    checkLoginData(data);
    await stored.loginResponseData.set(data);
    this.held = data;
  }

  async load() {
    this.held = await stored.loginResponseData.get();
  }

  async unload() {
    await stored.loginResponseData.remove();
    this.held = undefined;
  }
}

/** Refuses a record without what the app needs: better no login than an app that fails at every turn. */
function checkLoginData({userId, serverInfo, permission}: Partial<LoginData>) {
  if (!userId) throw new Error(t('business:login_data.user_id_required'));
  if (!serverInfo) throw new Error(t('business:login_data.server_info_required'));
  if (!permission) throw new Error(t('business:login_data.permission_required'));
  if (!permission.modules?.length) throw new Error(t('business:login_data.modules_required'));
  if (!permission.roles?.length) throw new Error(t('business:login_data.roles_required'));
  if (!permission.tallySets?.length) throw new Error(t('business:login_data.tally_sets_required'));
}

export const TLLoginDataService = new LoginDataService();
