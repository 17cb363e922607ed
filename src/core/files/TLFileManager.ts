import {t} from '@/i18n/translate';
import {SimpleHTTPError} from '../net/SimpleHTTPService';
import {withTimeLimit} from '../net/withTimeLimit';
import {StringUtils} from '../util/StringUtils';
import {deleteFile, keepDownload, readFile, savePhoto, type Encoding} from './deviceFiles';

/** A server that sends nothing for so long has gone. */
const READ_TIMEOUT = 5000;

const downloads = new Map<number, AbortController>();
let lastJobId = 0;

/** Receives the id of a download as soon as it can be stopped; a `NumberRef`, say. */
type JobIdHolder = {setValue(jobId: number): void};

/** Downloads, and the files that they leave on the phone. */
export class TLFileManager {
  static deleteLocalFile = deleteFile;
  static savePhotoToLocalAlbum = savePhoto;
  static readFile = (path: string, encoding: Encoding = 'utf8') => readFile(path, encoding);

  /** Gives the path of the downloaded file. A download that fails or is stopped leaves none. */
  static async downloadFile(url: string, jobId?: JobIdHolder) {
    const id = ++lastJobId;
    const abort = new AbortController();
    downloads.set(id, abort);
    jobId?.setValue(id);
    try {
      return keepDownload(toFileName(url), await download(toAddress(url), abort));
    } finally {
      downloads.delete(id);
    }
  }

  static stopDownload(jobId: number) {
    downloads.get(jobId)?.abort();
  }

  static async downloadPhotoToLocalAlbum(url: string, jobId?: JobIdHolder) {
    const isRemote = /^https?:/.test(url); // a photo just taken is still on the phone
    return savePhoto(isRemote ? await TLFileManager.downloadFile(url, jobId) : url);
  }
}

async function download(url: string, abort: AbortController) {
  const response = await receive(abort, (signal) => fetch(url, {signal}));
  const {ok, status, statusText} = response;
  if (!ok) throw new SimpleHTTPError(statusText || `HTTP ${status}`, status);
  const parts: Uint8Array<ArrayBuffer>[] = [];
  const reader = response.body?.getReader();
  while (reader) {
    const {done, value} = await receive(abort, () => reader.read());
    if (done) break;
    parts.push(value);
  }
  return join(parts);
}

/** Waits for the answer, or for its next part. */
function receive<Part>(abort: AbortController, work: (signal: AbortSignal) => Promise<Part>) {
  return withTimeLimit(READ_TIMEOUT, abort, async (signal) => {
    try {
      return await work(signal);
    } catch (error) {
      throw new Error(t('business:http_service.no_connection'), {cause: error});
    }
  });
}

function join(parts: Uint8Array[]) {
  const whole = new Uint8Array(parts.reduce((size, part) => size + part.length, 0));
  let end = 0;
  for (const part of parts) {
    whole.set(part, end);
    end += part.length;
  }
  return whole;
}

/** Escapes what an address may not hold, but not a second time. */
function toAddress(url: string) {
  return encodeURI(url).replace(/%25([\da-f]{2})/gi, '%$1');
}

/** The last part of the address as it stands, unless it would name a folder. */
function toFileName(url: string) {
  const name = StringUtils.getFileNameWithFilePath(url);
  return /^\.{0,2}$/.test(name) ? 'download' : name;
}
