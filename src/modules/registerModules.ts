import type {ModuleRecord} from '@/core/state/LoginData';
import {Module} from './Module';

type ModuleClass = new (record: ModuleRecord) => Module;

const classes = new Map<string, () => ModuleClass>();

/**
 * Tells which class stands for a module code. Each comes behind a function, so that its file is evaluated when
 * a user is first granted such a module.
 */
export function registerModules(entries: Record<string, () => ModuleClass>) {
  for (const [code, getClass] of Object.entries(entries)) {
    if (classes.has(code)) throw new Error(`The module code ${code} is registered twice`);
    classes.set(code, getClass);
  }
}

export function createModule(record: ModuleRecord): Module {
  const Class = classes.get(record.code)?.() ?? Module;
  return new Class(record);
}
