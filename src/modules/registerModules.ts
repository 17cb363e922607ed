import type {AppNavigation} from '@/core/navigation/routes';
import type {ModuleRecord} from '@/core/state/LoginData';
import {Registry} from '@/core/util/Registry';
import {DocumentManageModule} from './DocumentManageModule';
import {Module} from './Module';
import type {ModuleCode} from './ModuleCode';

type ModuleClass = new (record: ModuleRecord) => Module;
export type ModuleOpener = (navigation: AppNavigation, module: Module) => void;

const classes = new Registry<() => ModuleClass>('The class of module');
const openers = new Registry<ModuleOpener>('What opens module');

/** Tells which class stands for a module code: `{RKGL: () => RuKuGuanLiModule}`. */
export function registerModules(entries: Partial<Record<ModuleCode, () => ModuleClass>>) {
  classes.add(entries);
}

export function createModule(record: ModuleRecord): Module {
  const Class = classes.get(record.code)?.() ?? Module;
  return new Class(record);
}

/** The list behind a module, for rooms that show a part of it; none while the app doesn't have that module. */
export function createListOfModule(code: string) {
  const module = createModule({code} as ModuleRecord);
  return module instanceof DocumentManageModule ? module.getDocumentList() : undefined;
}

/**
 * Tells what a press opens where no class says it, as with forms and rankings:
 * `{XZRKD: (navigation) => navigation.navigate('CreateRuKuDan')}`.
 */
export function registerModuleOpeners(entries: Partial<Record<ModuleCode, ModuleOpener>>) {
  openers.add(entries);
}

export const getModuleOpener = (code: string) => openers.get(code);
