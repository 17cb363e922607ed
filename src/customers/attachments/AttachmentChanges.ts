import type {AccessoryModel} from '@/core/files/AccessoryModel';
import type {TLImageData} from '@/core/files/TLImageData';
import {TLImageDataLocal} from '@/core/files/TLImageDataLocal';
import {uploadFile} from '@/core/files/uploadFile';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OneWrite, outcomeOf} from '@/core/net/OneWrite';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {t} from '@/i18n/translate';
import type {LoadingModalController} from '@/ui/modals/useLoadingModal';
import {requestAccessory} from './useAccessory';

/** An attachment on the server and how the form shows it. */
export type AttachedImage = {id: number; image: TLImageData};

/**
 * Saves pictures one by one, each as an attachment of its own, and remembers what is done: after a failure the next try
 * does only the rest.
 */
export class AttachmentChanges {
  /** The addresses of uploaded pictures, by their unique ids. */
  private readonly addresses = new Map<string, string>();
  /** What has been begun, and what of it is done: by the unique ids of added pictures, the ids of dropped ones. */
  private readonly writes = new Map<string | number, OneWrite>();
  private readonly done = new Set<string | number>();

  constructor(
    private readonly agentId: number,
    private readonly agentType: string,
    private readonly overlay: LoadingModalController,
  ) {}

  /** Makes the attachments on the server those that the user has left. */
  async save(images: readonly TLImageData[], attached: readonly AttachedImage[]) {
    const added = images
      .filter((image) => image instanceof TLImageDataLocal)
      .filter(({uniqueId}) => !this.done.has(uniqueId));
    for (const [place, image] of added.entries()) {
      await this.add(image, {current: place + 1, total: added.length});
    }
    const kept = new Set(images.map(({uniqueId}) => uniqueId));
    const dropped = attached.filter(({id, image}) => !kept.has(image.uniqueId) && !this.done.has(id));
    for (const [place, {id}] of dropped.entries()) {
      const count = {current: place + 1, total: dropped.length};
      this.overlay.showLoading(t('screens:accessory_management.deleting_photo', count));
      await this.write(
        id,
        () => createHTTPTask(`${ServerEndpoints.deleteAccessory}/${id}`, undefined, 'put').promise,
        (stored) => !stored.some((one) => one.id === id),
      );
    }
  }

  private async add(image: TLImageDataLocal, count: {current: number; total: number}) {
    const {agentId, agentType} = this;
    const abort = new AbortController();
    this.overlay.showLoading(t('screens:accessory_management.uploading_photo', count), () => abort.abort());
    const body = {
      createrId: LoginDataServiceUtils.getStafferId(),
      createrName: LoginDataServiceUtils.getStafferName(),
      agentId,
      agentType,
      netUrl: await this.upload(image, abort),
    };
    await this.write(
      image.uniqueId,
      () => createHTTPTask(ServerEndpoints.saveAccessory, body, 'post', ['sysCode', 'userId']).promise,
      (stored) => stored.some(({filePath}) => LoginDataServiceUtils.getFileUri(filePath) === body.netUrl),
    );
  }

  /** Where an answer is lost, the attachments on the server tell whether it was done. */
  private async write(
    key: string | number,
    request: () => Promise<unknown>,
    isDone: (stored: AccessoryModel[]) => boolean,
  ) {
    const write = this.writes.get(key) ?? new OneWrite();
    this.writes.set(key, write);
    await write.send(request, async () =>
      outcomeOf(isDone((await requestAccessory(this.agentId, this.agentType).promise) ?? [])),
    );
    this.done.add(key);
  }

  private async upload({uniqueId, uri, name, mime = ''}: TLImageDataLocal, abort: AbortController) {
    const known = this.addresses.get(uniqueId);
    if (known) return known;
    const {filePath} = await uploadFile(uri, name, mime, abort);
    const address = LoginDataServiceUtils.getFileUri(filePath) ?? filePath;
    this.addresses.set(uniqueId, address);
    return address;
  }
}
