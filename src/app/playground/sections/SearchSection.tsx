/*
 * Runs the home screen's search below a search bar of its own. Typing changes just the visible
 * text; ending the edit or pressing an earlier search also changes the key that TLHomeSearch
 * receives.
 */
import {useState} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import type {SearchKeywords} from '@/home/search/HomeSearchResultsView';
import {TLHomeSearch} from '@/home/search/TLHomeSearch';
import {TLSearchBar} from '@/ui/rows/TLSearchBar';

const searchKeywords: SearchKeywords = new Map([
  ['customer', ['Customer Name']],
  ['business_bill', ['Contact', 'Business Order No.']],
  ['pending_business_bill', ['Customer Name', 'Business Order No.']],
  ['production_task', ['Customer Name']],
  ['delivery_bill', ['Delivery No.']],
  ['installation_bill', ['Installation Address']],
]);
/**
 * This object and the map above live outside the component, so their references stay the same
 * while the user types.
 */
const searchParams = {roleType: 'LB'};

/** The search of the home screen, with every kind of record at once. */
export function SearchSection() {
  const {height} = useWindowDimensions();
  const [text, setText] = useState('');
  const [searchKey, setSearchKey] = useState('');
  // Sets both values, so an earlier search that is pressed also appears in the bar. An empty key
  // clears both, which is how closing works.
  const submit = (key: string) => {
    setText(key);
    setSearchKey(key);
  };
  // The results need a fixed height here: a window 800 high leaves them 680.
  return (
    <View style={{margin: -DEFAULT_MARGIN}}>
      <TLSearchBar placeholder="Search" value={text} onChangeText={setText} onEndEditing={submit} />
      <View style={{height: height - 120}}>
        <TLHomeSearch
          searchKey={searchKey}
          searchKeywords={searchKeywords}
          searchParams={searchParams}
          onPressSearchHistory={submit}
          onRequestClose={() => submit('')}
        />
      </View>
    </View>
  );
}
