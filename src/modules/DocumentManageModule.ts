import type {DocumentList} from '@/documents/lists/DocumentList';
import {Module} from './Module';

/** A module that opens a list of documents. */
export abstract class DocumentManageModule extends Module {
  /** A new list at each call: it belongs to the screen that it opens. */
  abstract getDocumentList(): DocumentList;
}
