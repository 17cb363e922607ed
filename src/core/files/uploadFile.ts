import {Platform} from 'react-native';
import {Localization} from '@/i18n/Localization';
import {t} from '@/i18n/translate';
import {ServerEndpoints} from '../net/ServerEndpoints';
import {toRefusal} from '../net/TLHTTPService';
import {withLogin} from '../net/withLogin';
import {LoginDataServiceUtils} from '../state/LoginDataServiceUtils';
import {TLTokenService} from '../state/TLTokenService';
import {getFileSize} from './deviceFiles';

export type UploadedFile = {filePath: string; smallImg?: string | null; fileName?: string};

type LocalFile = {uri: string; name: string; type: string};
type Headers = Record<string, string>;

/** Sends a file to the company's server. There is no time limit: only the caller's abort ends a slow upload. */
export async function uploadFile(uri: string, name: string, type: string, abort?: AbortController) {
  return withLogin(async () => {
    const server = LoginDataServiceUtils.getApiServerUrl();
    const {token} = TLTokenService;
    if (!server || !token) throw new Error(t('business:upload.server_info_missing'));
    const headers = {authorization: `Bearer ${token}`};
    return upload<UploadedFile>(server + ServerEndpoints.UploadFile3, {uri, name, type}, abort, headers);
  });
}

/** Sends a picture to the feedback service and gives its address there. That service must not learn the token. */
export async function uploadFeedbackImage(uri: string, name: string, type: string, abort?: AbortController) {
  const server = LoginDataServiceUtils.getApp2EvalUrl();
  if (!server) throw new Error(t('business:upload.app2_eval_url_missing'));
  return upload<string>(`http://${server}${ServerEndpoints.UploadFile}`, {uri, name, type}, abort);
}

/** An answer that tells where the file lies is a success, whatever its code says. */
async function upload<Data extends UploadedFile | string>(
  url: string,
  file: LocalFile,
  abort?: AbortController,
  headers?: Headers,
) {
  const {status, responseText} = await post(url, await createBody(file), headers, abort?.signal);
  const {data, msg, code = status} = readEnvelope<Data>(responseText);
  const address = typeof data === 'string' ? data : data?.filePath;
  if (status < 200 || status > 299 || !data || !address) {
    throw toRefusal(msg ?? t('business:upload.failed', {status}), Number(code), status);
  }
  return data;
}

async function createBody({uri, name, type}: LocalFile) {
  const body = new FormData();
  if (Platform.OS === 'web') {
    body.append('file', await (await fetch(uri)).blob(), name);
  } else {
    // Full phones clear their caches. Android calls a photo that has gone a lost connection, and an iPhone waits for ever.
    if (!(await getFileSize(uri))) throw new Error(t('business:errors.photo_missing'));
    // The phone reads the file itself. Android refuses one without a type.
    const file = {uri, name, type: type || 'application/octet-stream'};
    body.append('file', file as unknown as Blob);
  }
  return body;
}

/** With fetch a phone would hold the whole file in memory; XMLHttpRequest streams it. */
function post(url: string, body: FormData, headers?: Headers, signal?: AbortSignal) {
  return new Promise<XMLHttpRequest>((resolve, reject) => {
    const request = new XMLHttpRequest();
    const stop = () => request.abort();
    const refuse = () => reject(new Error(t('business:errors.cancelled')));
    if (signal?.aborted) return refuse();
    signal?.addEventListener('abort', stop);
    request.onload = () => resolve(request);
    request.onerror = () => reject(new Error(t('business:http_service.no_connection')));
    request.onabort = refuse;
    request.onloadend = () => signal?.removeEventListener('abort', stop);

    request.open('POST', url);
    // No content type: the platform writes it, with the boundary that parts the body.
    const all = {'Accept-Terminal-Type': 'APP', 'Accept-Language': Localization.language, ...headers};
    for (const [name, value] of Object.entries(all)) request.setRequestHeader(name, value);
    request.send(body);
  });
}

function readEnvelope<Data>(text: string): {data?: Data | null; msg?: string; code?: number | string} {
  try {
    return (JSON.parse(text) as object | null) ?? {};
  } catch {
    return {}; // a proxy's error page, say
  }
}
