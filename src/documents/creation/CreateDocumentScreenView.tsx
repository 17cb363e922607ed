import {useState} from 'react';
import {NotificationDocumentOperationSuccess} from '@/core/notifications/notifications';
import {useNotificationHandler} from '@/core/notifications/useNotificationHandler';
import {DocumentDetailView, type DocumentDetailViewProps} from '../details/DocumentDetailView';
import {isSameDocument} from '../DocumentRecord';
import type {CreateDocument} from './CreateDocument';
import {CreateDocumentView, type CreatedDocument} from './CreateDocumentView';

type CreateDocumentScreenViewProps = {
  creater: CreateDocument;
  onRequestClose: () => void;
  /** The document exists now: there is no way back to the steps before. */
  onSuccess?: () => void;
};

/** Below a navigation bar: the form of a new document, then the document. */
export function CreateDocumentScreenView({
  creater,
  onRequestClose,
  onSuccess,
}: CreateDocumentScreenViewProps) {
  const [created, setCreated] = useState<DocumentDetailViewProps>();
  // Mostly a document counts only once it is examined: the one that it was made from changes with it.
  useNotificationHandler((notification) => {
    if (!created || !(notification instanceof NotificationDocumentOperationSuccess)) return;
    if (isSameDocument(notification.updatedDocument, created.document)) creater.onEnd();
  });
  if (created) return <DocumentDetailView {...created} />;

  const showCreated = ({id, isUnfinished}: CreatedDocument) => {
    const {documentName, showDetailAfterCreated} = creater;
    const isShown = id && (showDetailAfterCreated || isUnfinished);
    const documentDetail = isShown ? creater.getDocumentDetail() : undefined;
    if (documentDetail) {
      const document = {id, documentKey: `${id}_${documentName}`};
      setCreated({
        document,
        documentDetail,
        documentName,
        operations: creater.getDocumentOperations(),
        onDocumentDeleted: onRequestClose,
      });
    }
    onSuccess?.();
    if (!documentDetail) onRequestClose();
  };
  return <CreateDocumentView creater={creater} onSuccess={showCreated} />;
}
