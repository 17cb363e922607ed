import {useRef} from 'react';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {stored} from '@/core/state/stored';
import {LoginUtils} from '../login/LoginUtils';

/**
 * Logs in again with what the phone remembers. The server's address is taken when the screen first shows: a
 * failed try clears the login data, and the next one still needs it.
 */
export function useStoredLogin(notFound: () => string) {
  const server = useRef(LoginDataServiceUtils.getServerInfo()).current;
  return async () => {
    const [account, password] = await Promise.all([stored.account.get(), stored.password.get()]);
    if (!server?.host || !server.port || !account || !password) throw new Error(notFound());
    await LoginUtils.login(server.host, server.port, account, password);
  };
}
