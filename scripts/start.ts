/** Starts a sample company's server and the app, and tells how to open it and log in. Ctrl+C ends both. */
import {createSocket} from 'node:dgram';
import {createServer} from 'node:net';
import {setTimeout as wait} from 'node:timers/promises';
import qrcode from 'qrcode-terminal';
import {accountPassword} from '../sample-server/company/people';
import {startSampleServer} from '../sample-server/startSampleServer';
import {startTool} from './lib/tools';

const {APP_PORT = '8081', SAMPLE_WEB_PORT = '8888', SAMPLE_API_PORT = '8889'} = process.env;

async function main() {
  for (const [setting, port] of Object.entries({APP_PORT, SAMPLE_WEB_PORT, SAMPLE_API_PORT})) {
    if (await isTaken(Number(port))) {
      throw new Error(
        `Port ${port} is taken. End the program that uses it, or choose another port with ${setting}.`,
      );
    }
  }
  const server = await startSampleServer({
    webPort: Number(SAMPLE_WEB_PORT),
    apiPort: Number(SAMPLE_API_PORT),
    host: '0.0.0.0',
  });
  // Through a pipe it talks less and leaves the keyboard alone.
  const metro = startTool('expo/bin/cli', ['start', '--offline', '--port', APP_PORT], {}, [
    'ignore',
    'pipe',
    'inherit',
  ]);
  metro.stdout?.pipe(process.stdout);
  let isRunning = true;
  let isStopped = false;
  const ended = new Promise<void>((resolve) => metro.once('exit', resolve)).then(() => (isRunning = false));
  const stop = () => {
    isStopped = true;
    metro.kill();
  };
  process.once('SIGINT', stop).once('SIGTERM', stop);

  while (isRunning && !(await isAnswering(`http://localhost:${APP_PORT}/status`))) await wait(300);
  if (isRunning) console.log(await describe(server.company.accounts.map(({userName}) => userName)));
  await ended;
  await server.close();
  if (!isStopped) throw new Error('The app has ended by itself.');
}

const isTaken = (port: number) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(true))
      .listen(port, () => probe.close(() => resolve(false)));
  });

const isAnswering = (url: string) =>
  fetch(url).then(
    ({ok}) => ok,
    () => false,
  );

/** What to open, and what to enter there. */
async function describe([account, ...others]: string[]) {
  const address = await findOwnAddress();
  const phoneUrl = `exp://${address}:${APP_PORT}`;
  const code = await new Promise<string>((resolve) => qrcode.generate(phoneUrl, {small: true}, resolve));
  return `
In a browser    http://localhost:${APP_PORT}
On a phone      scan this with Expo Go in the same network, or enter ${phoneUrl}

${code}
Server          ${address}, port ${SAMPLE_WEB_PORT}
Account         ${account}, password ${accountPassword}
                (or ${others.join(', ')})

The first time, opening the app and logging in take half a minute each: it is compiled then.
Ctrl+C stops both.
`;
}

/** The address under which phones reach this machine: the one that it would use to reach others. */
const findOwnAddress = () =>
  new Promise<string>((resolve) => {
    const socket = createSocket('udp4').once('error', () => resolve('localhost'));
    // Nothing is sent by connecting, and nobody has this address.
    socket.connect(9, '192.0.2.1', () => {
      resolve(socket.address().address);
      socket.close();
    });
  });

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
