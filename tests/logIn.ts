import type {startSampleServer} from '../sample-server/startSampleServer';
import {LoginUtils} from '../src/app/login/LoginUtils';

type Company = Awaited<ReturnType<typeof startSampleServer>>;

/** The app's own login, without its screens. */
export const logIn = ({webPort}: Company, name = 'boss') =>
  LoginUtils.login('127.0.0.1', `${webPort}`, name, '123456');
