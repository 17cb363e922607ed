/* eslint-disable no-empty-pattern -- Playwright reads the names of the fixtures that a function wants */
import {existsSync} from 'node:fs';
import {expect, test as base, type BrowserContext, type Page} from '@playwright/test';
import {startSampleServer} from '../../sample-server/startSampleServer';
import {serveFiles} from '../../scripts/lib/serveFiles';
import {agreedToPolicy, storageWith} from './steps';

type Company = Awaited<ReturnType<typeof startSampleServer>>;

type AppOptions = {
  scheme?: 'light' | 'dark';
  language?: 'en-US' | 'zh-CN';
  /** What the browser keeps from an earlier visit, by storage key; {} is a first visit. */
  stored?: Record<string, string>;
};

/**
 * `company` is a company's server in its first state, which the test may change and ask what it received. `openApp`
 * opens the app in a phone of its own. Each worker has its servers, so tests don't disturb each other.
 */
export const test = base.extend<
  {company: Company; openApp: (options?: AppOptions) => Promise<Page>},
  {companyServer: Company; appUrl: string}
>({
  companyServer: [
    async ({}, provide) => {
      const server = await startSampleServer({webPort: 0, apiPort: 0});
      await provide(server);
      await server.close();
    },
    {scope: 'worker'},
  ],
  appUrl: [
    async ({}, provide) => {
      if (!existsSync('dist/web/index.html')) throw new Error('Run `npm run build:web` first.');
      const server = await serveFiles('dist/web');
      await provide(server.url);
      server.close();
    },
    {scope: 'worker'},
  ],

  company: async ({companyServer}, provide) => {
    companyServer.reset();
    await provide(companyServer);
  },
  openApp: async ({browser, appUrl}, provide) => {
    const contexts: BrowserContext[] = [];
    const errors: Error[] = [];
    await provide(async ({scheme = 'light', language = 'en-US', stored = agreedToPolicy} = {}) => {
      const context = await browser.newContext({
        colorScheme: scheme,
        locale: language,
        storageState: storageWith(stored, appUrl),
      });
      contexts.push(context);
      const page = await context.newPage();
      page.on('pageerror', (error) => errors.push(error));
      await page.goto(appUrl);
      return page;
    });
    await Promise.all(contexts.map((context) => context.close()));
    expect(errors, 'errors that the app did not catch').toEqual([]);
  },
});

export {expect};
