import type {ModuleRecord, Privilege} from '@/core/state/LoginData';
import {DocumentManageModule} from './DocumentManageModule';
import type {Module} from './Module';
import {modulePrivileges} from './modulePrivileges';
import {createModule} from './registerModules';

/** The function modules that the user may open, of all their roles: what every surface of the app chooses from. */
class ModuleService {
  private held: Module[] = [];

  get modules() {
    return this.held;
  }

  /** Stricter than `OperationService`: only an outspoken "Y" counts, for administrators too. */
  load(records: ModuleRecord[], privileges: Privilege[]) {
    // Reversed, so that of two privileges with one code the first one decides.
    const answers = new Map([...privileges].reverse().map(({code, enabled}) => [code, enabled]));
    const isGranted = ({code}: ModuleRecord) => {
      const privilege = modulePrivileges[code];
      return privilege === undefined || answers.get(privilege) === 'Y';
    };
    this.held = records.filter(isGranted).map(createModule);
  }

  /** The first module of a code. Each role has its own; without a role any will do. */
  getModule(code: string, roleCode?: string) {
    return this.held.find((module) => module.code === code && (!roleCode || module.roleCode === roleCode));
  }

  getDocumentManageModule(code: string) {
    const module = this.getModule(code);
    return module instanceof DocumentManageModule ? module : undefined;
  }

  hasZhangWuModules() {
    const accounting = this.getModule('ZWGL');
    return accounting !== undefined && this.held.some(({pid}) => pid === accounting.id);
  }
}

export const TLModuleService = new ModuleService();
