import type {ScreenProps} from '@/core/navigation/routes';
import type {DocumentRoutes} from '../routes';
import {
  MultipleDocumentListScreenView,
  type MultipleDocumentListEntry,
} from './MultipleDocumentListScreenView';

export type MultipleDocumentListScreenParams = {
  initialData: MultipleDocumentListEntry[];
  initialIndex?: number;
};

export function MultipleDocumentListScreen({route}: ScreenProps<DocumentRoutes, 'MultipleDocumentList'>) {
  return <MultipleDocumentListScreenView {...route.params} />;
}
