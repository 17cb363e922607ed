import type {Privilege} from './LoginData';
import {SystemConfigService} from './SystemConfigService';

/**
 * Answers what the user may do. Codes that begin with "NO_" take a right away. Asked on every draw of lists and
 * forms, so each answer is kept until the next `load`.
 */
class Operations {
  isAdmin = false;
  showBusinessBillCost = false;
  showSetupBillCost = false;
  showStorageCost = false;
  /** Whether lists show their sums. */
  showTotals = false;

  private privileges: Privilege[] = [];
  private answers = new Map<string, boolean>();
  private seesRecentDataOnly = false;

  load(privileges: Privilege[] | undefined, isAdmin: boolean) {
    this.privileges = privileges ?? [];
    this.answers = new Map();
    this.isAdmin = isAdmin;
    this.showBusinessBillCost = isAdmin || !this.hasOperation('NO_BUSI_COST');
    this.showSetupBillCost = isAdmin || !this.hasOperation('NO_SETU_COST');
    this.showStorageCost = isAdmin || this.hasOperation('STOR_COST');
    this.showTotals = isAdmin || !this.hasOperation('NO_TOTA');
    this.seesRecentDataOnly = !isAdmin && this.hasOperation('NO_EARL_DATA');
  }

  /** A listed privilege grants unless it says "N": some servers leave `enabled` out. */
  hasOperation(code: string) {
    const known = this.answers.get(code);
    if (known !== undefined) return known;
    const privilege = this.privileges.find((other) => other.code === code);
    const answer = privilege !== undefined && privilege.enabled !== 'N';
    this.answers.set(code, answer);
    return answer;
  }

  /** How many days back the user may query; nothing when there is no limit. */
  get earlDataDays() {
    return this.seesRecentDataOnly ? SystemConfigService.data?.earlDataDays : undefined;
  }

  /** Whether the user may query data of any age. Lists open documents that may be old only then. */
  get seesAllDays() {
    return typeof this.earlDataDays !== 'number'; // the server writes no limit as null
  }
}

export const OperationService = new Operations();
