import {TLImageData} from './TLImageData';

/** A picture on the server. Its records know it by the relative path. */
export class TLImageDataRemote extends TLImageData {
  constructor(
    uri: string,
    readonly relativePath: string,
    name: string,
    previewUri?: string,
    readonly previewRelativePath?: string,
    uniqueId?: string,
    remark?: string,
    wcId?: number,
    wcName?: string,
    type?: string,
  ) {
    super(uri, name, previewUri, uniqueId, remark, wcId, wcName, type);
  }
}
