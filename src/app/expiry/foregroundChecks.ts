import {useEffect} from 'react';
import {AppState} from 'react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {LoginData} from '@/core/state/LoginData';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {WorkQueue} from '@/core/util/WorkQueue';
import {LoginUtils} from '../login/LoginUtils';

/** Runs `check` each time the app comes to the front again. A system dialog over the app counts as having left. */
function useReturnToForeground(check: () => void) {
  useEffect(() => {
    let lastState = AppState.currentState;
    const subscription = AppState.addEventListener('change', (state) => {
      const wasAway = lastState === 'inactive' || lastState === 'background';
      lastState = state;
      if (wasAway && state === 'active') check();
    });
    return () => subscription.remove();
  }, [check]);
}

const checks = new WorkQueue();

/** Loads the user's rights anew when the server has changed them. One check at a time: the next finds them done. */
export function checkPermission() {
  void checks
    .run(async () => {
      const path = `${ServerEndpoints.queryPrivilegeVersion}/${LoginDataServiceUtils.getUserId()}`;
      const version = await createHTTPTask<LoginData['privilegeVersion']>(path, undefined, 'get').promise;
      if (version !== LoginDataServiceUtils.getPrivilegeVersion()) await LoginUtils.updatePermission(version);
    })
    .catch(() => {}); // a check that fails changes nothing
}

export function useCheckAndUpdatePermission() {
  useEffect(checkPermission, []);
  useReturnToForeground(checkPermission);
}

export function updateSystemConfig() {
  SystemConfigService.update().catch(() => {}); // the settings held so far serve on
}

export function useCheckAndUpdateSystemConfig() {
  useReturnToForeground(updateSystemConfig);
}
