import {execFileSync} from 'node:child_process';
import {readFileSync} from 'node:fs';

/** What a phone reads at every start. */
export const phoneRows = [
  {
    title: 'Bytecode of the whole app, phone',
    unit: 'KB',
    measure: async (bundle: string) => {
      const file = `${bundle}.hbc`;
      execFileSync(findCompiler(), ['-emit-binary', '-O', '-w', '-out', file, bundle]);
      return readFileSync(file).length / 1000;
    },
  },
];

function findCompiler() {
  const systems: Record<string, string> = {darwin: 'osx-bin', win32: 'win64-bin'};
  return `node_modules/hermes-compiler/hermesc/${systems[process.platform] ?? 'linux64-bin'}/hermesc`;
}
