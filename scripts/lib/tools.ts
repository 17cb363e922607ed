import {spawn, type SpawnOptions} from 'node:child_process';

type Env = Record<string, string | undefined>;

/** Starts a tool of node_modules, such as "expo/bin/cli", without a shell between: a signal reaches it. */
export function startTool(
  path: string,
  args: string[],
  env: Env = {},
  stdio: SpawnOptions['stdio'] = 'pipe',
) {
  return spawn(process.execPath, [`node_modules/${path}`, ...args], {
    stdio,
    env: {...process.env, EXPO_NO_TELEMETRY: '1', ...env},
  });
}

/** Runs a tool to its end. It speaks for itself with `show`; otherwise what it says is returned. */
export function runTool(path: string, args: string[], {show = false, env = {} as Env} = {}) {
  const stream = show ? 'inherit' : 'pipe';
  const tool = startTool(path, args, env, ['ignore', stream, stream]);
  let output = '';
  const note = (text: string) => void (output += text);
  tool.stdout?.setEncoding('utf8').on('data', note);
  tool.stderr?.setEncoding('utf8').on('data', note);
  return new Promise<{ok: boolean; output: string}>((resolve) =>
    tool.once('close', (code) => resolve({ok: code === 0, output})),
  );
}
