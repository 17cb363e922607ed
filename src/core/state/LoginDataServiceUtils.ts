import {md5} from 'js-md5';
import type {ServerInfo} from './LoginData';
import {TLLoginDataService} from './TLLoginDataService';

/** The address of the server's API. */
export function getBaseURL({host, port_app}: ServerInfo) {
  return `http://${host}:${port_app}`;
}

/** Reads the login data; without a login, or where a field is empty, each gives a fixed default. */
export class LoginDataServiceUtils {
  /** Begins the key of everything that the phone keeps for one user of one server. */
  static getUserUniqueId() {
    const {userId, serverInfo} = TLLoginDataService.loginData ?? {};
    if (!serverInfo || !userId) return 'TLDefaultUserUniqueId';
    return md5(`${serverInfo.host}:${serverInfo.port}?userId=${userId}`);
  }

  static getLoginTime = () => TLLoginDataService.loginData?.loginTime || 0;
  static getExpireTime = () => TLLoginDataService.loginData?.expireTime || 0;
  static getPrivilegeVersion = () => TLLoginDataService.loginData?.privilegeVersion;

  static getUserId = () => TLLoginDataService.loginData?.userId || 0;
  static getUserName = () => TLLoginDataService.loginData?.userName || '';
  static getStafferId = () => TLLoginDataService.loginData?.stafferId || 0;
  static getStafferName = () => TLLoginDataService.loginData?.stafferName || '';

  static getStaffer() {
    const {stafferId, stafferName} = TLLoginDataService.loginData ?? {};
    return stafferId && stafferName ? {stafferId, stafferName} : undefined;
  }

  static getDepartment() {
    const {departmentName, departmentId} = TLLoginDataService.loginData ?? {};
    return {label: departmentName || '', value: departmentId || -1};
  }

  static getServerInfo = () => TLLoginDataService.loginData?.serverInfo;
  static getSysCode = () => LoginDataServiceUtils.getServerInfo()?.sysCode;
  static getApp2EvalUrl = () => LoginDataServiceUtils.getServerInfo()?.app2EvalUrl || '';
  static getEnterpriseName = () => LoginDataServiceUtils.getServerInfo()?.enteName || '';
  static hasJf = () => LoginDataServiceUtils.getServerInfo()?.hasJf === 'Y';
  static getDataRealTimeEnabled = () => LoginDataServiceUtils.getServerInfo()?.dataRealTimeEnabled ?? false;
  static getMapLimiMax = () => LoginDataServiceUtils.getServerInfo()?.mapLimiMax || 0;
  /** The edition "vey" hands out no tasks by itself. */
  static getHasFlowAuto = () => LoginDataServiceUtils.getSysCode() !== 'vey';

  static getApiServerUrl() {
    const serverInfo = LoginDataServiceUtils.getServerInfo();
    return serverInfo ? getBaseURL(serverInfo) : '';
  }

  static getFileServerUrl() {
    const serverInfo = LoginDataServiceUtils.getServerInfo();
    return serverInfo ? `http://${serverInfo.host}:${serverInfo.port}` : '';
  }

  /** The full address of a document's file; some paths come with one. */
  static getFileUri(path?: string) {
    if (path?.startsWith('http')) return path;
    const server = LoginDataServiceUtils.getFileServerUrl();
    return path && server ? server + path : undefined;
  }

  static getAvatarUrl() {
    const avatar = TLLoginDataService.loginData?.avatar;
    const server = LoginDataServiceUtils.getFileServerUrl();
    return avatar && server ? server + avatar : '';
  }

  static getAllModules = () => TLLoginDataService.loginData?.permission.modules ?? [];
  static getRoles = () => TLLoginDataService.loginData?.permission.roles ?? [];
  static getTallySet = () => TLLoginDataService.loginData?.permission.tallySets ?? [];
  static getAllOperations = () => TLLoginDataService.loginData?.permission.operations ?? [];
  static getAllEnableOperations = () =>
    LoginDataServiceUtils.getAllOperations().filter(({enabled}) => enabled === 'Y');
  static getWorkCenters = () => TLLoginDataService.loginData?.permission.workCenters ?? [];
}
