import type {AppNavigation} from '@/core/navigation/routes';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import type {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';
import type {RowView} from '../RowView';
import {DocumentOperation, type DocumentOperationViewProps} from './DocumentOperation';
import {useOnFirstShow} from './useOnFirstShow';

/** Opens the screen that does the work. That screen announces what has changed. */
export abstract class DocumentOperationRouter<Row extends object = object> extends DocumentOperation<Row> {
  /** Receives all chosen documents; unless it allows batches, it takes the first. */
  abstract route(
    navigation: AppNavigation,
    targets: DocumentRecord<Row>[],
    documentDetail?: DocumentDetail<Row>,
  ): void;

  override getDocumentOperationView(): RowView<DocumentOperationViewProps<Row>> {
    return RouterView<Row>;
  }
}

/** What such a screen usually receives. */
export type OperationScreenParams<Row extends object = object> = {
  operation: DocumentOperation<Row>;
  target: DocumentRecord<Row>;
};

type RouterViewProps<Row extends object> = DocumentOperationViewProps<Row> & {
  operation: DocumentOperationRouter<Row>;
};

function RouterView<Row extends object>({
  operation,
  targets,
  documentDetail,
  onRequestClose,
}: RouterViewProps<Row>) {
  const navigation = useAppNavigation();
  useOnFirstShow(() => {
    operation.route(navigation, targets, documentDetail);
    onRequestClose();
  });
  return null;
}
