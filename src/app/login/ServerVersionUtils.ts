import type {ServerInfo} from '@/core/state/LoginData';
import {stored} from '@/core/state/stored';
import {lookUpText} from '@/i18n/translate';

/** The edition and version of each verified server, as the login screen shows them. */
export class ServerVersionUtils {
  static get = (host: string, port: string) => stored.serverVersion.get(host, port);
  static set = (host: string, port: string, text: string) => stored.serverVersion.set(text, host, port);

  /** Of the server that a login would go to. */
  static async get2() {
    const [host, port] = [await stored.host.get(), await stored.port.get()];
    return host && port ? ServerVersionUtils.get(host, port) : undefined;
  }

  static getServerVersion({sysCode = '', vers = ''}: Pick<ServerInfo, 'sysCode' | 'vers'>) {
    return lookUpText(`business:server_version.${sysCode}`, {defaultText: sysCode}) + vers;
  }
}
