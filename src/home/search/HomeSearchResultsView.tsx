import {memo, useEffect, useMemo} from 'react';
import {Keyboard, SectionList} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import type {Params} from '@/core/net/SimpleHTTPService';
import {TLRoleService} from '@/core/state/TLRoleService';
import {useTranslation} from '@/i18n/useTranslation';
import {getDocumentListWithSearchType, type SearchType} from '@/documents/lists/searchLists';
import {useNotAvailable} from '@/modules/useNotAvailable';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLDefaultListItemSeparator} from '@/ui/lists/TLDefaultListItemSeparator';
import {TLListEmptyView} from '@/ui/lists/TLListEmptyView';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {FoundCard} from './FoundCard';
import {foundKinds} from './foundKinds';
import {NoDataItem} from './NoDataItem';
import {useSearchData, type FoundRecord, type HomeSearchResult} from './useSearchData';

export type SearchKeywords = ReadonlyMap<SearchType, readonly string[]>;

type HomeSearchResultsViewProps = {searchKey: string; searchKeywords: SearchKeywords; searchParams: Params};

/** What was found, kind by kind. */
export const HomeSearchResultsView = memo(function HomeSearchResultsView({
  searchKey,
  searchKeywords,
  searchParams,
}: HomeSearchResultsViewProps) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  const navigation = useAppNavigation();
  const sayNotAvailable = useNotAvailable();
  const {data, error, isLoading, refetch} = useSearchData(searchKey, searchParams);
  const sections = useMemo(() => (data ? toSections(data, searchKeywords) : []), [data, searchKeywords]);
  // Not once the answer is there: the next text may be half typed by then.
  useEffect(() => Keyboard.dismiss(), [searchKey]);

  const open = (record: FoundRecord, type: SearchType) => {
    if (!navigation.isFocused()) return; // the second tap of two
    const list = getDocumentListWithSearchType(type, TLRoleService.activeRole?.code);
    if (!list?.documentDetail) return sayNotAvailable(t(`home_search.type_${type}`));
    navigation.push('DocumentDetail', {
      documentName: list.documentName,
      documentDetail: list.documentDetail,
      document: {...record, documentKey: list.createDocumentKey(record)},
      operations: list.getOperations(),
    });
  };
  return (
    <SectionList
      sections={sections}
      keyExtractor={(_, index) => `${index}`} // an order that several work centres make is found several times
      renderItem={({item, section: {type}}) => (
        <FoundCard card={foundKinds[type].getCard(item)} onPress={() => open(item, type)} />
      )}
      renderSectionHeader={({section: {type}}) => (
        <SectionTitleRow title={t(`home_search.type_${type}`)} bgColor={colors.GroupedBackgroundColor} />
      )}
      renderSectionFooter={({section: {type, data: records}}) =>
        records.length ? null : (
          <NoDataItem message={t('home_search.no_data')} searchKeywords={searchKeywords.get(type)} />
        )
      }
      stickySectionHeadersEnabled
      keyboardShouldPersistTaps="handled"
      ItemSeparatorComponent={TLDefaultListItemSeparator}
      ListEmptyComponent={
        <TLListEmptyView error={error} onRetry={() => void refetch()} isInitialLoading={isLoading} />
      }
      ListFooterComponent={TLDefaultListFooter}
      refreshControl={<TLRefreshControl refetchFn={refetch} />}
    />
  );
});

/** One for each kind that the role may search, those with records first. */
function toSections(result: HomeSearchResult, searchKeywords: SearchKeywords) {
  const sections = [...searchKeywords.keys()].map((type) => ({
    type,
    data: result[foundKinds[type].field] ?? [],
  }));
  return [...sections.filter(({data}) => data.length), ...sections.filter(({data}) => !data.length)];
}
