import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import {useTranslation} from '@/i18n/useTranslation';
import {DocumentListView} from '@/documents/lists/DocumentListView';
import {TLNavigationBarButtonContainer} from '@/ui/bars/TLNavigationBar';
import {TLNavigationBarSegmented} from '@/ui/bars/TLNavigationBarSegmented';
import {SettingsIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLScreen} from '@/ui/TLScreen';
import type {OutputDetailsParams, OutputRoutes} from '../routes';
import {AnZhuangChanZhiMingXiList} from './AnZhuangChanZhiMingXiList';
import type {ChanZhiMingXiList} from './ChanZhiMingXiList';
import {
  getDefaultOutputKind,
  getOutputKindName,
  getOutputKinds,
  type ChanZhiMingXiEventType,
} from './outputKinds';
import {ShengChanChanZhiMingXiList} from './ShengChanChanZhiMingXiList';
import {TLPickDefaultChanZhiMingXiEventTypeModal} from './TLPickDefaultChanZhiMingXiEventTypeModal';
import {XiaoShouChanZhiMingXiList} from './XiaoShouChanZhiMingXiList';

/** What people have earned in production. */
export function ChanZhiMingXiScreen({route: {params}}: ScreenProps<OutputRoutes, 'ChanZhiMingXi'>) {
  return (
    <ListOfEachKind
      {...params}
      createList={(kind) => new ShengChanChanZhiMingXiList(params.roleCode, kind)}
    />
  );
}

/** What people have earned by selling. */
export function XiaoShouChanZhiMingXiScreen({
  route: {params},
}: ScreenProps<OutputRoutes, 'XiaoShouChanZhiMingXi'>) {
  return (
    <ListOfEachKind {...params} createList={(kind) => new XiaoShouChanZhiMingXiList(kind, params.roleCode)} />
  );
}

type ListOfEachKindProps = OutputDetailsParams & {
  createList: (kind: ChanZhiMingXiEventType) => ChanZhiMingXiList;
};

/** The days, the search and the filters stay when the tab changes. */
function ListOfEachKind({roleCode, initialParams, createList}: ListOfEachKindProps) {
  const show = (kind: ChanZhiMingXiEventType) => ({kind, documentList: createList(kind)});
  const [{kind, documentList}, setShown] = useState(() => show(getDefaultOutputKind(roleCode)));
  const [params, setParams] = useState<Params>(() => ({
    ...documentList.getListDefaultParams(),
    ...initialParams,
  }));
  return (
    <OutputDetails
      roleCode={roleCode}
      kind={kind}
      onChangeKind={(next) => setShown(show(next))}
      documentList={documentList}
      params={params}
      onChangeParams={setParams}
    />
  );
}

/** What people have earned by installations. The kind is one of the list's parameters. */
export function AnZhuangChanZhiMingXiScreen({
  route: {params: given},
}: ScreenProps<OutputRoutes, 'AnZhuangChanZhiMingXi'>) {
  const {roleCode, initialParams} = given;
  const [documentList] = useState(() => new AnZhuangChanZhiMingXiList(roleCode));
  const [params, setParams] = useState<Params>(() => ({
    ...documentList.getListDefaultParams(),
    ...initialParams,
    eventType: getDefaultOutputKind(roleCode),
  }));
  return (
    <OutputDetails
      roleCode={roleCode}
      kind={params.eventType as ChanZhiMingXiEventType}
      onChangeKind={(eventType) => setParams({...params, eventType})}
      documentList={documentList}
      params={params}
      onChangeParams={setParams}
    />
  );
}

type OutputDetailsProps = {
  roleCode: string;
  kind: ChanZhiMingXiEventType;
  onChangeKind: (kind: ChanZhiMingXiEventType) => void;
  documentList: ChanZhiMingXiList;
  params: Params;
  onChangeParams: (params: Params) => void;
};

/** A tab for each way to earn, and a button to say which of them shall show first. */
function OutputDetails({roleCode, kind, onChangeKind, documentList, ...list}: OutputDetailsProps) {
  const {t} = useTranslation('business');
  const {colors, fontSizes} = useAppTheme();
  const [isChoosing, setIsChoosing] = useState(false);
  const kinds = getOutputKinds(roleCode);
  return (
    <TLScreen
      bar={
        <TLNavigationBarSegmented
          values={kinds.map(getOutputKindName)}
          selectedIndex={kinds.indexOf(kind)}
          onChangedIndex={(index) => kinds[index] && onChangeKind(kinds[index])}
          renderBarRightItems={() => (
            <TLNavigationBarButtonContainer
              accessibilityLabel={t('modal.default_output_type.title')}
              onPress={() => setIsChoosing(true)}
            >
              <SettingsIcon size={fontSizes['2xl']} color={colors.NavigationBarTintColor} />
            </TLNavigationBarButtonContainer>
          )}
        />
      }
    >
      <DocumentListView documentList={documentList} {...list} />
      <TLPickDefaultChanZhiMingXiEventTypeModal
        visible={isChoosing}
        roleCode={roleCode}
        onRequestClose={() => setIsChoosing(false)}
        onSuccess={onChangeKind}
      />
    </TLScreen>
  );
}
