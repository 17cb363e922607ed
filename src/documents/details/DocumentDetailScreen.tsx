import {StackActions} from '@react-navigation/native';
import {View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import type {DocumentRoutes} from '../routes';
import {DocumentDetailView, type DocumentDetailViewProps} from './DocumentDetailView';

export type DocumentDetailScreenParams = Omit<DocumentDetailViewProps, 'onDocumentDeleted'>;

/** One document, full-screen. */
export function DocumentDetailScreen({route, navigation}: ScreenProps<DocumentRoutes, 'DocumentDetail'>) {
  const {t} = useTranslation('screens');
  // `goBack` would close what the user has opened over it meanwhile.
  const close = () =>
    navigation.dispatch(({key}) => ({...StackActions.pop(), source: route.key, target: key}));
  return (
    <View style={{flex: 1}}>
      <TLNavigationBar title={t('document.detail_title', {name: route.params.documentName})} />
      <DocumentDetailView {...route.params} onDocumentDeleted={close} />
    </View>
  );
}
