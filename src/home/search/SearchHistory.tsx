import {useQuery, useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {Pressable, ScrollView, Text, View} from 'react-native';
import {DEFAULT_MARGIN, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLOptionItem} from '@/ui/rows/TLOptionItem';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {NoDataItem} from './NoDataItem';
import {clearSearchHistory, getSearchHistory} from './recentSearches';

type SearchHistoryProps = {
  searchKeywords: ReadonlyMap<string, readonly string[]>;
  onPressSearchHistory: (text: string) => void;
};

const queryKey = ['HomeSearchHistory'];

/** The latest searches, to be repeated with a press. */
export function SearchHistory({searchKeywords, onPressSearchHistory}: SearchHistoryProps) {
  const {t} = useTranslation('components');
  const {fontSizes} = useAppTheme();
  const client = useQueryClient();
  const {data: history} = useQuery({queryKey, queryFn: getSearchHistory});
  const [keywords] = useState(() => [...new Set([...searchKeywords.values()].flat())]);
  if (!history) return null;

  const clear = async () => {
    await clearSearchHistory();
    client.setQueryData(queryKey, []);
  };
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <View style={{flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'}}>
        <SectionTitleRow title={t('home_search.search_history')} />
        {history.length > 0 && (
          <Pressable
            role="button"
            onPress={() => void clear().catch(() => {})} // what could not be cleared still shows
            style={({pressed}) => ({
              minHeight: TOUCH_TARGET,
              justifyContent: 'center',
              paddingHorizontal: DEFAULT_MARGIN,
              opacity: pressed ? 0.5 : 1,
            })}
          >
            <Text
              numberOfLines={1}
              style={{fontSize: fontSizes.md, color: colorSchemeToColor('primary', 500)}}
            >
              {t('home_search.clear_history')}
            </Text>
          </Pressable>
        )}
      </View>
      <NoDataItem
        message={history.length ? undefined : t('home_search.no_search_history')}
        searchKeywords={keywords}
      />
      <View style={{marginTop: DEFAULT_MARGIN}}>
        {history.map((text) => (
          <TLOptionItem key={text} title={text} onPress={() => onPressSearchHistory(text)} />
        ))}
      </View>
      <TLDefaultListFooter />
    </ScrollView>
  );
}
