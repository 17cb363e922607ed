/**
 * The names of everything the app keeps on the phone. Installed apps hold values under them: never rename one.
 * Keys of one user begin with the user key (`LoginDataServiceUtils.getUserUniqueId`).
 */
export const StorageKeys = {
  host: 'cache-host',
  port: 'cache-port',
  account: 'cache-account',
  password: 'cache-password',
  serverVersion: 'cache-server-version',
  canRememberAccount: 'cache-can-remember-account',
  isCheckPrivacyAgreement: 'is-check-user-agreement',
  historyServers: 'history-servers',
  showPrivacyAgreementModal: 'show-privacy-agreement-modal',
  loginResponseData: 'loginResponseData',
  token: 'token',
  stafferPickHistory: 'stafferPickHistory',
  homeSearchHistory: 'homeSearchHistory',
  customData: 'customData',
  homeChartModule: 'homeChartModule',
  homeFavoriteModule: 'homeFavoriteModule',
  homeInterestModule: 'homeInterestModule',
  myDepartment: 'myDepartment',
  activeRole: 'activeRole',
  tallySetSettings: 'tallySetSettings',
  workbenchFavoriteModule: 'workbenchFavoriteModule',
  isFollowSystemColorScheme: 'isFollowSystemColorScheme',
  customColorScheme: 'customColorScheme',
  systemConfig: 'systemConfig',
  DeliveryPointSortingType: 'DeliveryPointSortingType',
  newVersionTips: 'newVersionTips',
  languageCode: 'languageCode',
} as const;
