import {useLanguage} from '@/i18n/Localization';
import {lookUpText, t} from '@/i18n/translate';
import {inOrder} from '../util/inOrder';
import {createServiceHook} from './createServiceHook';
import type {Role} from './LoginData';
import {StatefulService} from './StatefulService';
import {stored} from './stored';

/** Roles show in this order, unknown ones last. */
const roleOrder = 'LB SCFZR SCY SHFZR SHY AZFZR AZY XSFZR XSY GDY CGY CGZY CW'.split(' ');

/** The user's roles and the one that is active: it decides what the home screen shows. */
class RoleService extends StatefulService<{allRoles: Role[]; activeRole?: Role}> {
  constructor() {
    super({allRoles: []});
  }

  get allRoles() {
    return this.state.allRoles;
  }

  get activeRole() {
    return this.state.activeRole;
  }

  load(userKey: string, roles: Role[]) {
    if (!roles.length) return Promise.reject(new Error(t('business:role_service.empty_roles_error')));
    return this.become(async () => {
      const activeCode = await stored.activeRole.get(userKey);
      const allRoles = inOrder(roles, roleOrder, ({code}) => code);
      return {allRoles, activeRole: allRoles.find(({code}) => code === activeCode) ?? allRoles[0]};
    });
  }

  setActiveRole(userKey: string, role: Role) {
    return this.become(async () => {
      await stored.activeRole.set(role.code, userKey);
      return {...this.state, activeRole: role};
    });
  }
}

export const TLRoleService = new RoleService();

export const useRole = createServiceHook(TLRoleService, 'changed', () => TLRoleService.activeRole);

/** The role's name in the current language; empty without a role. */
export function useRoleName(role?: Role) {
  useLanguage();
  return role ? lookUpText(`system:role_name.${role.code}`) : '';
}
