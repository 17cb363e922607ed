import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import {useTranslation} from '@/i18n/useTranslation';
import {TLModuleService} from '@/modules/TLModuleService';
import {TLNavigationBar, TLNavigationBarButtonContainer} from '@/ui/bars/TLNavigationBar';
import {LightbulbOnOutlineIcon} from '@/ui/icons/AppIcons';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLScreen} from '@/ui/TLScreen';
import type {DocumentRoutes} from '../routes';
import type {DocumentList} from './DocumentList';
import {DocumentListContainer, hasBatchOperations} from './DocumentListContainer';
import {CreateButton} from './CreateButton';
import {SelectButton} from './SelectButton';
import {useCreatedDocuments} from './useCreatedDocuments';

export type DocumentListScreenParams = {
  documentList: DocumentList;
  initialParams?: Params;
  title?: string;
};

type DocumentListScreenProps = ScreenProps<DocumentRoutes, 'DocumentList'>;

/** One list of documents, full-screen. */
export function DocumentListScreen(props: DocumentListScreenProps) {
  const {documentList} = props.route.params;
  const [shown, setShown] = useState({documentList, count: 0});
  if (shown.documentList !== documentList) setShown({documentList, count: shown.count + 1});
  // `navigate` gives the screen in front another list: nothing of the first may stay.
  return <OneDocumentList key={shown.count} {...props} />;
}

function OneDocumentList({route}: DocumentListScreenProps) {
  const {documentList, initialParams, title} = route.params;
  const {documentName, documentListName, helpInfo} = documentList;
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const overlay = useLoadingModal();
  const [createModule] = useState(() => TLModuleService.getModule(documentList.getCreateModuleCode() ?? ''));
  const [canSelect] = useState(() => hasBatchOperations(documentList));
  const [selectable, setSelectable] = useState(false);
  const {createdCount, beginCreating} = useCreatedDocuments();
  return (
    <TLScreen
      bar={
        <TLNavigationBar
          title={title || documentListName || documentName}
          widerLeftRightContainer={[createModule, canSelect, helpInfo].filter(Boolean).length > 1}
          renderBarRightItems={() => (
            <>
              {createModule && <CreateButton module={createModule} onPress={beginCreating} />}
              {canSelect && <SelectButton selectable={selectable} onChangeSelectable={setSelectable} />}
              {helpInfo && (
                <TLNavigationBarButtonContainer
                  accessibilityLabel={t('document_list.help')}
                  onPress={() => overlay.showMessage(helpInfo.title, helpInfo.desc)}
                >
                  <LightbulbOnOutlineIcon size={fontSizes['2xl']} color={colors.NavigationBarTintColor} />
                </TLNavigationBarButtonContainer>
              )}
            </>
          )}
        />
      }
      overlay={overlay}
    >
      <DocumentListContainer
        documentList={documentList}
        initialParams={initialParams}
        selectable={selectable}
        onChangeSelectable={setSelectable}
        refreshCount={createdCount}
      />
    </TLScreen>
  );
}
