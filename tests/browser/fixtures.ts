/* eslint-disable no-empty-pattern -- Playwright reads the names of the fixtures that a function wants */
import {existsSync} from 'node:fs';
import {test as base, type BrowserContext, type Page} from '@playwright/test';
import {startSampleServer} from '../../sample-server/startSampleServer';
import {serveFiles} from '../../scripts/lib/serveFiles';

type Company = Awaited<ReturnType<typeof startSampleServer>>;

type AppOptions = {
  scheme?: 'light' | 'dark';
  language?: 'en-US' | 'zh-CN';
  /** What the browser keeps from an earlier visit, by storage key. */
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
    await provide(async ({scheme = 'light', language = 'en-US', stored = {}} = {}) => {
      const localStorage = Object.entries(stored).map(([name, value]) => ({name, value}));
      const context = await browser.newContext({
        colorScheme: scheme,
        locale: language,
        storageState: {cookies: [], origins: [{origin: new URL(appUrl).origin, localStorage}]},
      });
      contexts.push(context);
      const page = await context.newPage();
      await page.goto(appUrl);
      return page;
    });
    await Promise.all(contexts.map((context) => context.close()));
  },
});

export {expect} from '@playwright/test';
