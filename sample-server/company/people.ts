/** Departments, staff and the accounts to log in with. */

export type Department = {id: number; parentId?: number; departmentName: string};
export type Staffer = {
  id: number;
  stafferName: string;
  departmentId: number;
  departmentName: string;
  headImage: string;
  /** Whether the staffer takes new production tasks. */
  receiving: 'Y' | 'N';
};
export type Account = {
  userId: number;
  userName: string;
  password: string;
  isAdmin: boolean;
  stafferId: number;
  roles: string[];
  /** Tells the app that the account's rights have changed. */
  privilegeVersion: number;
  /** Privileges granted ("Y") or taken away ("N") besides those of the roles. */
  privileges: Record<string, string>;
};

export const departments: Department[] = [
  {id: 1, departmentName: '总经办'},
  {id: 2, departmentName: '销售部'},
  {id: 3, parentId: 2, departmentName: '大客户组'},
  {id: 4, parentId: 2, departmentName: '海外业务组'},
  {id: 5, departmentName: '设计部'},
  {id: 6, departmentName: '制作部'},
  {id: 7, parentId: 6, departmentName: '喷绘写真车间'},
  {id: 8, parentId: 6, departmentName: '标识字牌车间'},
  {id: 9, departmentName: '配送安装部'},
  {id: 10, departmentName: '仓储采购部'},
  {id: 11, departmentName: '财务部'},
];

/** Names by department. The order gives the ids: add new names at the end. */
const names: [departmentId: number, names: string][] = [
  [1, '陈建国 林雪梅'],
  [2, '王芳'],
  [3, '李强 赵敏 周子涵'],
  [4, 'Emma_Clarke 吴迪'],
  [5, '孙丽 何嘉怡 Marco_Rossi'],
  [6, '刘伟'],
  [7, '张磊 杨洋 马俊'],
  [8, '黄志强 徐浩 朱小刚 郭亮'],
  [9, '高鹏 罗军 郑海涛 谢勇 唐文杰'],
  [10, '韩梅 曹阳 邓佳'],
  [11, '冯静 许晴'],
];

export const createStaff = () =>
  names
    .flatMap(([departmentId, list]) => list.split(' ').map((name) => ({departmentId, name})))
    .map(({departmentId, name}, index): Staffer => ({
      id: 101 + index,
      stafferName: name.replace('_', ' '),
      departmentId,
      departmentName: departments.find(({id}) => id === departmentId)?.departmentName ?? '',
      headImage: `/pictures/staff-${101 + index}.png`,
      receiving: [7, 8].includes(departmentId) && index % 2 ? 'Y' : 'N',
    }));

export const accountPassword = '123456';

/** Account, staffer, roles and what it may not do. The boss is the one administrator. */
const accountTable: [userName: string, stafferName: string, roles: string, limits?: string][] = [
  ['boss', '陈建国', 'LB'],
  ['partner', '林雪梅', 'CW GDY LB XSFZR SCFZR SHFZR AZFZR'],
  ['salesmanager', '王芳', 'XSFZR'],
  ['sales', '李强', 'XSY', 'NO_BILL_DEPA'],
  ['production', '刘伟', 'SCFZR', 'NO_BUSI_COST'],
  ['worker', '张磊', 'SCY', 'OUTP_SELF NO_BUSI_COST NO_TOTA NO_EARL_DATA NO_BILL_DATE'],
  ['delivery', '高鹏', 'SHY', 'NO_BUSI_COST NO_EARL_DATA'],
  ['installer', '郑海涛', 'AZY', 'NO_BUSI_COST NO_SETU_COST NO_EARL_DATA'],
  ['warehouse', '韩梅', 'CGY'],
  ['purchaser', '曹阳', 'CGZY'],
  ['finance', '冯静', 'CW'],
];

export const createAccounts = (staff: Staffer[]) =>
  accountTable.map(([userName, name, roles, limits], index): Account => ({
    userId: index + 1,
    userName,
    password: accountPassword,
    isAdmin: userName === 'boss',
    stafferId: staff.find(({stafferName}) => stafferName === name)?.id ?? 0,
    roles: roles.split(' '),
    privilegeVersion: 1,
    privileges: Object.fromEntries((limits?.split(' ') ?? []).map((code) => [code, 'Y'])),
  }));
