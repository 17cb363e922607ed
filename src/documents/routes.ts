import {defineRoutes} from '@/core/navigation/routes';
import {CreateDocumentScreen, type CreateDocumentScreenParams} from './creation/CreateDocumentScreen';
import {EditDocumentScreen, type EditDocumentScreenParams} from './creation/EditDocumentScreen';
import {DocumentDetailScreen, type DocumentDetailScreenParams} from './details/DocumentDetailScreen';
import {DocumentListScreen, type DocumentListScreenParams} from './lists/DocumentListScreen';
import {DocumentPickerScreen, type DocumentPickerScreenParams} from './lists/DocumentPickerScreen';
import {FilterScreen, type FilterScreenParams} from './lists/FilterScreen';
import {
  MultipleDocumentListScreen,
  type MultipleDocumentListScreenParams,
} from './lists/MultipleDocumentListScreen';
import {CancelDocumentScreen, type CancelDocumentScreenParams} from './operations/CancelDocumentScreen';

export type DocumentRoutes = {
  DocumentList: DocumentListScreenParams;
  MultipleDocumentList: MultipleDocumentListScreenParams;
  DocumentPicker: DocumentPickerScreenParams;
  Filter: FilterScreenParams;
  DocumentDetail: DocumentDetailScreenParams;
  CreateDocument: CreateDocumentScreenParams;
  EditDocument: EditDocumentScreenParams;
  CancelDocument: CancelDocumentScreenParams;
};

/** What every kind of document is shown with. */
export const documentRoutes = defineRoutes<DocumentRoutes>({
  DocumentList: () => DocumentListScreen,
  MultipleDocumentList: () => MultipleDocumentListScreen,
  DocumentPicker: () => DocumentPickerScreen,
  Filter: () => FilterScreen,
  DocumentDetail: () => DocumentDetailScreen,
  CreateDocument: () => CreateDocumentScreen,
  EditDocument: () => EditDocumentScreen,
  CancelDocument: () => CancelDocumentScreen,
});
