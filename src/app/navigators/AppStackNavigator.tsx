import type {Route} from '@/core/navigation/routes';
import {RouteStack} from './RouteStack';

let routes: Route[] = [];

/** To be awaited before a login. A browser loads the rooms beside the login screen; a phone has them already. */
export async function loadRooms() {
  routes = (await import('../rooms')).appRoutes;
}

/** The screens after a login. The first one holds the tabs; every other covers them. */
export function AppStackNavigator() {
  return <RouteStack routes={routes} />;
}
