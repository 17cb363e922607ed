import {defineRoutes} from '@/core/navigation/routes';
import {DocumentListScreen, type DocumentListScreenParams} from './lists/DocumentListScreen';
import {DocumentPickerScreen, type DocumentPickerScreenParams} from './lists/DocumentPickerScreen';
import {FilterScreen, type FilterScreenParams} from './lists/FilterScreen';
import {
  MultipleDocumentListScreen,
  type MultipleDocumentListScreenParams,
} from './lists/MultipleDocumentListScreen';

export type DocumentRoutes = {
  DocumentList: DocumentListScreenParams;
  MultipleDocumentList: MultipleDocumentListScreenParams;
  DocumentPicker: DocumentPickerScreenParams;
  Filter: FilterScreenParams;
};

/** What every kind of document is shown with. */
export const documentRoutes = defineRoutes<DocumentRoutes>({
  DocumentList: () => DocumentListScreen,
  MultipleDocumentList: () => MultipleDocumentListScreen,
  DocumentPicker: () => DocumentPickerScreen,
  Filter: () => FilterScreen,
});
