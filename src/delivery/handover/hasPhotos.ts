import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {TLImageData} from '@/core/files/TLImageData';
import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';

/** Whether a document has just these photos. Each upload gets a path of its own, so nobody else can have sent them. */
export function hasPhotos(files?: readonly AccessoryModel[] | null, sent: readonly TLImageData[] = []) {
  const stored = files ?? [];
  const paths = new Set(stored.map(({filePath}) => filePath));
  return (
    stored.length === sent.length &&
    sent.every((photo) => photo instanceof TLImageDataRemote && paths.has(photo.relativePath))
  );
}
