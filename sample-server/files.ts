import {extname} from 'node:path';
import {ServerEndpoints} from '../src/core/net/ServerEndpoints';
import {Refusal, type Answers, type OpenCall} from './answers';
import type {Company} from './company/Company';
import {drawPicture} from './pictures/drawPicture';

/** A file as it came in. The list of received requests shows all but its contents. */
export class Upload {
  constructor(
    readonly name: string,
    readonly type: string,
    readonly bytes: Buffer,
  ) {}

  toJSON() {
    return {name: this.name, type: this.type, size: this.bytes.length};
  }
}

const emptyPage = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 400]>>endobj
trailer<</Root 1 0 R>>`;

/** Files by path, as a company has them before anyone uploads one. */
export const createFiles = () =>
  new Map([
    ...['contract.pdf', 'invoice.pdf'].map(
      (name) => [`/files/${name}`, new Upload(name, 'application/pdf', Buffer.from(emptyPage))] as const,
    ),
    // The versions of the app that can be downloaded, oldest first.
    ['/app/vers.txt', new Upload('vers.txt', 'text/plain', Buffer.from('1.3.9\r\n1.4.0\r\n1.4.1\r\n'))],
  ]);

/** What the web port serves: uploads, and drawn pictures for the paths in the company's own records. */
export function findFile({files}: Company, path: string) {
  const file = files.get(path);
  if (file) return file;
  if (path.startsWith('/pictures/')) return new Upload(path, 'image/png', drawPicture(path));
  throw new Refusal('没有这个文件', 'There is no such file', 404, 404);
}

function keep({company, sent: {file}}: OpenCall) {
  if (!(file instanceof Upload)) throw new Refusal('没有收到文件', 'No file was received');
  // Users' names may hold what an address can't.
  const filePath = `/upload/${company.files.size + 1}${extname(file.name)}`;
  company.files.set(filePath, file);
  return {filePath, smallImg: filePath, fileName: file.name};
}

export const fileAnswers: Answers = {
  [`POST ${ServerEndpoints.UploadFile3}`]: keep,
};

/** The feedback service, here on the web port, takes pictures and words without a login. */
export const feedbackAnswers: Answers<OpenCall> = {
  [`POST ${ServerEndpoints.UploadFile}`]: (call) => keep(call).filePath,
  [`POST ${ServerEndpoints.submitFeedback}`]: () => null,
};
