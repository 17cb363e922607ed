import {Platform} from 'react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {HTTPOptions} from '@/core/net/SimpleHTTPService';
import {isServersRefusal, TLHTTPService} from '@/core/net/TLHTTPService';
import type {LoginData, Permission, ServerInfo} from '@/core/state/LoginData';
import {getBaseURL, LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {leaveLogin, logoutHasFinished} from '@/core/state/logout';
import {stored} from '@/core/state/stored';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {TLTokenService} from '@/core/state/TLTokenService';
import {withoutNulls} from '@/core/util/recordValues';
import {StringUtils} from '@/core/util/StringUtils';
import {getSupportedLanguagesFromServerInfo} from '@/i18n/getSupportedLanguagesFromServerInfo';
import {Localization} from '@/i18n/Localization';
import {changeLanguage} from '@/i18n/LocalizationSetup';
import {t} from '@/i18n/translate';
import {loadCoreServices} from '../start/loadCoreServices';
import {checkIfHasNewerVersion, getPackageUrl, getServerVersionAndAppVersionCompareError} from './appVersion';
import {NoSameLoginError, TLInvalidLoginResponseDataError, TLInvalidServerError} from './loginErrors';

/** Where Android packages of the app are offered. */
export function getApp2Serv({app2Serv, host, port}: ServerInfo) {
  return app2Serv || `http://${host}:${port}`;
}

/** Everything that opens a login or changes it. What ends one is `leaveLogin`. */
export class LoginUtils {
  /** Newer and older servers answer at different paths: the first that answers counts. */
  static async verifyServer(host: string, port: string, options?: HTTPOptions): Promise<ServerInfo> {
    const ask = async (portPath: string, infoPath: string) => {
      const address = `http://${host}:${port}${portPath}`;
      const portTask = createHTTPTask<{port: string | number}>(address, undefined, 'get', undefined, options);
      const {port: port_app} = await portTask.promise;
      const apiAddress = `http://${host}:${port_app}${infoPath}`;
      const params = {ip: host, port};
      const info = await createHTTPTask<ServerInfo>(apiAddress, params, 'post', undefined, options).promise;
      return {...withoutNulls(info), host, port, port_app};
    };
    const newer = ask(ServerEndpoints.queryAppServerPort, ServerEndpoints.queryServerInfo);
    const older = ask(ServerEndpoints.queryAppServerPort_old, ServerEndpoints.queryServerInfo_old);
    try {
      return await Promise.race([newer.catch(() => older), older.catch(() => newer)]);
    } catch (error) {
      throw new TLInvalidServerError(StringUtils.errorToErrorMessage(error));
    }
  }

  /**
   * Leaves the app ready for use, all but the login status. A login that fails is closed again. `verified` is the
   * server that has just answered: if it is this one, it isn't asked again.
   */
  static async login(host: string, port: string, account: string, password: string, verified?: ServerInfo) {
    leaveLogin(); // the phone may still hold one that it could not restore at its start
    await logoutHasFinished();
    try {
      const isVerified = verified?.host === host && verified.port === port;
      const serverInfo = isVerified ? verified : await LoginUtils.verifyServer(host, port);
      await checkAppVersion(serverInfo);
      const loginData = await openLogin(serverInfo, account, password);
      await SystemConfigService.update();
      await loadCoreServices();
      await followServerLanguage();
      return loginData;
    } catch (error) {
      leaveLogin();
      throw error;
    }
  }

  /**
   * Gives the user who is logged in a new token, and what the server knows of them now: open screens don't notice.
   * Changed rights are left to the check at the next return to the app, which also loads what rests on them. `options`
   * are those of the search for the server.
   */
  static async renewLogin(
    host: string,
    port: string,
    account: string,
    password: string,
    options?: HTTPOptions,
  ) {
    const {session} = TLHTTPService;
    const serverInfo = await LoginUtils.verifyServer(host, port, options);
    await checkAppVersion(serverInfo);
    const answer = await askForLogin(serverInfo, account, password);
    const {loginData} = TLLoginDataService;
    if (answer.userId !== loginData?.userId || session !== TLHTTPService.session) {
      throw new NoSameLoginError(t('business:http_service.login_changed'));
    }
    TLHTTPService.renewToken(getBaseURL(serverInfo), answer.token);
    await keepToken(answer);
    const {permission, privilegeVersion} = loginData;
    await TLLoginDataService.update({...answer, token: '', serverInfo, permission, privilegeVersion});
  }

  /** Deletes the account on the server, and forgets it here. */
  static async logoff() {
    await createHTTPTask(ServerEndpoints.logoff, undefined, 'put').promise;
    await Promise.allSettled([stored.account.remove(), stored.password.remove()]);
    TLHTTPService.resetWithBaseURLAndToken(''); // there is nobody left to log out
    leaveLogin();
  }

  /**
   * Fetches the user's rights anew and loads everything that rests on them. A refusal ends the login, unless they are the
   * same as before.
   */
  static async updatePermission(privilegeVersion: LoginData['privilegeVersion']) {
    const {session} = TLHTTPService;
    const haveChanged = privilegeVersion !== LoginDataServiceUtils.getPrivilegeVersion();
    let isAnswered = false;
    try {
      const path = `${ServerEndpoints.queryPermission}/${encodeURIComponent(LoginDataServiceUtils.getUserName())}`;
      const sysCode = LoginDataServiceUtils.getSysCode();
      const permission = await createHTTPTask<Permission>(path, {sysCode}, 'get').promise;
      isAnswered = true;
      const {loginData} = TLLoginDataService;
      if (!loginData) throw new Error(t('business:login.errors.update_permission_fail'));
      await TLLoginDataService.update({...loginData, privilegeVersion, permission});
      await loadCoreServices();
    } catch (error) {
      const isSameLogin = session === TLHTTPService.session && TLLoginStatusService.status === 'login';
      // A lost answer says nothing about rights: those at hand stay, and the next check asks again.
      const isRefused = isAnswered || isServersRefusal(error);
      if (isSameLogin && haveChanged && isRefused) leaveLogin();
    }
  }

  static checkLoginResponseData({permission}: Partial<LoginData>) {
    const refusal = !permission
      ? t('business:login.errors.no_permission')
      : !permission.roles?.length
        ? t('business:login.errors.no_roles')
        : !permission.tallySets?.length && t('business:login.errors.no_tally_sets');
    return refusal ? new TLInvalidLoginResponseDataError(refusal) : undefined;
  }
}

async function checkAppVersion(serverInfo: ServerInfo) {
  const error = getServerVersionAndAppVersionCompareError(serverInfo.app2Code);
  if (!error) return;
  const downloadBase = getApp2Serv(serverInfo);
  error.apkUrl = getPackageUrl(downloadBase, error.compatibleVersion);
  if (Platform.OS === 'android') {
    // Without the list, the server's own version is offered: the user must hear of the versions all the same.
    const newer = await checkIfHasNewerVersion(error.compatibleVersion, downloadBase).catch(() => undefined);
    error.apkUrl = newer?.apkUrl ?? error.apkUrl;
    error.compatibleVersion = newer?.versionCode ?? error.compatibleVersion;
  }
  throw error;
}

function askForLogin(serverInfo: ServerInfo, username: string, password: string) {
  const {host, port, sysCode, app2Code: appCode} = serverInfo;
  const params = {username, password, host: `${host}:${port}`, sysCode, appCode, loginType: 'OLD'};
  const address = getBaseURL(serverInfo) + ServerEndpoints.login;
  return createHTTPTask<LoginData>(address, params, 'post', []).promise;
}

async function openLogin(serverInfo: ServerInfo, username: string, password: string) {
  const answer = await askForLogin(serverInfo, username, password);
  TLHTTPService.resetWithBaseURLAndToken(getBaseURL(serverInfo), answer.token);
  const refusal = LoginUtils.checkLoginResponseData(answer);
  if (refusal) throw refusal;
  const loginData = {...answer, token: '', serverInfo};
  await keepToken(answer);
  await TLLoginDataService.init(loginData);
  return loginData;
}

/**
 * The token's life counts from its receipt: phone and server may disagree about the time by days. If the server names
 * none, its refusal will tell.
 */
function keepToken({token, loginTime = 0, expireTime = 0}: LoginData) {
  const now = Date.now();
  const life = expireTime - loginTime;
  return TLTokenService.init(token, now, life > 0 ? now + life : Number.MAX_SAFE_INTEGER);
}

/** Keeps the user's language when the server speaks it, in whatever region. */
async function followServerLanguage() {
  const offered = getSupportedLanguagesFromServerInfo();
  const spoken = (tag: string) => tag.trim().split('-')[0];
  const isOffered = offered.some((tag) => spoken(tag) === spoken(Localization.language));
  if (!isOffered) await changeLanguage(offered[0] ?? 'zh-CN');
}
