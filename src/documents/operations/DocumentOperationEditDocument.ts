import type {AppNavigation} from '@/core/navigation/routes';
import {t} from '@/i18n/translate';
import type {EditDocument} from '../creation/EditDocument';
import type {DocumentRecord} from '../DocumentRecord';
import {DocumentOperationRouter} from './DocumentOperationRouter';

/** Edits one document. A kind gives its editor, and says which documents can still be edited. */
export abstract class DocumentOperationEditDocument<
  Row extends object = object,
> extends DocumentOperationRouter<Row> {
  override readonly name: string = t('business:document_operation.edit');
  override readonly type = 'update';

  abstract getEditor(): EditDocument<Row>;

  override isValid(_document: Row) {
    return true;
  }

  override route(navigation: AppNavigation, [target]: DocumentRecord<Row>[]) {
    if (target) navigation.navigate('EditDocument', {editor: this.getEditor(), target, operation: this});
  }
}
