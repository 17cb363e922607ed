import {defineRoutes} from '@/core/navigation/routes';
import type {ServerInfo} from '@/core/state/LoginData';
import {LoginScreen} from './LoginScreen';
import {VerifyServerScreen} from './VerifyServerScreen';

export type LoginRoutes = {
  /** `verifiedServer` is one that has just answered. */
  Login: {verifiedServer?: ServerInfo} | undefined;
  VerifyServer: undefined;
};

export const loginRoutes = defineRoutes<LoginRoutes>({
  Login: () => LoginScreen,
  VerifyServer: () => VerifyServerScreen,
});
