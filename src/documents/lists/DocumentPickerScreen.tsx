import type {QueryKey} from '@tanstack/react-query';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {useTranslation} from '@/i18n/useTranslation';
import {TLScreen} from '@/ui/TLScreen';
import type {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentRoutes} from '../routes';
import type {DocumentList} from './DocumentList';
import {DocumentPickerViewSingle} from './DocumentPickerViewSingle';

export type DocumentPickerScreenParams = {
  documentList: DocumentList;
  /** Where the opener waits for the chosen document. */
  queryKey: QueryKey;
  initialSelectedDocuments?: DocumentRecord[];
  /** Loads the whole document, where the opener needs more than a row of the list. */
  documentDetail?: DocumentDetail;
  selectable?: boolean;
};

/** Lets a form choose one document. */
export function DocumentPickerScreen({route}: ScreenProps<DocumentRoutes, 'DocumentPicker'>) {
  const {queryKey, selectable = true, ...picker} = route.params;
  const {t} = useTranslation('screens');
  const handBack = useScreenResult<DocumentRecord>(queryKey);
  const {documentName} = picker.documentList;
  return (
    <TLScreen title={t('document_picker.select_document', {documentName})}>
      <DocumentPickerViewSingle {...picker} selectable={selectable} onDocumentPicked={handBack} />
    </TLScreen>
  );
}
