import type {TLImageData} from '@/core/files/TLImageData';
import {imageDatasToUploadSuccessResults} from '@/core/files/UploadSuccessResultUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {RequestParamsUtils} from '@/core/state/RequestParamsUtils';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {RenWuDetail} from './RenWuDetail';
import type {RenWuModel} from './RenWuModel';

type Photos = {images: TLImageData[]};

/** The change that completes a task of the user with up to three photos. After a lost answer the task is looked at. */
export const finishWithPhotos = (target: DocumentRecord<RenWuModel>, values: Photos) => ({
  target,
  values,
  send: ({images}: Photos) => {
    const photos = imageDatasToUploadSuccessResults(images).map(({filePath}) => filePath);
    const {endPoint, params} = getFinishRequest(target, photos);
    return createHTTPTask(endPoint, params);
  },
  detail: new RenWuDetail({owned: 'Y'}),
  isSaved: (_: Photos, {compTimeLong}: RenWuModel) => Boolean(compTimeLong),
});

/** With the paths of the photos on the server. */
export const getFinishRequest = (
  {id}: RenWuModel,
  [imgBig = '', imgBigB = '', imgBigC = '']: readonly string[] = [],
) => ({
  endPoint: ServerEndpoints.woDeRenWuWanGong,
  params: {...RequestParamsUtils.getPCAddressParams(), taskIds: String(id), imgBig, imgBigB, imgBigC},
});
