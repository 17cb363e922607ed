import {useState} from 'react';
import {useCloseScreen} from '@/core/navigation/useCloseScreen';
import {OneWrite} from '@/core/net/OneWrite';
import {SimpleHTTPError, type HTTPTask} from '@/core/net/SimpleHTTPService';
import {announceDocument, announceWork} from '@/core/notifications/announceDocument';
import {NotificationDocumentOperationFinish} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {t} from '@/i18n/translate';
import {uploadFormImages} from '@/forms/images/uploadFormImages';
import {useImageUploader} from '@/forms/images/useImageUploader';
import {useLoadingModal, type LoadingModalController} from '@/ui/modals/useLoadingModal';
import type {DocumentDetail} from '../details/DocumentDetail';
import {findOutcome} from '../details/findOutcome';
import {readAgain} from '../details/readAgain';
import type {DocumentRecord, OperationType} from '../DocumentRecord';
import {holds} from './holds';

/** The request, as `createHTTPTask` gives it. Once begun, nobody cancels it. */
type Sent = Pick<HTTPTask<unknown>, 'promise'>;

type FormChange<Row extends object, Values extends object> = {
  /** The submitted form. New photos in it are uploaded first. */
  values: Values;
  /** `current` is the document as the user saw it, or as it is by now where `needsCurrent` says so. */
  send: (uploaded: Values, current: DocumentRecord<Row>) => Sent;
  /**
   * The server replaces more than the user has changed. `detail` reads the document once more, so that what colleagues
   * have stored meanwhile stays; while it can't be read, nothing is sent.
   */
  needsCurrent?: boolean;
  /** Whether a document, read after a lost answer, has what was sent; undefined where that can't be told. */
  isSaved?: (uploaded: Values, current: DocumentRecord<Row>) => boolean | undefined;
};

type PlainChange = {send: () => Sent};

type AnyChange<Row extends object> = {
  /** The document as the user saw it. */
  target: DocumentRecord<Row>;
  /** What the change means for those who show the document. Without it nobody does, and a success is not looked at. */
  type?: OperationType;
  /** What is different afterwards, as far as it is known here. After a lost answer a document is looked at for it. */
  changes?: Partial<Row>;
  /** Reads the document again. */
  detail?: DocumentDetail<Row>;
  /** What comes next on this screen; without it the screen closes. Not for those who have left it. */
  then?: (document: DocumentRecord<Row>) => void;
  /** What comes next once the user has read of a failure. Without it the screen stays as it is, for another try. */
  afterFail?: () => void;

  /** What the overlay says: while it works, after a success, and above a failure. */
  loading: string;
  success: string;
  fail: string;
};

export type DocumentChange<Row extends object, Values extends object> = AnyChange<Row> &
  (PlainChange | FormChange<Row, Values>);

/**
 * The one end of every screen that changes a document: it uploads what is new, sends, reads the document again, closes
 * the screen and tells those who show the document, also when the user has left meanwhile. Once the server has
 * accepted, the change counts, whatever goes wrong after that. The screen draws the overlay. `write` is for a change that
 * can be begun again on another screen.
 */
export function useChangeDocument(write?: OneWrite) {
  const overlay = useLoadingModal();
  const upload = useImageUploader();
  const close = useCloseScreen();
  const [changes] = useState(() => new DocumentChanges(overlay, upload, write));
  const changeDocument = <Row extends object, Values extends object>(change: DocumentChange<Row, Values>) =>
    void changes.run(change, close);
  return {overlay, changeDocument};
}

/** The changes that one screen makes, one at a time. */
class DocumentChanges {
  constructor(
    private readonly overlay: LoadingModalController,
    private readonly upload: ReturnType<typeof useImageUploader>,
    private readonly write = new OneWrite(),
  ) {}

  async run<Row extends object, Values extends object>(
    change: DocumentChange<Row, Values>,
    close: () => void,
  ) {
    const {overlay} = this;
    if (overlay.isBusy) return overlay.refusePress();
    overlay.isBusy = true;
    overlay.showLoading(change.loading);
    const saved = await this.save(change).catch((error) =>
      overlay.showFail(change.fail, error, change.afterFail),
    );
    if (saved) await this.finish({...change, then: change.then ?? close}, saved);
    // A screen that closes takes no further press on its way out.
    overlay.isBusy = Boolean(saved) && !change.then;
  }

  private async save<Row extends object, Values extends object>(
    change: DocumentChange<Row, Values>,
  ): Promise<Saved<Row>> {
    const {target, type, changes, detail} = change;
    const {send, isSaved} = await this.prepare(change);
    let found: DocumentRecord<Row> | undefined;
    const look = () =>
      findOutcome(detail, target, (current) => {
        const isDone = isSaved(current);
        if (isDone) found = current;
        return isDone;
      });
    await this.write
      .send(() => send().promise, look)
      .catch((error) => {
        // Whether it was done or not: those who show the document find out.
        if (type && !(error instanceof SimpleHTTPError)) {
          NotificationService.send(new NotificationDocumentOperationFinish(type, [], [target]));
        }
        throw error;
      });
    if (found) return {document: found};
    const known = {...target, ...changes};
    // Nobody goes on showing the document, or it can't be read again.
    if (!type || type === 'delete' || !detail) return {document: known};
    const document = await readAgain(detail, known);
    return {document, isOutdated: document === known};
  }

  /** Uploads what is new. */
  private async prepare<Row extends object, Values extends object>(change: DocumentChange<Row, Values>) {
    const hasChanges = (current: DocumentRecord<Row>) => canSeeChanges(change, current);
    if (!('values' in change)) return {send: change.send, isSaved: hasChanges};
    const {values, isSaved, loading, target, detail, needsCurrent} = change;
    const {overlay, upload} = this;
    const uploaded = await uploadFormImages(values, (images) => upload(images, overlay));
    overlay.showLoading(loading);
    const current = needsCurrent && detail ? await detail.getDocumentDetail(target) : target;
    return {
      send: () => change.send(uploaded, current),
      isSaved: isSaved ? (current: DocumentRecord<Row>) => isSaved(uploaded, current) : hasChanges,
    };
  }

  private async finish<Row extends object>(
    {type, success, then}: AnyChange<Row>,
    {document, isOutdated}: Saved<Row>,
  ) {
    const {overlay} = this;
    overlay.showSuccess(success);
    await overlay.whenClosed();
    if (isOutdated && !overlay.isGone) {
      overlay.showMessage(success, t('components:document_operation.not_reloaded'));
      await overlay.whenClosed();
    }
    // This screen closes first: a detail below it may close when the change is announced.
    if (!overlay.isGone) then?.(document);
    if (type) announceDocument(type, document, isOutdated);
    else announceWork(document);
  }
}

type Saved<Row extends object> = {
  document: DocumentRecord<Row>;
  /** It could not be read again. */
  isOutdated?: boolean;
};

/** Undefined where the document was already as it should become: then nobody can tell. */
function canSeeChanges<Row extends object>({target, changes}: AnyChange<Row>, current: DocumentRecord<Row>) {
  return changes && !holds(target, changes) ? holds(current, changes) : undefined;
}
