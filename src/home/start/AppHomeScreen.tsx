import {View} from 'react-native';
import {leaveFocus} from '@/ui/inputs/TLTextInput';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TabContent} from '../moduleTabs/TabContent';
import {TLHomeSearch} from '../search/TLHomeSearch';
import {HomeList} from './HomeList';
import {TLNavigationBarHomeScreen} from './TLNavigationBarHomeScreen';
import {useHomeSearch} from './useHomeSearch';
import {useHomeSearchParams} from './useHomeSearchParams';

/** The first screen of every working day: what the active role has to know and do, and the search. */
export function AppHomeScreen() {
  const {colors} = useAppTheme();
  const {searchKeywords, searchParams} = useHomeSearchParams();
  const {searching, inputText, searchKey, open, type, submit, close} = useHomeSearch();
  return (
    <>
      <TLNavigationBarHomeScreen
        searching={searching}
        inputText={inputText}
        searchTypes={[...searchKeywords.keys()]}
        onFocus={open}
        onChangeText={type}
        onEndEditing={submit}
        onClearText={() => submit('')}
        onPressCancelSearch={close}
      />
      <TabContent>
        {/* Behind the list: it shows when the list is pulled down. */}
        <View
          style={{
            position: 'absolute',
            top: 0,
            left: 0,
            right: 0,
            height: '50%',
            backgroundColor: colors.NavigationBarBackgroundColor,
          }}
        />
        <View style={{flex: 1}}>
          <View aria-hidden={searching} style={{flex: 1}}>
            <HomeList />
          </View>
          {searching && (
            // A press on the history is no search for what stands half typed in the box.
            <View {...leaveFocus} style={{position: 'absolute', inset: 0}}>
              <TLHomeSearch
                searchKey={searchKey}
                searchKeywords={searchKeywords}
                searchParams={searchParams}
                onPressSearchHistory={submit}
                onRequestClose={close}
              />
            </View>
          )}
        </View>
      </TabContent>
    </>
  );
}
