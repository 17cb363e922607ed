import {createHTTPTask} from '@/core/net/createHTTPTask';
import {mergeParams} from '@/core/net/mergeParams';
import {SimpleHTTPError, type HTTPTask, type Params} from '@/core/net/SimpleHTTPService';
import {FormFieldDate} from '@/forms/fields/FormFieldDate';
import {FormFieldPicker} from '@/forms/fields/FormFieldPicker';
import {FormFieldText} from '@/forms/fields/FormFieldText';
import type {Form} from '@/forms/Form';
import type {FormRecord} from '@/forms/FormField';
import {FormFieldStaffer} from '@/forms/staffers/FormFieldStaffer';
import type {DocumentDetail} from '../details/DocumentDetail';
import {readAgain} from '../details/readAgain';
import type {DocumentRecord} from '../DocumentRecord';
import type {RequestParams} from '../lists/DocumentList';
import {holds} from '../operations/holds';

/**
 * Changes documents of one kind. The base suits a form whose fields are named as those of the document; kinds that
 * convert between the two override both directions.
 */
export abstract class EditDocument<Row extends object = object, Values extends object = object> {
  abstract readonly documentName: string;

  abstract getDocumentDetail(): DocumentDetail<Row>;
  /** Without values only its fields are asked for. */
  abstract getForm(values?: Partial<Values>): Form<Values, object>;
  abstract getSaveDocumentRequestParams(): RequestParams;

  /** Servers write 0 where nothing is chosen: such pickers start empty. */
  getFormInitialData(document: DocumentRecord<Row>): Partial<Values> {
    const values: FormRecord = {...document};
    for (const field of this.getForm().getFields()) {
      if (!(field instanceof FormFieldPicker)) continue;
      const {labelFieldName, valueFieldName} = field.props;
      if (values[valueFieldName] !== 0) continue;
      delete values[labelFieldName];
      delete values[valueFieldName];
    }
    return values as Partial<Values>;
  }

  /**
   * The server keeps what isn't sent, so a value that the user has cleared is sent as an empty one. A row that was
   * not shown has no key in the submitted values: what the document holds there stays.
   */
  getDocumentDataToSave(values: Values, document: DocumentRecord<Row>): object {
    const data = {...values} as FormRecord;
    const stored = document as FormRecord;
    const isCleared = (key: string) => key in data && isEmpty(data[key]);
    for (const field of this.getForm().getFields()) {
      if (field instanceof FormFieldText || field instanceof FormFieldDate) {
        const {fieldName} = field;
        if (isCleared(fieldName) && !isEmpty(stored[fieldName])) data[fieldName] = '';
      } else if (field instanceof FormFieldPicker || field instanceof FormFieldStaffer) {
        const {labelFieldName, valueFieldName} = field.props;
        if (isCleared(valueFieldName) && isCleared(labelFieldName) && stored[valueFieldName] !== 0) {
          Object.assign(data, {[valueFieldName]: 0, [labelFieldName]: ''});
        }
      }
    }
    return data;
  }

  /** The timestamp lets the server refuse the save when somebody else was faster. */
  saveDocument(values: Values, document: DocumentRecord<Row>): HTTPTask<unknown> {
    const {endPoint, params, method} = this.getSaveDocumentRequestParams();
    const {timestamp} = document as {timestamp?: number | null};
    const data = this.getDocumentDataToSave(values, document) as Params;
    return createHTTPTask(endPoint, mergeParams(params, data, {timestamp: timestamp ?? 0}), method);
  }

  /**
   * Where a colleague was faster, but has changed nothing that is sent here, like a mark of urgency, the save goes on top
   * of theirs: nobody should have to type everything again. `refuse` fails where what they did leaves nothing to save.
   */
  async saveOnTop(
    values: Values,
    document: DocumentRecord<Row>,
    refuse: (current: DocumentRecord<Row>) => void,
  ) {
    try {
      await this.saveDocument(values, document).promise;
    } catch (error) {
      if (!(error instanceof SimpleHTTPError)) throw error;
      const current = await readAgain(this.getDocumentDetail(), document);
      refuse(current);
      if (holds(current, document) || !this.isSameToSave(values, document, current)) throw error;
      await this.saveDocument(values, current).promise;
    }
  }

  private isSameToSave(values: Values, before: DocumentRecord<Row>, current: DocumentRecord<Row>) {
    const keys = Object.keys(this.getDataToCompare(values, before));
    const [was, is] = [before, current].map((document) => {
      const data = new Map(Object.entries(this.getStoredData(document)));
      return Object.fromEntries(keys.map((key) => [key, data.get(key)]));
    });
    return holds(is, was) && holds(was, is);
  }

  /** What a save would send if nobody had changed the document in the form. */
  private getStoredData(document: DocumentRecord<Row>) {
    return this.getDataToCompare(this.getFormInitialData(document) as Values, document);
  }

  /**
   * After a save whose answer was lost: whether the document has these values by now, so that saving them again would
   * change nothing. Undefined where it has changed otherwise: somebody else was faster, or the server words it anew.
   */
  isSaved(values: Values, current: DocumentRecord<Row>, before: DocumentRecord<Row>): boolean | undefined {
    const {timestamp} = before as {timestamp?: number};
    if (timestamp && timestamp === (current as {timestamp?: number}).timestamp) return false;
    return holds(this.getStoredData(current), this.getDataToCompare(values, current)) || undefined;
  }

  /** Kinds that tell what has become of a list override this where the document alone doesn't show it. */
  protected getDataToCompare(values: Values, document: DocumentRecord<Row>) {
    return this.getDocumentDataToSave(values, document);
  }
}

const isEmpty = (value: unknown) => value === undefined || value === null || value === '';
