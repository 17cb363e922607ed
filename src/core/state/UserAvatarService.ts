import {t} from '@/i18n/translate';
import {createServiceHook} from './createServiceHook';
import {LoginDataServiceUtils} from './LoginDataServiceUtils';
import {StatefulService} from './StatefulService';
import {TLLoginDataService} from './TLLoginDataService';

class AvatarService extends StatefulService<string> {
  constructor() {
    super('');
  }

  get avatarUrl() {
    return this.state;
  }

  set avatarUrl(url: string) {
    this.state = url;
  }
}

/** The address of the user's picture. */
export const UserAvatarService = new AvatarService();

const useHeldAvatarUrl = createServiceHook(UserAvatarService, 'changed', () => UserAvatarService.avatarUrl);

export function useAvatarUrl() {
  return {avatarUrl: useHeldAvatarUrl(), setAvatar};
}

/** Takes the path of a picture that the server already knows as the user's. */
async function setAvatar(avatar: string) {
  const {loginData} = TLLoginDataService;
  if (!loginData) throw new Error(t('business:errors.login_data_not_initialized'));
  await TLLoginDataService.update({...loginData, avatar});
  UserAvatarService.avatarUrl = LoginDataServiceUtils.getAvatarUrl();
}
