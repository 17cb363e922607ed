import {appRoutes} from '../routes';
import {RouteStack} from './RouteStack';

/** The screens after a login. The first one holds the tabs; every other covers them. */
export function AppStackNavigator() {
  return <RouteStack routes={appRoutes} />;
}
