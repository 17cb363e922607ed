/**
 * A company's server to develop and test against: `npm start` beside the app, or `npx tsx sample-server/main.ts`.
 * Users enter the web port; the app asks it for the port of the API. All data is made anew at each start.
 *
 * SAMPLE_WEB_PORT and SAMPLE_API_PORT choose other ports, SAMPLE_HOST limits who can reach it. Tests change the server
 * through "/__control/..." on the web port (see Control.ts), from this machine only.
 */
import {accountPassword} from './company/people';
import {startSampleServer} from './startSampleServer';

const {SAMPLE_WEB_PORT, SAMPLE_API_PORT, SAMPLE_HOST = '0.0.0.0'} = process.env;

async function main() {
  const server = await startSampleServer({
    webPort: SAMPLE_WEB_PORT ? Number(SAMPLE_WEB_PORT) : undefined,
    apiPort: SAMPLE_API_PORT ? Number(SAMPLE_API_PORT) : undefined,
    host: SAMPLE_HOST,
  });
  console.log(`Sample server: http://localhost:${server.webPort} (its API at port ${server.apiPort})`);
  console.log(`Accounts, all with the password ${accountPassword}:`);
  for (const {userName, roles} of server.company.accounts) {
    console.log(`  ${userName.padEnd(14)}${roles.join(' ')}`);
  }
  const stop = () => void server.close().then(() => process.exit(0));
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);
}

main().catch((error: NodeJS.ErrnoException & {port?: number}) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? `Port ${error.port} is taken: is another sample server running? SAMPLE_WEB_PORT and SAMPLE_API_PORT choose others.`
      : error,
  );
  process.exit(1);
});
