import {useEffect} from 'react';
import {TLHTTPService} from '@/core/net/TLHTTPService';
import {setLoginRenewal} from '@/core/net/withLogin';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {TLLoginStatusService, type LoginStatus} from '@/core/state/TLLoginStatusService';
import {TLTokenService} from '@/core/state/TLTokenService';
import {setUpLocalization} from '@/i18n/LocalizationSetup';
import {loadIconFont} from '@/ui/icons/iconFont';
import {logInSilently} from '../expiry/logInAgain';
import {forgetOldInstallation} from '../login/savedLogin';
import {loadRooms} from '../navigators/AppStackNavigator';
import {loadCoreServices} from './loadCoreServices';

/** Restores the stored login, or ends at the login screen. The status that it sets brings the first screen. */
export async function startUp() {
  await Promise.all([setUpLocalization(), loadIconFont()]);
  TLLoginStatusService.status = await restoreLogin().catch(() => 'logout' as const);
  if (TLLoginStatusService.status === 'logout') return;
  SystemConfigService.update().catch(() => {}); // the stored settings serve until then
}

async function restoreLogin(): Promise<LoginStatus> {
  await TLLoginDataService.load();
  if (!TLLoginDataService.loginData) {
    await forgetOldInstallation();
    return 'logout';
  }
  await TLTokenService.load();
  TLHTTPService.resetWithBaseURLAndToken(LoginDataServiceUtils.getApiServerUrl(), TLTokenService.token);
  await loadRooms();
  await loadCoreServices();
  return TLTokenService.getStatus() === 'expired' ? 'invalidToken' : 'login';
}

/** Runs once, after the app's first drawing. */
export function useAppStartUp() {
  useEffect(() => {
    setLoginRenewal(logInSilently);
    void startUp();
  }, []);
}
