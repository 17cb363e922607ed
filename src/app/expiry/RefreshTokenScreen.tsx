import {useQueryClient} from '@tanstack/react-query';
import {useEffect, useRef} from 'react';
import {TLLoginStatusService} from '@/core/state/TLLoginStatusService';
import {t} from '@/i18n/translate';
import {SimpleScreenLoadingView} from '@/ui/SimpleScreenLoadingView';
import {BlankScreen} from './BlankScreen';
import {LoginUtils} from '../login/LoginUtils';
import {useStoredLogin} from './useStoredLogin';

/** Shown when the token has expired: logs in again by itself, or gives up and leads to the login screen. */
export function RefreshTokenScreen() {
  const client = useQueryClient();
  const logInAgain = useStoredLogin(() => t('screens:refresh_token.login_info_not_found'));
  const hasStarted = useRef(false);
  useEffect(() => {
    if (hasStarted.current) return;
    hasStarted.current = true;
    logInAgain().then(
      () => (TLLoginStatusService.status = 'login'),
      async () => {
        await LoginUtils.logout(client);
        TLLoginStatusService.status = 'logout';
      },
    );
  }, [client, logInAgain]);
  return (
    <BlankScreen>
      <SimpleScreenLoadingView />
    </BlankScreen>
  );
}
