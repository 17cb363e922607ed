import {useState} from 'react';
import type {DocumentRecord} from '../DocumentRecord';
import type {RowView} from '../RowView';
import type {DocumentOperation, DocumentOperationViewProps} from './DocumentOperation';

type Running<Row extends object> = Pick<DocumentOperationViewProps<Row>, 'operation' | 'targets'> & {
  /** Asked for once: an operation may make a new one each time, which would start its work again. */
  View: RowView<DocumentOperationViewProps<Row>>;
  /** What is done to which documents: the second press of a double tap begins nothing new, any other press does. */
  key: string;
};

/** The operation that the user has pressed. Its view lies over the documents until it closes. */
export function useRunningOperation<Row extends object>(
  screen: Pick<DocumentOperationViewProps<Row>, 'documentName' | 'documentDetail' | 'isInDetail'>,
  onSettled?: (documents: DocumentRecord[]) => void,
) {
  const [running, setRunning] = useState<Running<Row>>();
  const close = (key: string) => setRunning((now) => (now?.key === key ? undefined : now));
  return {
    run: (operation: DocumentOperation<Row>, targets: DocumentRecord<Row>[]) => {
      const key = [operation.name, ...targets.map(({documentKey}) => documentKey)].join();
      setRunning({operation, targets, View: operation.getDocumentOperationView(), key});
    },
    view: running && (
      <running.View
        {...screen}
        key={running.key}
        operation={running.operation}
        targets={running.targets}
        onRequestClose={(settled = []) => {
          close(running.key);
          onSettled?.(settled);
        }}
      />
    ),
  };
}
