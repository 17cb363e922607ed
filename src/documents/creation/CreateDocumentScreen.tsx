import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useCloseScreen} from '@/core/navigation/useCloseScreen';
import {useTranslation} from '@/i18n/useTranslation';
import {TLScreen} from '@/ui/TLScreen';
import type {DocumentRoutes} from '../routes';
import type {CreateDocument} from './CreateDocument';
import {CreateDocumentScreenView} from './CreateDocumentScreenView';

export type CreateDocumentScreenParams = {creater: CreateDocument};

/** Creates a document of any kind that needs no steps before its form. */
export function CreateDocumentScreen({route}: ScreenProps<DocumentRoutes, 'CreateDocument'>) {
  return <CreationPage creater={route.params.creater} />;
}

/** The same as a screen of one kind's own: `creationScreen(() => new CreateRuKuDan())`. */
export function creationScreen(getCreater: () => CreateDocument) {
  return function CreationScreen() {
    const [creater] = useState(getCreater);
    return <CreationPage creater={creater} />;
  };
}

/** For kinds whose route says more of the new document. */
export function CreationPage({creater}: {creater: CreateDocument}) {
  const {t} = useTranslation('screens');
  const close = useCloseScreen();
  return (
    <TLScreen title={creater.title ?? t('create_document.title_prefix') + creater.documentName}>
      <CreateDocumentScreenView creater={creater} onRequestClose={close} />
    </TLScreen>
  );
}
