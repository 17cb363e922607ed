import {createHTTPTask} from '../net/createHTTPTask';
import {ServerEndpoints} from '../net/ServerEndpoints';
import {withoutNulls} from '../util/recordValues';
import {LoginDataServiceUtils} from './LoginDataServiceUtils';
import {stored} from './stored';

type Flag = 'Y' | 'N';
type Chooser = 'EST_MNG' | 'CREA' | 'NONE';

/** The company-wide settings, as the server sends them. Any field may be missing: each reader has its fallback. */
export type SystemConfig = {
  /** How many days back a limited user may query. */
  earlDataDays?: number;
  outpTimes?: Flag;
  outpType?: string;
  showOpCost?: Flag;
  hasWorkCenter?: Flag;
  hasClientTallySet?: Flag;
  coopTs?: Flag;
  provTs?: Flag;
  ovBillRela?: 'BB' | 'BI';
  ovBillEstBb?: string;
  ovBusi?: string;
  outBusi?: string;
  feeBusi?: string;
  busiProf?: string;
  busiComp?: string;
  busiMng?: Chooser;
  busiFoll?: Chooser;
  busiDesi?: Chooser;
  busiProd?: string;
  appOvCount?: Flag;
  /** Seconds between two refreshes of the my-tasks list. */
  taskTime?: number;
  scanSetuImg?: Flag;
  scanDeliImg?: Flag;
  deliImgZip?: Flag;
  deliMr?: Flag;
  setuBillCost?: string;
  lostDays?: number | string;
  lostConf?: number | string;
  blueAler?: number;
  isMap?: Flag;
  mapLimitCount?: number;
};

/** Holds the company's settings. The copy on the phone serves until the server has answered. */
class ConfigService {
  data?: SystemConfig;

  async update() {
    const params = {sysCode: LoginDataServiceUtils.getSysCode()};
    const answer = await createHTTPTask<SystemConfig>(ServerEndpoints.querySystemConfig, params, 'get')
      .promise;
    const config = withoutNulls(answer);
    await stored.systemConfig.set(config, LoginDataServiceUtils.getUserUniqueId());
    this.data = config;
    return config;
  }

  async load() {
    const kept = await stored.systemConfig.get(LoginDataServiceUtils.getUserUniqueId());
    this.data = kept && withoutNulls(kept); // earlier versions kept them
  }

  hasClientTallySet() {
    return this.data?.hasClientTallySet === 'Y';
  }
}

export const SystemConfigService = new ConfigService();

export class SystemConfigUtils {
  static async getCurrentSystemConfig() {
    return SystemConfigService.data ?? SystemConfigService.update();
  }
}
