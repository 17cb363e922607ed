import type {ServerInfo} from '@/core/state/LoginData';
import {stored} from '@/core/state/stored';
import {lookUpText} from '@/i18n/translate';
import {loadServer} from './savedLogin';

/** The edition and version of each verified server, as the login screen shows them. */
export class ServerVersionUtils {
  static get = (host: string, port: string) => stored.serverVersion.get(host, port);
  static set = (host: string, port: string, text: string) => stored.serverVersion.set(text, host, port);

  /** Of the server that a login would go to. */
  static async get2() {
    const server = await loadServer();
    return server && ServerVersionUtils.get(server.host, server.port);
  }

  static getServerVersion({sysCode = '', vers = ''}: Pick<ServerInfo, 'sysCode' | 'vers'>) {
    return lookUpText(`business:server_version.${sysCode}`, {defaultText: sysCode}) + vers;
  }
}
