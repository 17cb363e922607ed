import type {TLImageData} from '@/core/files/TLImageData';
import {TLImageDataLocal} from '@/core/files/TLImageDataLocal';
import {uploadFile} from '@/core/files/uploadFile';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {SimpleHTTPError, type HTTPTask} from '@/core/net/SimpleHTTPService';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {t} from '@/i18n/translate';
import {failWrite} from '@/documents/failWrite';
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
  private readonly saved = new Set<string>();
  private readonly removed = new Set<number>();
  private attached: readonly AttachedImage[] = [];
  /** An answer was lost: the server may have done more than is known here. */
  private wasLost = false;

  constructor(
    private readonly agentId: number,
    private readonly agentType: string,
    private readonly overlay: LoadingModalController,
  ) {}

  /** Makes the attachments on the server those that the user has left. */
  async save(images: readonly TLImageData[], attached: readonly AttachedImage[]) {
    this.attached = attached;
    if (this.wasLost) await this.recall();
    const added = images
      .filter((image) => image instanceof TLImageDataLocal)
      .filter(({uniqueId}) => !this.saved.has(uniqueId));
    for (const [place, image] of added.entries()) {
      await this.add(image, {current: place + 1, total: added.length});
    }
    const kept = new Set(images.map(({uniqueId}) => uniqueId));
    const dropped = attached.filter(({id, image}) => !kept.has(image.uniqueId) && !this.removed.has(id));
    for (const [place, {id}] of dropped.entries()) {
      const count = {current: place + 1, total: dropped.length};
      this.overlay.showLoading(t('screens:accessory_management.deleting_photo', count));
      const task = createHTTPTask(`${ServerEndpoints.deleteAccessory}/${id}`, undefined, 'put');
      await this.write(task, () => this.removed.has(id));
      this.removed.add(id);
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
    const task = createHTTPTask(ServerEndpoints.saveAccessory, body, 'post', ['sysCode', 'userId']);
    await this.write(task, () => this.saved.has(image.uniqueId));
    this.saved.add(image.uniqueId);
  }

  /** Where the answer is lost, the attachments on the server tell whether it was done. */
  private async write(task: HTTPTask<unknown>, isDone: () => boolean) {
    try {
      await task.promise;
    } catch (error) {
      if (error instanceof SimpleHTTPError) throw error;
      this.wasLost = true;
      const isKnown = await this.recall().then(
        () => true,
        () => false,
      );
      if (!isDone()) failWrite(error, isKnown ? false : undefined);
    }
  }

  /** Finds out what the server has done of all that was sent. */
  private async recall() {
    const stored = (await requestAccessory(this.agentId, this.agentType).promise) ?? [];
    const addresses = new Set(stored.map(({filePath}) => LoginDataServiceUtils.getFileUri(filePath)));
    for (const [uniqueId, address] of this.addresses) {
      if (addresses.has(address)) this.saved.add(uniqueId);
    }
    const ids = new Set(stored.map(({id}) => id));
    for (const {id} of this.attached) {
      if (!ids.has(id)) this.removed.add(id);
    }
    this.wasLost = false;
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
