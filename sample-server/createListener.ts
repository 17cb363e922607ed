import multipart from '@fastify/multipart';
import fastify, {type FastifyRequest} from 'fastify';
import {Refusal, type Answers, type OpenCall} from './answers';
import type {Control} from './Control';
import {inChinese, inEnglish, withWords} from './english';
import {Upload} from './files';

const MEGABYTE = 2 ** 20;

const isEnglish = ({headers}: FastifyRequest) => headers['accept-language']?.startsWith('en');

/** The fields of a form, with its files as uploads. */
async function readForm(request: FastifyRequest) {
  const form: Record<string, unknown> = {};
  for await (const part of request.parts()) {
    form[part.fieldname] =
      part.type === 'file' ? new Upload(part.filename, part.mimetype, await part.toBuffer()) : part.value;
  }
  return form;
}

/** What tests do to the server, and all that it has received: passwords, too. */
const isControl = ({routeOptions}: FastifyRequest) => routeOptions.url?.startsWith('/__control/');

/** Asked by a program of this machine, not by a page that its browser shows. */
const isFromHere = ({ip, headers}: FastifyRequest) =>
  ['127.0.0.1', '::1', '::ffff:127.0.0.1'].includes(ip) && !headers.origin;

/** One port: it lets every page of every address in, notes requests and speaks in envelopes. */
export function createListener(control: Control) {
  const app = fastify({bodyLimit: 50 * MEGABYTE, forceCloseConnections: true});
  app.register(multipart, {limits: {fileSize: 50 * MEGABYTE}});
  // An empty body may well be called JSON.
  app.addContentTypeParser('application/json', {parseAs: 'string'}, (_, body, done) =>
    done(null, body ? JSON.parse(body.toString()) : undefined),
  );

  app.addHook('onRequest', async (request, reply) => {
    const {method, headers} = request;
    if (isControl(request)) {
      if (!isFromHere(request)) throw new Refusal('只限本机使用', 'Only for this machine', 403, 403);
      return;
    }
    reply.header('Access-Control-Allow-Origin', '*');
    if (method !== 'OPTIONS') return;
    reply.header('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
    // A star would leave out "Authorization".
    reply.header('Access-Control-Allow-Headers', headers['access-control-request-headers'] ?? '');
    reply.header('Access-Control-Max-Age', '600');
    await reply.code(204).send();
  });

  app.addHook('preHandler', async (request, reply) => {
    if (request.isMultipart()) request.body = await readForm(request);
    if (!isControl(request)) await control.meet(request, reply);
  });

  app.addHook('onSend', (request, reply, answer) => control.spoil(request, reply, answer));

  app.setErrorHandler<Error & {statusCode?: number}>((error, request, reply) => {
    if (error instanceof Refusal) {
      const msg = isEnglish(request) ? error.english : error.chinese;
      return reply.code(error.status).send({code: error.code, msg, data: null});
    }
    const status = error.statusCode ?? 500;
    if (status === 500) console.error(error);
    return reply.code(status).send({code: status, msg: error.message, data: null});
  });

  app.setNotFoundHandler(({method, url}, reply) =>
    reply.code(404).send({code: 404, msg: `The sample server has no ${method} ${url}`, data: null}),
  );

  /** Adds routes. `complete` gives the calls what their answers need beyond the request itself. */
  function answer<Call extends OpenCall>(
    answers: Answers<Call>,
    complete: (call: OpenCall, request: FastifyRequest) => Call,
  ) {
    for (const [route, answerTo] of Object.entries(answers)) {
      const [method = '', url = ''] = route.split(' ');
      app.route({
        method,
        url,
        handler: async (request) => {
          const {query, params, body} = request as {query: object; params: object; body: object};
          const sent = {...query, ...params, ...body};
          const translates = isEnglish(request) && !request.isMultipart();
          const call = {company: control.company, sent: translates ? withWords(sent, inChinese) : sent};
          const data = answerTo(complete(call, request)) ?? null;
          return {code: 200, msg: '', data: translates ? withWords(data, inEnglish) : data};
        },
      });
    }
  }

  return {app, answer};
}
