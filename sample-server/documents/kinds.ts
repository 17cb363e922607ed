import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import type {Answers} from '../answers';
import {DocumentKind} from './DocumentKind';

const isKind = (entry: [string, unknown]): entry is [string, DocumentKind] =>
  entry[1] instanceof DocumentKind;

/** Every kind of document that the server answers for. They are found by themselves: a new one is a file here. */
export const kinds: Record<string, DocumentKind> = Object.fromEntries(
  readdirSync(__dirname)
    .filter((file) => /^[a-z]\w+\.ts$/.test(file) && file !== 'kinds.ts')
    .flatMap((file) => Object.entries<unknown>(require(join(__dirname, file))).filter(isKind)),
);

export const documentAnswers: Answers = Object.assign(
  {},
  ...Object.values(kinds).map(({answers}) => answers),
);
