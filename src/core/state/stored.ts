import type {TokenInfo} from './TLTokenService';
import type {CustomData} from './TLCustomDataService';
import type {LoginData} from './LoginData';
import type {Department} from './TLMyDepartmentService';
import type {SystemConfig} from './SystemConfigService';
import type {TallySetSetting} from './TLTallySetService';
import {plainStore} from './plainStore';
import {secureStore} from './secureStore';
import {StorageKeys} from './StorageKeys';
import {asFlag, asList, asOneOf, asRecord, asText, StoredValue, type Codec} from './StoredValue';

export type ServerAddress = {host: string; port: string};

const keyItself = (key: string) => () => key;
const ofUser = (key: string) => (userKey: string) => userKey + key;
const ofUserAndRole = (key: string) => (userKey: string, roleCode: string) => userKey + roleCode + key;

const secure = <Value>(codec: Codec<Value>, key: string) =>
  new StoredValue(secureStore, codec, keyItself(key));
const plain = <Value>(codec: Codec<Value>, key: string) => new StoredValue(plainStore, codec, keyItself(key));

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
  loginResponseData: plain(asRecord<LoginData>(), StorageKeys.loginResponseData),
  languageCode: plain(asText, StorageKeys.languageCode),
  isFollowSystemColorScheme: plain(asFlag, StorageKeys.isFollowSystemColorScheme),
  customColorScheme: plain(asOneOf('light', 'dark'), StorageKeys.customColorScheme),

  systemConfig: new StoredValue(plainStore, asRecord<SystemConfig>(), ofUser(StorageKeys.systemConfig)),
  customData: new StoredValue(plainStore, asRecord<CustomData>(), ofUser(StorageKeys.customData)),
  myDepartment: new StoredValue(plainStore, asRecord<Department>(), ofUser(StorageKeys.myDepartment)),
  activeRole: new StoredValue(plainStore, asText, ofUser(StorageKeys.activeRole)),
  tallySetSettings: new StoredValue(
    plainStore,
    asList<TallySetSetting>(),
    ofUser(StorageKeys.tallySetSettings),
  ),
  workbenchFavoriteModule: new StoredValue(
    plainStore,
    asList<string>(),
    ofUser(StorageKeys.workbenchFavoriteModule),
  ),
  homeChartModule: new StoredValue(plainStore, asList<string>(), ofUserAndRole(StorageKeys.homeChartModule)),
  homeFavoriteModule: new StoredValue(
    plainStore,
    asList<string>(),
    ofUserAndRole(StorageKeys.homeFavoriteModule),
  ),
  homeInterestModule: new StoredValue(
    plainStore,
    asList<string>(),
    ofUserAndRole(StorageKeys.homeInterestModule),
  ),
};
