import {useQueryClient, type QueryKey} from '@tanstack/react-query';
import {NotificationDocumentOperationFinish} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {t} from '@/i18n/translate';
import type {RowView} from '../RowView';
import {DocumentOperation, type DocumentOperationViewProps} from './DocumentOperation';
import {useOnFirstShow} from './useOnFirstShow';

/** Hands the selected documents to the screen that waits for them under `queryKey`. */
export class MultipleSelectionOperation<Row extends object = object> extends DocumentOperation<Row> {
  override readonly name = t('business:operations.multiple_selection.confirm');
  override readonly type = 'none';
  override readonly allowBatch = true;
  override readonly isBatchOnly = true;

  constructor(readonly queryKey: QueryKey) {
    super();
  }

  override isValid() {
    return true;
  }

  override getDocumentOperationView(): RowView<DocumentOperationViewProps<Row>> {
    return HandOverView<Row>;
  }
}

type HandOverViewProps<Row extends object> = DocumentOperationViewProps<Row> & {
  operation: MultipleSelectionOperation<Row>;
};

function HandOverView<Row extends object>({operation, targets, onRequestClose}: HandOverViewProps<Row>) {
  const client = useQueryClient();
  useOnFirstShow(() => {
    client.setQueryData(operation.queryKey, targets);
    NotificationService.send(new NotificationDocumentOperationFinish(operation.type, targets, []));
    onRequestClose();
  });
  return null;
}
