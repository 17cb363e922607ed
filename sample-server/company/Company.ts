import type {ServerInfo} from '../../src/core/state/LoginData';
import type {SystemConfig} from '../../src/core/state/SystemConfigService';
import {createFiles} from '../files';
import {stockOf} from './catalogue';
import {createAccounts, createStaff} from './people';
import {Sessions} from './Sessions';

const HOUR = 3_600_000;

/** All that a reset brings back: what the server tells of itself, its people, documents, files and logins. */
export class Company {
  info: Omit<ServerInfo, 'host' | 'port' | 'port_app'> = {
    sysCode: 'kalo',
    vers: '6.2.0',
    app2Code: '1.4.1',
    enteName: '华彩标识有限公司',
    hasJf: 'Y',
    dataRealTimeEnabled: true,
    mapLimiMax: 500,
    beType: 'NEW',
    lang: 'zh-CN,en-US',
  };
  config: SystemConfig = {
    earlDataDays: 90,
    outpTimes: 'Y',
    outpType: 'PERCENT',
    showOpCost: 'Y',
    hasWorkCenter: 'Y',
    hasClientTallySet: 'Y',
    busiMng: 'EST_MNG',
    busiFoll: 'CREA',
    busiDesi: 'NONE',
    busiProd: 'INPUT',
    taskTime: 45,
    scanDeliImg: 'Y',
    deliImgZip: 'Y',
    appOvCount: 'Y',
    lostDays: 60,
    lostConf: 3,
    blueAler: 30,
    isMap: 'Y',
    mapLimitCount: 430,
  };
  /** Numbering rules that differ from the automatic one, by bill kind. */
  codeRules: Record<string, string> = {};
  /** How long a login lasts, in milliseconds. */
  tokenLife = 12 * HOUR;

  readonly staff = createStaff();
  readonly accounts = createAccounts(this.staff);
  readonly sessions = new Sessions();
  readonly files = createFiles();
  /** The users' own choices, by user id and event type. */
  readonly choices = new Map<string, number>();
  /** For new documents. It never goes back: who cancels the latest one must not give its id to the next. */
  nextId = 10_001;
  private readonly documents = new Map<object, unknown>();
  /** What has come into the storehouses since the morning, by material and storehouse; below 0 what has left. */
  private readonly moved = new Map<string, number>();

  staffer(id: unknown) {
    return this.staff.find((staffer) => staffer.id === Number(id));
  }

  staffOf(...departmentIds: number[]) {
    return this.staff.filter(({departmentId}) => departmentIds.includes(departmentId));
  }

  /** The documents of a kind. They are made when first asked for, so a reset costs nothing. */
  rows<Row>(kind: object, seed: () => Row[]) {
    if (!this.documents.has(kind)) this.documents.set(kind, seed());
    return this.documents.get(kind) as Row[];
  }

  stockOf(productId: number, storehouseId: number) {
    return stockOf(productId, storehouseId) + (this.moved.get(`${productId} ${storehouseId}`) ?? 0);
  }

  /** Brings the lines of a document into a storehouse, or with -1 takes them out. */
  moveStock(lines: unknown, storehouseId: unknown, by: 1 | -1) {
    for (const {productId, amount} of lines as {productId: number; amount: number}[]) {
      const key = `${productId} ${Number(storehouseId)}`;
      this.moved.set(key, (this.moved.get(key) ?? 0) + by * amount);
    }
  }
}
