import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {BackHandler, Platform, View} from 'react-native';
import type {Params} from '@/core/net/SimpleHTTPService';
import {useLatest} from '@/core/util/useLatest';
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
  const isFocused = useIsFocused();
  const close = useLatest(onRequestClose);
  useEffect(() => {
    if (searchKey) void updateSearchHistory(searchKey);
  }, [searchKey]);
  useEffect(() => {
    // Over a document that was opened from here the press belongs to that document.
    if (!isFocused || Platform.OS === 'web') return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      close.current();
      return true;
    });
    return () => listener.remove();
  }, [isFocused, close]);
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
