import {defineRoutes} from '@/core/navigation/routes';
import type {ServerAddress} from '@/core/state/stored';
import {LoginScreen} from './LoginScreen';
import {VerifyServerScreen} from './VerifyServerScreen';

export type LoginRoutes = {
  Login: {verifiedServer?: ServerAddress} | undefined;
  VerifyServer: undefined;
};

export const loginRoutes = defineRoutes<LoginRoutes>({
  Login: () => LoginScreen,
  VerifyServer: () => VerifyServerScreen,
});
