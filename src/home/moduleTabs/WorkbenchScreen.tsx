import {useMemo, useState} from 'react';
import {FlatList} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {useTranslation} from '@/i18n/useTranslation';
import {useModuleHandler} from '@/modules/useModuleHandler';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLDefaultListItemSeparator} from '@/ui/lists/TLDefaultListItemSeparator';
import {TLNoData} from '@/ui/lists/TLNoData';
import {TLSearchBar} from '@/ui/rows/TLSearchBar';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {ModuleGroupView} from './ModuleGroupView';
import {TabContent} from './TabContent';
import {FAVORITES, useWorkBenchData} from './useWorkBenchData';

/** The workbench tab: the user's favourites and everything else they work with, by group. */
export function WorkbenchScreen() {
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  const navigation = useAppNavigation();
  const openModule = useModuleHandler();
  const [searchText, setSearchText] = useState('');
  const groups = useWorkBenchData(searchText);
  const addFavorites = useMemo(
    () => ({
      label: t('workbench.add_favorites'),
      onPress: () => navigation.navigate('SetFavoriteModule', {type: 'WorkBenchFastApp'}),
    }),
    [t, navigation],
  );
  return (
    <TabContent>
      <TLSearchBar
        bgColor={colors.GroupedBackgroundColor}
        placeholder={t('workbench.search_placeholder')}
        onChangeText={(text) => setSearchText(text.trim())}
      />
      <FlatList
        data={groups}
        keyExtractor={({groupCode}) => groupCode}
        renderItem={({item}) => (
          <ModuleGroupView
            group={item}
            onPressModule={openModule}
            addButton={item.groupCode === FAVORITES ? addFavorites : undefined}
          />
        )}
        initialNumToRender={4}
        keyboardShouldPersistTaps="handled"
        ItemSeparatorComponent={TLDefaultListItemSeparator}
        ListEmptyComponent={TLNoData}
        ListFooterComponent={TLDefaultListFooter}
      />
    </TabContent>
  );
}
