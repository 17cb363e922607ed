import {execFileSync} from 'node:child_process';
import {readFileSync} from 'node:fs';
import {countFilesUntilLogin} from './phone';

/** What a phone bears at every start. It is counted, so these figures are the same on any machine. */
export const phoneRows = [
  {
    title: 'Files evaluated until login screen, phone',
    unit: 'files',
    measure: (bundle: string) => countFilesUntilLogin(readFileSync(bundle, 'utf8')),
  },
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
