import type {Bill} from '../Bill';
import type {EditDocument} from '../creation/EditDocument';
import {CancelDocumentOperation} from './CancelDocumentOperation';
import type {DocumentOperation} from './DocumentOperation';
import {DocumentOperationEditDocument} from './DocumentOperationEditDocument';
import {ExaminedOperation} from './ExaminedOperation';
import type {PlainlyExaminedModule} from './examineOperations';

/** What can be done to most bills, in their list and in their detail: examine, unexamine, void and edit. */
export const billOperations = <Row extends Partial<Bill>>(
  module: PlainlyExaminedModule,
  getEditor: () => EditDocument<Row>,
): DocumentOperation<Row>[] => [
  new ExaminedOperation(module, 'EXAM'),
  new ExaminedOperation(module, 'UNEXAM'),
  new CancelDocumentOperation(module),
  new EditBillOperation(getEditor),
];

/** The same for a bill that has just been made: there some kinds begin with what takes it back. */
export const newBillOperations = <Row extends Partial<Bill>>(
  module: PlainlyExaminedModule,
  getEditor: () => EditDocument<Row>,
): DocumentOperation<Row>[] => [
  new CancelDocumentOperation(module),
  new ExaminedOperation(module, 'EXAM'),
  new ExaminedOperation(module, 'UNEXAM'),
  new EditBillOperation(getEditor),
];

/** Edits a bill as long as it is neither examined nor voided. */
export class EditBillOperation<Row extends object = object> extends DocumentOperationEditDocument<Row> {
  constructor(override readonly getEditor: () => EditDocument<Row>) {
    super();
  }

  override isValid({examined, enabled}: Partial<Bill>) {
    return examined === 'N' && enabled !== 'N';
  }
}
