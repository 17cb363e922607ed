import {defineRoutes} from '@/core/navigation/routes';
import {LaterScreen} from '../later/LaterScreen';
import {PrivacyPolicyScreen} from './PrivacyPolicyScreen';

export type InfoRoutes = {PrivacyPolicy: undefined; CustomerService: undefined};

/** Open to everyone, with and without a login. */
export const infoRoutes = defineRoutes<InfoRoutes>({
  PrivacyPolicy: () => PrivacyPolicyScreen,
  CustomerService: () => LaterScreen,
});
