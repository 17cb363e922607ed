/** A file attached to a document, as the server's record lists it. */
export type AccessoryModel = {
  id: number;
  fileName: string;
  /** Its path on the server, by which an edit knows it again. */
  filePath: string;
  /** The path of the preview. */
  smallImg?: string;
  fileDesc?: string;
  /** The id of its work centre. */
  extId?: number;
  wcName?: string;
  /** One of `accessoryTypes`, or one that this version doesn't know. */
  accType?: string | null;
  /** Who uploaded it, and when. */
  createrName?: string;
  uploadTime?: string;
  /** Not sent: set where the files are shown. */
  isImage?: boolean;
};

/** Whether a file can be shown as a picture. */
export const isPhoto = (fileName?: string | null) => /\.(jpe?g|png|gif|heic)$/i.test(fileName ?? '');
