import {stored, type ServerAddress} from '@/core/state/stored';
import type {LoginValues} from './LoginForm';

export const emptyLogin: LoginValues = {
  account: '',
  password: '',
  checkboxes: {isCheckRememberAccount: true, isCheckPrivacyAgreement: false},
};

type Account = Pick<LoginValues, 'account' | 'password'>;

/** Whoever is logged in. An expired login is renewed with it also where the phone may not remember the account. */
let held: Account | undefined;

/** What the login form starts with: the remembered account and the user's last choices. */
export async function loadSavedLogin(): Promise<LoginValues> {
  held = undefined; // nobody is logged in
  return {
    ...(await loadAccount()),
    checkboxes: {
      isCheckRememberAccount: (await stored.canRememberAccount.get()) ?? true,
      isCheckPrivacyAgreement: (await stored.isCheckPrivacyAgreement.get()) ?? false,
    },
  };
}

/** Until the privacy dialog has been shown. */
export const isFirstStart = async () => (await stored.showPrivacyAgreementModal.get()) === undefined;

/** An iPhone's key chain outlives the app: a new installation must not find the login of an old one. */
export async function forgetOldInstallation() {
  if (!(await isFirstStart())) return;
  await Promise.all([stored.account.remove(), stored.password.remove(), stored.token.remove()]);
}

/** The server that a login goes to; nothing until the user has set one up. */
export async function loadServer(): Promise<ServerAddress | undefined> {
  const [host, port] = [await stored.host.get(), await stored.port.get()];
  return host && port ? {host, port} : undefined;
}

/** The account of the present login; empty after a start of the app that remembers none. */
export async function loadAccount(): Promise<Account> {
  return held ?? {account: (await stored.account.get()) ?? '', password: (await stored.password.get()) ?? ''};
}

export async function saveLogin({account, password, checkboxes}: LoginValues) {
  const {isCheckRememberAccount, isCheckPrivacyAgreement} = checkboxes;
  held = {account, password};
  await stored.account.set(isCheckRememberAccount ? account : '');
  await stored.password.set(isCheckRememberAccount ? password : '');
  await stored.canRememberAccount.set(isCheckRememberAccount);
  await stored.isCheckPrivacyAgreement.set(isCheckPrivacyAgreement);
}
