import {View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {useCloseScreen} from '@/core/navigation/useCloseScreen';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import type {DocumentRoutes} from '../routes';
import {DocumentDetailView, type DocumentDetailViewProps} from './DocumentDetailView';

export type DocumentDetailScreenParams = Omit<DocumentDetailViewProps, 'onDocumentDeleted'>;

/** One document, full-screen. */
export function DocumentDetailScreen({route}: ScreenProps<DocumentRoutes, 'DocumentDetail'>) {
  const {t} = useTranslation('screens');
  const close = useCloseScreen();
  return (
    <View style={{flex: 1}}>
      <TLNavigationBar title={t('document.detail_title', {name: route.params.documentName})} />
      <DocumentDetailView {...route.params} onDocumentDeleted={close} />
    </View>
  );
}
