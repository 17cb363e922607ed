import type {Page} from '@playwright/test';

/** What a browser keeps once its user has agreed to the privacy policy. */
export const agreedToPolicy = {'show-privacy-agreement-modal': 'false', 'is-check-user-agreement': 'true'};

/** The storage of a browser that keeps the given texts for the app at this address. */
export function storageWith(stored: Record<string, string>, url: string) {
  const localStorage = Object.entries(stored).map(([name, value]) => ({name, value}));
  return {cookies: [], origins: [{origin: new URL(url).origin, localStorage}]};
}

export const home = (page: Page) => page.getByRole('tab', {name: 'Home'});
export const press = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click();

/** As the back key of a phone while work runs. Sooner after a press it would be the second tap of a double tap. */
export async function goBackByKey(page: Page) {
  await page.waitForTimeout(300);
  await page.keyboard.press('Escape');
}

/** The phone goes into the pocket and comes out again. */
export async function pocketPhone(page: Page) {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', {value: visibilityState, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}

export async function enterServer(page: Page, port: number) {
  await page.getByRole('button', {name: 'Server Settings'}).click();
  await page.getByRole('textbox', {name: 'IP Address/Domain'}).fill('127.0.0.1');
  await page.getByRole('textbox', {name: 'Port'}).fill(String(port));
  await page.getByRole('button', {name: 'Verify and Save'}).click();
  await page.getByRole('textbox', {name: 'Account'}).waitFor();
}

export async function enterAccount(page: Page, account: string, password = '123456') {
  await page.getByRole('textbox', {name: 'Account'}).fill(account);
  await page.getByRole('textbox', {name: 'Password'}).fill(password);
}

export async function logIn(page: Page, port: number, name = 'boss') {
  await enterServer(page, port);
  await enterAccount(page, name);
  await press(page, 'Log In');
  await home(page).waitFor();
}

export async function openModule(page: Page, name: string) {
  await page.getByRole('tab', {name: 'Workbench'}).click();
  await press(page, name);
}

/** Leaves a new stock-in ready to be saved. */
export async function fillStockIn(page: Page) {
  await openModule(page, 'Warehouse Entry');
  await press(page, 'New Warehouse Entry');
  await press(page, 'Manual Add');
  await page.getByRole('checkbox', {name: /^CL/}).first().click();
  await page.getByRole('textbox', {name: 'Quantity'}).fill('3');
  await press(page, 'Submit');
}
