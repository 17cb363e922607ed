/** One uploaded file as a document is saved with it. */
export type UploadSuccessResult = {
  fileName: string;
  /** Its path on the server. */
  filePath: string;
  /** The path of the preview; "" when there is none. */
  smallImg: string;
  fileDesc?: string;
  wcId?: number;
  wcName?: string;
  /** The accessory type: its name with new files, its code with those to delete. */
  type?: string;
  /** In change sets, with the id of what is to be deleted. */
  operType?: 'NEW' | 'DELETE';
  id?: number;
};
