import type {ModuleRecord} from '@/core/state/LoginData';

/**
 * A function module as one role holds it. What a press on it opens is told by its class (derived from this one)
 * or, for a plain `Module`, by its code.
 */
export class Module implements ModuleRecord {
  readonly id: number;
  readonly pid: number;
  readonly code: string;
  readonly name: string;
  readonly type: number;
  readonly roleId: number;
  readonly roleCode: string;
  readonly groupId: number;
  readonly enabled: string;
  readonly ishTop: string;
  readonly ishApp: string;
  readonly ishStat: string;
  readonly position: number;

  constructor(record: ModuleRecord) {
    this.id = record.id;
    this.pid = record.pid;
    this.code = record.code;
    this.name = record.name;
    this.type = record.type;
    this.roleId = record.roleId;
    this.roleCode = record.roleCode;
    this.groupId = record.groupId;
    this.enabled = record.enabled;
    this.ishTop = record.ishTop;
    this.ishApp = record.ishApp;
    this.ishStat = record.ishStat;
    this.position = record.position;
  }
}

/** The first module of each code, in the order of the codes; codes without a module are skipped. */
export function modulesOfCodes<Kind extends Module>(codes: string[], modules: Kind[]): Kind[] {
  return codes.flatMap((code) => modules.find((module) => module.code === code) ?? []);
}
