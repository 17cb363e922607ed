import {stored, type ServerAddress} from '@/core/state/stored';
import type {LoginValues} from './LoginForm';

export const emptyLogin: LoginValues = {
  account: '',
  password: '',
  checkboxes: {isCheckRememberAccount: true, isCheckPrivacyAgreement: false},
};

/** What the login form starts with: the remembered account and the user's last choices. */
export async function loadSavedLogin(): Promise<LoginValues> {
  return {
    account: (await stored.account.get()) ?? '',
    password: (await stored.password.get()) ?? '',
    checkboxes: {
      isCheckRememberAccount: (await stored.canRememberAccount.get()) ?? true,
      isCheckPrivacyAgreement: (await stored.isCheckPrivacyAgreement.get()) ?? false,
    },
  };
}

/** The server that a login goes to; nothing until the user has set one up. */
export async function loadServer(): Promise<ServerAddress | undefined> {
  const [host, port] = [await stored.host.get(), await stored.port.get()];
  return host && port ? {host, port} : undefined;
}

export async function saveLogin({account, password, checkboxes}: LoginValues) {
  const {isCheckRememberAccount, isCheckPrivacyAgreement} = checkboxes;
  await stored.account.set(isCheckRememberAccount ? account : '');
  await stored.password.set(isCheckRememberAccount ? password : '');
  await stored.canRememberAccount.set(isCheckRememberAccount);
  await stored.isCheckPrivacyAgreement.set(isCheckPrivacyAgreement);
}
