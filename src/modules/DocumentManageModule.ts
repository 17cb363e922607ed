import {Module} from './Module';

/** A module that opens a list of documents. */
export abstract class DocumentManageModule extends Module {}
