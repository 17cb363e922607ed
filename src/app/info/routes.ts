import {defineRoutes} from '@/core/navigation/routes';
import type {NewerVersion} from '../login/appVersion';
import {AboutScreen} from './AboutScreen';
import {CustomerServiceScreen} from './CustomerServiceScreen';
import {FeedbackScreen} from './FeedbackScreen';
import {NewerVersionAppScreen} from './NewerVersionAppScreen';
import {PrivacyPolicyScreen} from './PrivacyPolicyScreen';

export type InfoRoutes = {PrivacyPolicy: undefined; CustomerService: undefined};

/** Open to everyone, with and without a login. */
export const infoRoutes = defineRoutes<InfoRoutes>({
  PrivacyPolicy: () => PrivacyPolicyScreen,
  CustomerService: () => CustomerServiceScreen,
});

export type AfterLoginRoutes = {
  About: undefined;
  Feedback: undefined;
  NewerVersionApp: {data: NewerVersion};
};

export const afterLoginRoutes = defineRoutes<AfterLoginRoutes>(
  {
    About: () => AboutScreen,
    Feedback: () => FeedbackScreen,
    NewerVersionApp: () => NewerVersionAppScreen,
  },
  {NewerVersionApp: {gestureEnabled: false}},
);
