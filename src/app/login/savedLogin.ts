import {stored} from '@/core/state/stored';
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

export async function saveLogin({account, password, checkboxes}: LoginValues) {
  const {isCheckRememberAccount, isCheckPrivacyAgreement} = checkboxes;
  await stored.account.set(isCheckRememberAccount ? account : '');
  await stored.password.set(isCheckRememberAccount ? password : '');
  await stored.canRememberAccount.set(isCheckRememberAccount);
  await stored.isCheckPrivacyAgreement.set(isCheckPrivacyAgreement);
}
