import type {Encoding} from './deviceFiles';
import {StringUtils} from '../util/StringUtils';

/** A browser keeps files in memory, under "blob:" addresses that don't tell their names. */
const names = new Map<string, string>();

export function keepDownload(name: string, bytes: Uint8Array<ArrayBuffer>) {
  const path = URL.createObjectURL(new Blob([bytes]));
  names.set(path, name);
  return path;
}

/** There is no album: the browser saves the photo as it saves every download. */
export async function savePhoto(path: string) {
  const link = document.createElement('a');
  link.href = path;
  link.download = names.get(path) ?? StringUtils.getFileNameWithFilePath(path);
  link.click();
  return path;
}

export async function deleteFile(path: string) {
  URL.revokeObjectURL(path);
  names.delete(path);
}

export async function readFile(path: string, encoding: Encoding) {
  const blob = await readBlob(path);
  return encoding === 'base64' ? toBase64(blob) : blob.text();
}

export async function getFileSize(path: string) {
  return (await readBlob(path)).size;
}

/** What is packaged with the app can be read at its own address. */
export async function copyPackagedFile(uri: string) {
  return uri;
}

async function readBlob(path: string) {
  return (await fetch(path)).blob();
}

function toBase64(blob: Blob) {
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve((reader.result as string).replace(/^.*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}
