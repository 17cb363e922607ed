import {Asset as PackagedFile} from 'expo-asset';
import {Directory, File, Paths} from 'expo-file-system';
import {Asset as AlbumPhoto} from 'expo-media-library';

/** Files on the phone; a file's path is its "file://" address. The browser has a twin with the same functions. */

export type Encoding = 'utf8' | 'base64';

/** Writes a download into the caches folder, in place of an earlier one with this name. */
export function keepDownload(name: string, bytes: Uint8Array<ArrayBuffer>) {
  const folder = new Directory(Paths.cache, 'Downloads');
  folder.create({intermediates: true, idempotent: true});
  const file = new File(folder, name);
  file.write(bytes);
  return file.uri;
}

export async function savePhoto(path: string) {
  return (await AlbumPhoto.create(path)).id;
}

export async function deleteFile(path: string) {
  new File(path).delete();
}

export async function readFile(path: string, encoding: Encoding) {
  const file = new File(path);
  return encoding === 'base64' ? file.base64() : file.text();
}

export async function getFileSize(path: string) {
  return new File(path).size;
}

/** Copies a file that is packaged with the app, whose own address may lie inside the package. */
export async function copyPackagedFile(uri: string, name: string) {
  const type = name.slice(name.lastIndexOf('.') + 1);
  const {localUri} = await new PackagedFile({name, type, uri}).downloadAsync();
  const copy = unusedFile(name);
  await new File(localUri ?? uri).copy(copy);
  return copy.uri;
}

function unusedFile(name: string): File {
  const file = new File(Paths.cache, `${Math.floor(Math.random() * 1_000_000)}_${name}`);
  return file.exists ? unusedFile(name) : file;
}
