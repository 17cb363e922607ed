/** The login answer and what it holds, as the server sends it; the app reads these fields and ignores the rest. */

/** The headings of groups are among the privileges, with 0 for their `pid`. They grant nothing, so not all have a code. */
export type Privilege = {id: number; pid: number; code: string | null; name: string; enabled?: string};
export type Role = {code: string};
export type TallySet = {id: number; name: string};
export type WorkCenter = {id: number; wcName: string};

/** One function module as one role holds it. */
export type ModuleRecord = {
  id: number;
  /** -1 for the root of a group, else the id of the parent. */
  pid: number;
  code: string;
  name: string;
  type: number;
  roleId: number;
  roleCode: string;
  /** Where it shows: 1 interest, 2 workbench, 3 chart list, 5 create and scan. */
  groupId: number;
  enabled: string;
  ishTop: string;
  ishApp: string;
  ishStat: string;
  position: number;
};

export type Permission = {
  modules: ModuleRecord[];
  roles: Role[];
  tallySets: TallySet[];
  operations?: Privilege[];
  workCenters?: WorkCenter[];
};

/** The verified server. `host` and `port` are as the user entered them; `port_app` is the port of its API. */
export type ServerInfo = {
  host: string;
  port: string;
  port_app: string | number;
  /** The server's edition. */
  sysCode?: string;
  vers?: string;
  /** The app version that the server expects. */
  app2Code?: string;
  app2Serv?: string;
  /** Host and port of the feedback service, without a scheme. */
  app2EvalUrl?: string;
  enteName?: string;
  hasJf?: string;
  dataRealTimeEnabled?: boolean;
  mapLimiMax?: number;
  beType?: string;
  lang?: string;
};

export type LoginData = {
  userId: number;
  userName?: string;
  /** 1 marks an administrator. */
  userType?: number;
  stafferId?: number;
  stafferName?: string;
  departmentId?: number;
  departmentName?: string;
  avatar?: string;
  loginTime?: number;
  expireTime?: number;
  privilegeVersion?: number | string;
  permission: Permission;
  serverInfo: ServerInfo;
  /** Always empty in what is stored: the token itself is kept by `TLTokenService` alone. */
  token: string;
};
