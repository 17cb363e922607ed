import {useState} from 'react';
import type {DocumentRecord} from '../DocumentRecord';
import type {RowView} from '../RowView';
import type {DocumentOperation, DocumentOperationViewProps} from './DocumentOperation';

type Running<Row extends object> = Pick<DocumentOperationViewProps<Row>, 'operation' | 'targets'> & {
  /** Asked for once: an operation may make a new one each time, which would start its work again. */
  View: RowView<DocumentOperationViewProps<Row>>;
};

/** The operation that the user has pressed. Its view lies over the documents until it closes. */
export function useRunningOperation<Row extends object>(documentName: string) {
  const [running, setRunning] = useState<Running<Row>>();
  const close = () => setRunning(undefined);
  return {
    run: (operation: DocumentOperation<Row>, targets: DocumentRecord<Row>[]) =>
      setRunning({operation, targets, View: operation.getDocumentOperationView()}),
    view: running && (
      <running.View
        documentName={documentName}
        operation={running.operation}
        targets={running.targets}
        onRequestClose={close}
      />
    ),
  };
}
