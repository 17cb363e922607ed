import {useState, type ReactNode} from 'react';
import {View} from 'react-native';
import {PageInFront} from '@/core/navigation/PageInFront';
import type {Params} from '@/core/net/SimpleHTTPService';
import {TLZIndex} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBarSegmented} from '@/ui/bars/TLNavigationBarSegmented';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import {TLScreen} from '@/ui/TLScreen';
import type {DocumentList} from './DocumentList';
import {DocumentListContainer, hasBatchOperations} from './DocumentListContainer';
import {SelectButton} from './SelectButton';

export type MultipleDocumentListEntry = {title: string; documentList: DocumentList; initialParams?: Params};

type BottomBarContext = {
  selectedIndex: number;
  documentListSelectable: boolean;
  refreshCurrentDocumentList: () => void;
};

type MultipleDocumentListScreenViewProps = {
  initialData: MultipleDocumentListEntry[];
  initialIndex?: number;
  /** A bar below the lists. */
  renderBottomBar?: (context: BottomBarContext) => ReactNode;
};

/** Several lists in one screen, as tabs. A tab that was shown stays, with its rows, its search and its filters. */
export function MultipleDocumentListScreenView({
  initialData,
  initialIndex = 0,
  renderBottomBar,
}: MultipleDocumentListScreenViewProps) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  const [tabs] = useState(() =>
    initialData.map((entry) => ({...entry, canSelect: hasBatchOperations(entry.documentList)})),
  );
  const [selectedIndex, setSelectedIndex] = useState(
    initialIndex < tabs.length ? initialIndex : Math.min(0, tabs.length - 1),
  );
  const [shown, setShown] = useState(() => new Set([selectedIndex]));
  const [refreshCounts, setRefreshCounts] = useState<Record<number, number>>({});
  // Only the tab in front can be in selection mode.
  const [selectable, setSelectable] = useState(false);

  const showTab = (index: number) => {
    setSelectedIndex(index);
    setShown((before) => new Set([...before, index]));
    setSelectable(false);
  };
  const refreshCurrentDocumentList = () =>
    setRefreshCounts((counts) => ({...counts, [selectedIndex]: (counts[selectedIndex] ?? 0) + 1}));
  return (
    <TLScreen
      bar={
        <TLNavigationBarSegmented
          values={tabs.map(({title}) => title)}
          selectedIndex={selectedIndex}
          onChangedIndex={showTab}
          renderBarRightItems={() =>
            tabs[selectedIndex]?.canSelect && (
              <SelectButton selectable={selectable} onChangeSelectable={setSelectable} />
            )
          }
        />
      }
    >
      {tabs.length === 0 && <TLErrorMessage error={t('multiple_document_list.no_data')} />}
      <View style={{flex: 1}}>
        {tabs.map(({documentList, initialParams}, index) => {
          const isCurrent = index === selectedIndex;
          return (
            <View
              key={index}
              aria-hidden={!isCurrent}
              style={{
                position: 'absolute',
                inset: 0,
                zIndex: isCurrent ? TLZIndex.High : 0,
                backgroundColor: colors.GroupedBackgroundColor,
              }}
            >
              {shown.has(index) && (
                <PageInFront value={isCurrent}>
                  <DocumentListContainer
                    documentList={documentList}
                    initialParams={initialParams}
                    selectable={isCurrent && selectable}
                    onChangeSelectable={setSelectable}
                    updateCount={refreshCounts[index]}
                  />
                </PageInFront>
              )}
            </View>
          );
        })}
      </View>
      {renderBottomBar?.({selectedIndex, documentListSelectable: selectable, refreshCurrentDocumentList})}
    </TLScreen>
  );
}
