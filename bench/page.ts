import type {Page} from '@playwright/test';

/** One of the two apps that are compared. */
export type Subject = {
  url: string;
  /** What must precede a login. */
  enterServer: (page: Page) => Promise<void>;
  /** From the home screen to the list: what is pressed last comes last. */
  wayToList: string[];
};

export type Row = {
  title: string;
  unit: string;
  /** Only times vary much. */
  runs?: number;
  measure: (page: Page, subject: Subject) => Promise<number>;
};

export async function slowDown(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 4});
}

/** When the page shows such an element and is free to draw, in milliseconds since it was opened. */
export async function timeOf(page: Page, selector: string) {
  const time = await page.waitForFunction((s) => document.querySelector(s) && performance.now(), selector);
  return Number(await time.jsonValue());
}

/** From a press to when the page shows such an element. */
export async function timeFromPress(page: Page, name: string, selector: string) {
  const pressed = page.evaluate(
    () =>
      new Promise<number>((resolve) =>
        addEventListener('click', ({timeStamp}) => resolve(timeStamp), {capture: true, once: true}),
      ),
  );
  await page.getByRole('button', {name}).click();
  return (await timeOf(page, selector)) - (await pressed);
}
