import {mergeRoutes} from '@/core/navigation/routes';
import {infoRoutes} from '../info/routes';
import {loginRoutes} from '../login/routes';
import {RouteStack} from './RouteStack';

const routes = mergeRoutes(loginRoutes, infoRoutes);

/** The screens before a login. */
export function LoginStackNavigator() {
  return <RouteStack routes={routes} />;
}
