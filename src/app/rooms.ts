import {registerKinds} from './kinds';

/** All that is of use only after a login, which is most of the app: `loadRooms` brings it. */
export {appRoutes} from './routes';

registerKinds();
