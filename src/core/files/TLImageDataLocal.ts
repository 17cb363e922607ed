import {TLImageData} from './TLImageData';

/** A picture on the phone that still has to be uploaded. */
export class TLImageDataLocal extends TLImageData {
  /** Whatever it is called. */
  readonly isPicture = true;

  constructor(
    uri: string,
    name: string,
    readonly width?: number,
    readonly height?: number,
    readonly size?: number,
    readonly mime?: string,
    previewUri?: string,
    uniqueId?: string,
    remark?: string,
    wcId?: number,
    wcName?: string,
    type?: string,
  ) {
    super(uri, name, previewUri, uniqueId, remark, wcId, wcName, type);
  }
}
