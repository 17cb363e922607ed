import type {FastifyReply, FastifyRequest} from 'fastify';
import type {OutgoingHttpHeaders} from 'node:http';
import {setTimeout as wait} from 'node:timers/promises';
import {Refusal, textOf, type Answers, type OpenCall} from './answers';
import {Company} from './company/Company';

/** A request as it arrived, for tests to look at what the app sent. */
export type ReceivedRequest = {
  method: string;
  /** Without the query. */
  path: string;
  query: Record<string, unknown>;
  headers: Record<string, unknown>;
  body: unknown;
};

/** What goes wrong with the requests of one path. With nothing but a delay the answer is only late. */
export type Fault = {
  /** The whole path without the query; a "*" at the end stands for any rest. */
  path: string;
  delayMs?: number;
  /** The answer waits for it: see `hold`. */
  until?: Promise<void>;
  /** The request is carried out first; then its answer meets the fault. */
  isCarriedOut?: boolean;
  /** Closes the connection without an answer, or in the middle of it if the request was carried out. */
  drop?: boolean;
  /** Answers with this HTTP status, and with `body` or `envelope` if given. */
  status?: number;
  body?: unknown;
  envelope?: {code: number; msg?: string; data?: unknown};
  /** How many requests it meets; all until it is cleared when absent. */
  times?: number;
  /** Begins once this one has met a request, and spares what the app has asked for before. */
  next?: Fault;
};

/** Changes of the server; what is absent stays. */
export type ServerChange = Partial<Pick<Company, 'info' | 'config' | 'codeRules' | 'tokenLife'>> & {
  /** Ends all logins, as a restart of the server does. */
  restart?: boolean;
  /** Lets all logins expire. */
  expire?: boolean;
};

export type AccountChange = {
  userName: string;
  roles?: string[];
  /** "Y" grants and "N" takes away, by privilege code. */
  privileges?: Record<string, string>;
};

const isMeant = ({path}: Fault, asked: string) =>
  path.endsWith('*') ? asked.startsWith(path.slice(0, -1)) : asked === path;

const late = ({delayMs, until}: Fault) => Promise.all([delayMs && wait(delayMs), until]);

/** What tests may do to the server. No company's server has any of this. */
export class Control {
  company = new Company();
  private received: ReceivedRequest[] = [];
  private faults: Fault[] = [];
  private lateFaults = new WeakMap<FastifyRequest, Fault>();

  reset() {
    this.company = new Company();
    this.received = [];
    this.faults = [];
  }

  /** What has arrived since the last reset, oldest first. */
  requests(path?: string) {
    return this.received.filter((request) => !path || request.path === path);
  }

  addFault(fault: Fault) {
    if (!fault.path?.startsWith('/'))
      throw new Refusal('故障缺少路径', 'A fault needs the path that it is for');
    this.faults.push({...fault});
  }

  /** Lets the requests that this meets wait until the result is called: a busy machine can't be too late for it. */
  hold(fault: Fault) {
    let answer = () => {};
    const until = new Promise<void>((resolve) => (answer = resolve));
    this.addFault({...fault, until});
    return answer;
  }

  clearFaults() {
    this.faults = [];
  }

  changeServer({restart, expire, info, config, codeRules, tokenLife}: ServerChange) {
    const {company} = this;
    Object.assign(company.info, info);
    Object.assign(company.config, config);
    Object.assign(company.codeRules, codeRules);
    company.tokenLife = tokenLife ?? company.tokenLife;
    if (restart) company.sessions.restart();
    if (expire) company.sessions.expire();
  }

  /** Changes what an account may do; the app learns it by the new privilege version. */
  changeAccount({userName, roles, privileges}: AccountChange) {
    const account = this.company.accounts.find((one) => one.userName === userName);
    if (!account) throw new Refusal('没有这个用户', 'There is no such account');
    account.roles = roles ?? account.roles;
    Object.assign(account.privileges, privileges);
    account.privilegeVersion++;
  }

  /** Notes a request and lets a fault meet it. An answer given here is the only one. */
  async meet(request: FastifyRequest, reply: FastifyReply) {
    const {method, url, query, headers, body} = request;
    const path = decodeURI(url.split('?', 1)[0] ?? '');
    this.received.push({method, path, query: query as Record<string, unknown>, headers, body});
    const fault = this.faults.find((one) => isMeant(one, path));
    if (!fault) return;
    if (fault.times !== undefined && --fault.times <= 0) this.faults.splice(this.faults.indexOf(fault), 1);
    if (fault.next) this.addFault(fault.next);
    if (fault.isCarriedOut) {
      this.lateFaults.set(request, fault);
      return;
    }
    await late(fault);
    if (fault.drop) {
      reply.hijack();
      reply.raw.destroy();
    } else if ((fault.status ?? fault.envelope ?? fault.body) !== undefined) {
      const answer = fault.envelope ? {data: null, msg: '', ...fault.envelope} : fault.body;
      await reply.code(fault.status ?? 200).send(answer);
    }
  }

  /** What is sent in place of the answer to a request that was carried out. */
  async spoil(request: FastifyRequest, reply: FastifyReply, answer: unknown) {
    const fault = this.lateFaults.get(request);
    if (!fault) return answer;
    await late(fault);
    if (fault.drop) {
      // Without a beginning, browsers would send the request again by themselves.
      reply.raw.writeHead(200, {...reply.getHeaders(), 'Content-Length': 100} as OutgoingHttpHeaders);
      reply.raw.write('{"code":', () => reply.raw.destroy());
      return new Promise(() => {});
    }
    if (!fault.status) return answer;
    reply.code(fault.status).type('text/html');
    return '<html>An error page of the gateway</html>';
  }

  readonly answers: Answers<OpenCall> = {
    'POST /__control/reset': () => this.reset(),
    'GET /__control/requests': ({sent}) => this.requests(textOf(sent.path)),
    'POST /__control/faults': ({sent}) => this.addFault(sent as Fault),
    'DELETE /__control/faults': () => this.clearFaults(),
    'POST /__control/server': ({sent}) => this.changeServer(sent),
    'POST /__control/account': ({sent}) => this.changeAccount(sent as AccountChange),
  };
}
