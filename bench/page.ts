import type {Page} from '@playwright/test';
import {enterAccount, press} from '../tests/browser/steps';

/** One of the two apps that are compared. */
export type Subject = {
  url: string;
  /** What must precede a login. */
  enterServer: (page: Page) => Promise<void>;
  /** What is pressed one after the other to get to each of these. */
  ways: Record<'home' | 'list' | 'order' | 'orderForm' | 'route' | 'reversedRoute', string[]>;
  /** In the form of the order: leaves a new item ready to be submitted. */
  fillItem: (page: Page) => Promise<void>;
};

export type Row = {
  title: string;
  unit: string;
  /** Only times vary much. */
  runs?: number;
  measure: (page: Page, subject: Subject) => Promise<number>;
};

/** Goes one press short of the login. */
export async function fillLogin(page: Page, {url, enterServer}: Subject) {
  await page.goto(url);
  await enterServer(page);
  await enterAccount(page, 'boss');
  await rest(page);
}

/** Until the app has nothing to do: a user's eyes and thumbs take longer than that. */
const rest = (page: Page) => page.evaluate(() => new Promise((idle) => requestIdleCallback(idle)));

/** Logs in and goes one press short of the end of a way. That last one is what it gives. */
export async function goNear(page: Page, subject: Subject, end: keyof Subject['ways']) {
  await fillLogin(page, subject);
  await press(page, 'Log In');
  const way = subject.ways[end];
  for (const name of way.slice(0, -1)) await target(page, name).click();
  const last = way.at(-1) ?? '';
  await target(page, last).waitFor();
  await rest(page);
  return last;
}

/** Logs in and goes a whole way. */
export async function goTo(page: Page, subject: Subject, end: keyof Subject['ways']) {
  await target(page, await goNear(page, subject, end)).click();
}

const target = (page: Page, name: string) =>
  page
    .getByRole('tab', {name})
    .or(page.getByRole('button', {name, exact: true}))
    .first();

export async function slowDown(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 4});
}

/** When the page shows such an element and is free to draw, in milliseconds since it was opened. */
export async function timeOf(page: Page, selector: string) {
  const time = await page.waitForFunction((s) => document.querySelector(s) && performance.now(), selector);
  return Number(await time.jsonValue());
}

/**
 * From a press to when the page shows such an element, as the first among others if they are given. The page itself
 * keeps the time: this process also plays the server, and is late while it does.
 */
export async function timeFromPress(page: Page, name: string, selector: string, others = selector) {
  const time = page.evaluate(
    async ([awaited, among]) => {
      const {timeStamp} = await new Promise<Event>((resolve) =>
        addEventListener('click', resolve, {capture: true, once: true}),
      );
      while (!document.querySelector(among)?.matches(awaited)) await new Promise(requestAnimationFrame);
      return performance.now() - timeStamp;
    },
    [selector, others] as const,
  );
  await target(page, name).click();
  return time;
}
