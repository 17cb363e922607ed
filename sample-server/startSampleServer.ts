import type {AddressInfo} from 'node:net';
import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import type {Answers, OpenCall} from './answers';
import {Control} from './Control';
import {createListener} from './createListener';
import {dealAnswers} from './deals';
import {deliveryRouteAnswers} from './deliveryRoutes';
import {documentAnswers} from './documents/kinds';
import {feedbackAnswers, fileAnswers, findFile} from './files';
import {homeBoardAnswers} from './homeBoards';
import {homeChartAnswers} from './homeCharts';
import {homeCounterAnswers} from './homeCounters';
import {homeFigureAnswers} from './homeFigures';
import {homeIndicatorAnswers} from './homeIndicators';
import {homeSearchAnswers} from './homeSearch';
import {homeToExamineAnswers} from './homeToExamine';
import {openAnswers, userAnswers} from './login';
import {outputDetailsAnswers} from './outputDetails';
import {priceAnswers} from './prices';
import {receivableAnswers} from './receivables';
import {referenceAnswers} from './references';
import {registrationAnswers} from './registration';
import {reportAnswers} from './reports';
import {stockAnswers} from './stock';
import {taskShareAnswers} from './taskShares';
import {workshopAnswers} from './workshop';

export type SampleServerOptions = {
  /** 0 stands for any free port. */
  webPort?: number;
  apiPort?: number;
  host?: string;
};

/** A company's server with its two ports: the one that users enter, which serves files, and the one of the API. */
export async function startSampleServer({
  webPort = 8888,
  apiPort = 8889,
  host = '127.0.0.1',
}: SampleServerOptions = {}) {
  const control = new Control();
  const web = createListener(control);
  const api = createListener(control);
  const portOf = ({app}: typeof web) => (app.server.address() as AddressInfo).port;
  const anyone = (call: OpenCall) => call;

  api.answer(openAnswers, anyone);
  api.answer(
    {
      ...userAnswers,
      ...referenceAnswers,
      ...priceAnswers,
      ...fileAnswers,
      ...stockAnswers,
      ...documentAnswers,
      ...dealAnswers,
      ...receivableAnswers,
      ...homeBoardAnswers,
      ...homeChartAnswers,
      ...homeCounterAnswers,
      ...homeFigureAnswers,
      ...homeIndicatorAnswers,
      ...homeSearchAnswers,
      ...homeToExamineAnswers,
      ...outputDetailsAnswers,
      ...registrationAnswers,
      ...taskShareAnswers,
      ...workshopAnswers,
      ...reportAnswers,
      ...deliveryRouteAnswers,
    },
    (call, {headers}) => ({
      ...call,
      account: call.company.sessions.accountOf(headers.authorization?.replace('Bearer ', '') ?? ''),
    }),
  );

  const tellPort = () => ({port: portOf(api)});
  const portAnswers: Answers<OpenCall> = {
    [`GET ${ServerEndpoints.queryAppServerPort}`]: tellPort,
    [`GET ${ServerEndpoints.queryAppServerPort_old}`]: tellPort,
  };
  web.answer({...portAnswers, ...feedbackAnswers, ...control.answers}, anyone);
  web.app.get<{Params: {'*': string}}>('/*', async ({params}, reply) => {
    const {type, bytes} = findFile(control.company, `/${params['*']}`);
    return reply.type(type).send(bytes);
  });

  const close = async () => {
    await Promise.all([web.app.close(), api.app.close()]);
  };
  try {
    await api.app.listen({port: apiPort, host});
    await web.app.listen({port: webPort, host});
  } catch (error) {
    await close();
    throw error;
  }
  return Object.assign(control, {webPort: portOf(web), apiPort: portOf(api), close});
}
