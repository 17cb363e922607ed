import {File} from 'expo-file-system';

type LocalFile = {uri: string; name: string; type: string};

/** Like the phone's: a file is named by its address. */
class PhoneForm {
  readonly files: [field: string, file: LocalFile][] = [];

  append(field: string, file: LocalFile) {
    this.files.push([field, file]);
  }
}

/** Sends a form as the phone does, with each file's address in place of its contents. */
class PhoneRequest {
  status = 0;
  responseText = '';
  onload?: () => void;
  onerror?: () => void;
  onabort?: () => void;
  onloadend?: () => void;
  private url = '';
  private readonly headers: Record<string, string> = {};
  private readonly stop = new AbortController();

  open(_method: 'POST', url: string) {
    this.url = url;
  }

  setRequestHeader(name: string, value: string) {
    this.headers[name] = value;
  }

  abort() {
    this.stop.abort();
  }

  async send({files}: PhoneForm) {
    const body = new RealForm();
    for (const [field, {uri, name, type}] of files) body.append(field, new Blob([uri], {type}), name);
    try {
      const {headers, stop} = this;
      const answer = await fetch(this.url, {method: 'POST', headers, body, signal: stop.signal});
      this.responseText = await answer.text();
      this.status = answer.status;
      this.onload?.();
    } catch {
      if (this.stop.signal.aborted) this.onabort?.();
      else this.onerror?.();
    }
    this.onloadend?.();
  }
}

const RealForm = globalThis.FormData;

/** Lets a test file upload to the sample company: the test environment knows no phone's requests, nor its files. */
export function phoneUploads() {
  beforeAll(() => {
    Object.assign(globalThis, {FormData: PhoneForm, XMLHttpRequest: PhoneRequest});
    Object.defineProperty(File.prototype, 'size', {configurable: true, get: () => 1});
  });
}
