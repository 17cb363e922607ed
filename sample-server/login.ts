import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import type {Permission} from '../src/core/state/LoginData';
import {Refusal, stafferOf, textOf, type Answers, type Call, type OpenCall} from './answers';
import {tallySets, workCenters} from './company/catalogue';
import {modulesOfRole} from './company/modules';
import type {Account} from './company/people';
import {privilegesOf} from './company/privileges';

/** Verification, login and what belongs to the user: rights, password, avatar and receiving orders. */

const permissionOf = (account: Account): Permission => ({
  modules: account.roles.flatMap(modulesOfRole),
  roles: account.roles.map((code) => ({code})),
  tallySets: tallySets.map(({id, name}) => ({id, name})),
  operations: privilegesOf(account),
  workCenters: workCenters.map(({id, wcName}) => ({id, wcName})),
});

function findAccount({company, sent}: Call) {
  const account = company.accounts.find(({userName}) => userName === textOf(sent.userName));
  if (!account) throw new Refusal('没有这个用户', 'There is no such user');
  return account;
}

function login({company, sent}: OpenCall) {
  const account = company.accounts.find(({userName}) => userName === textOf(sent.username));
  if (!account || account.password !== sent.password)
    throw new Refusal('账号或密码错误', 'Wrong account or password');
  const staffer = company.staffer(account.stafferId);
  return {
    userId: account.userId,
    userName: account.userName,
    userType: account.isAdmin ? 1 : 2,
    stafferId: account.stafferId,
    stafferName: staffer?.stafferName,
    departmentId: staffer?.departmentId,
    departmentName: staffer?.departmentName,
    avatar: staffer?.headImage,
    privilegeVersion: account.privilegeVersion,
    permission: permissionOf(account),
    ...company.sessions.open(account, company.tokenLife),
  };
}

/** Deletes the account for good. */
function logoff({company, account}: Call) {
  company.accounts.splice(company.accounts.indexOf(account), 1);
  company.sessions.close(account);
}

function changePassword({account, sent: {oldPassword, password}}: Call) {
  if (account.password !== oldPassword) throw new Refusal('原密码错误', 'The current password is wrong');
  account.password = textOf(password);
}

/** The app tells under which address it has found the web port. */
const verify = ({company, sent}: OpenCall) => ({
  app2EvalUrl: `${textOf(sent.ip)}:${textOf(sent.port)}`,
  ...company.info,
});

export const openAnswers: Answers<OpenCall> = {
  [`POST ${ServerEndpoints.queryServerInfo}`]: verify,
  [`POST ${ServerEndpoints.queryServerInfo_old}`]: verify,
  [`POST ${ServerEndpoints.login}`]: login,
};

export const userAnswers: Answers = {
  [`PUT ${ServerEndpoints.logout}`]: ({company, account}) => company.sessions.close(account),
  [`PUT ${ServerEndpoints.logoff}`]: logoff,
  [`GET ${ServerEndpoints.queryPermission}/:userName`]: (call) => permissionOf(findAccount(call)),
  [`GET ${ServerEndpoints.queryPrivilegeVersion}/:userId`]: ({account}) => account.privilegeVersion,
  [`POST ${ServerEndpoints.modifyPassword}`]: changePassword,
  [`GET ${ServerEndpoints.updateAvatar}/:stafferId`]: ({company, sent}) => {
    const staffer = company.staffer(sent.stafferId);
    if (staffer) staffer.headImage = textOf(sent.headImage);
  },
  [`GET ${ServerEndpoints.queryReceivingOrderStatus}`]: (call) => stafferOf(call)?.receiving,
};
