import {expo} from '../../app.json';

/** The app as the phone and the user know it. */
export const appInfo = {name: 'TarselErpApp', displayName: 'TarselErpApp', version: expo.version};
