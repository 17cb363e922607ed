import type {TokenInfo} from './TLTokenService';
import type {CustomData} from './TLCustomDataService';
import type {LoginData} from './LoginData';
import type {StafferRecord} from './referenceLists';
import type {Department} from './TLMyDepartmentService';
import type {SystemConfig} from './SystemConfigService';
import type {TallySetSetting} from './TLTallySetService';
import {loginStore, plainStore, strictStore} from './plainStore';
import {secureStore} from './secureStore';
import {StorageKeys} from './StorageKeys';
import {asFlag, asList, asOneOf, asRecord, asText, StoredValue, type Codec} from './StoredValue';

export type ServerAddress = {host: string; port: string};

const secure = <Value>(codec: Codec<Value>, key: string) => new StoredValue(secureStore, codec, () => key);
const plain = <Value>(codec: Codec<Value>, key: string) => new StoredValue(plainStore, codec, () => key);
const ofUser = <Value>(codec: Codec<Value>, key: string) =>
  new StoredValue(plainStore, codec, (userKey: string) => userKey + key);
const savedByUser = <Value>(codec: Codec<Value>, key: string) =>
  new StoredValue(strictStore, codec, (userKey: string) => userKey + key);
const savedForRole = <Value>(codec: Codec<Value>, key: string) =>
  new StoredValue(strictStore, codec, (userKey: string, roleCode: string) => userKey + roleCode + key);

/** Everything the phone keeps, each value with its store, its form and its key. */
export const stored = {
  host: secure(asText, StorageKeys.host),
  port: secure(asText, StorageKeys.port),
  account: secure(asText, StorageKeys.account),
  password: secure(asText, StorageKeys.password),
  historyServers: secure(asList<ServerAddress>(), StorageKeys.historyServers),
  token: secure(asRecord<TokenInfo>(), StorageKeys.token),

  serverVersion: new StoredValue(
    plainStore,
    asText,
    (host: string, port: string) => `${host}:${port}/${StorageKeys.serverVersion}`,
  ),
  canRememberAccount: plain(asFlag, StorageKeys.canRememberAccount),
  isCheckPrivacyAgreement: plain(asFlag, StorageKeys.isCheckPrivacyAgreement),
  showPrivacyAgreementModal: plain(asFlag, StorageKeys.showPrivacyAgreementModal),
  loginResponseData: new StoredValue(loginStore, asRecord<LoginData>(), () => StorageKeys.loginResponseData),
  languageCode: plain(asText, StorageKeys.languageCode),
  homeSearchHistory: plain(asList<string>(), StorageKeys.homeSearchHistory),
  newVersionTips: new StoredValue(
    plainStore,
    asText,
    (tipsVersion: string) => `${tipsVersion}_${StorageKeys.newVersionTips}`,
  ),
  isFollowSystemColorScheme: plain(asFlag, StorageKeys.isFollowSystemColorScheme),
  customColorScheme: plain(asOneOf('light', 'dark'), StorageKeys.customColorScheme),

  systemConfig: ofUser(asRecord<SystemConfig>(), StorageKeys.systemConfig),
  customData: ofUser(asRecord<CustomData>(), StorageKeys.customData),
  myDepartment: ofUser(asRecord<Department>(), StorageKeys.myDepartment),
  activeRole: ofUser(asText, StorageKeys.activeRole),
  tallySetSettings: savedByUser(asList<TallySetSetting>(), StorageKeys.tallySetSettings),
  workbenchFavoriteModule: savedByUser(asList<string>(), StorageKeys.workbenchFavoriteModule),
  stafferPickHistory: new StoredValue(
    plainStore,
    asList<StafferRecord>(),
    (userKey: string) => `${userKey}_${StorageKeys.stafferPickHistory}`,
  ),
  deliveryPointSortingType: new StoredValue(
    plainStore,
    asOneOf('JH', 'DH'),
    (routeId: string, userKey: string) => `${routeId}_${userKey}_${StorageKeys.DeliveryPointSortingType}`,
  ),
  homeChartModule: savedForRole(asList<string>(), StorageKeys.homeChartModule),
  homeFavoriteModule: savedForRole(asList<string>(), StorageKeys.homeFavoriteModule),
  homeInterestModule: savedForRole(asList<string>(), StorageKeys.homeInterestModule),
};
