import {useEffect} from 'react';
import {View} from 'react-native';
import {useBackPress} from '@/core/navigation/useBackPress';
import type {Params} from '@/core/net/SimpleHTTPService';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {HomeSearchResultsView, type SearchKeywords} from './HomeSearchResultsView';
import {updateSearchHistory} from './recentSearches';
import {SearchHistory} from './SearchHistory';

type TLHomeSearchProps = {
  /** The text that was submitted; empty before. */
  searchKey: string;
  /** What the role may search, and by which fields, for the user to know. */
  searchKeywords: SearchKeywords;
  searchParams: Params;
  onPressSearchHistory: (text: string) => void;
  onRequestClose: () => void;
};

/** Covers the home screen while its search box is in use: with the latest searches, then with what was found. */
export function TLHomeSearch({
  searchKey,
  searchKeywords,
  searchParams,
  onPressSearchHistory,
  onRequestClose,
}: TLHomeSearchProps) {
  const {colors} = useAppTheme();
  useBackPress(true, onRequestClose);
  useEffect(() => {
    if (searchKey) void updateSearchHistory(searchKey);
  }, [searchKey]);
  return (
    <View style={{position: 'absolute', inset: 0, backgroundColor: colors.GroupedBackgroundColor}}>
      {searchKey ? (
        <HomeSearchResultsView
          searchKey={searchKey}
          searchKeywords={searchKeywords}
          searchParams={searchParams}
        />
      ) : (
        <SearchHistory searchKeywords={searchKeywords} onPressSearchHistory={onPressSearchHistory} />
      )}
    </View>
  );
}
