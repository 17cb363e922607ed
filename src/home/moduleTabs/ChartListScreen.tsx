import {memo} from 'react';
import {SectionList} from 'react-native';
import {useLanguage} from '@/i18n/Localization';
import {TLModuleIcon} from '@/icons/TLModuleIcon';
import type {Module} from '@/modules/Module';
import {moduleName} from '@/modules/moduleGroups';
import {useChartModules} from '@/modules/useModuleGroups';
import {useModuleHandler} from '@/modules/useModuleHandler';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {DEFAULT_OPTION_ITEM_ICON_CONTAINER_WIDTH, TLOptionItem} from '@/ui/rows/TLOptionItem';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TabContent} from './TabContent';

/** The chart tab: all charts, rankings and reports that the user may see, by group. */
export function ChartListScreen() {
  const {colors} = useAppTheme();
  useLanguage(); // the names are in the current one
  const openModule = useModuleHandler();
  return (
    <TabContent>
      <SectionList
        sections={useChartModules()}
        keyExtractor={({code}) => code}
        renderSectionHeader={({section: {groupCode}}) => (
          <SectionTitleRow title={moduleName(groupCode)} bgColor={colors.GroupedBackgroundColor} />
        )}
        renderItem={({item}) => <ChartRow module={item} title={moduleName(item.code)} onPress={openModule} />}
        initialNumToRender={20}
        ListFooterComponent={TLDefaultListFooter}
      />
    </TabContent>
  );
}

type ChartRowProps = {module: Module; title: string; onPress: (module: Module) => void};

const ChartRow = memo(function ChartRow({module, title, onPress}: ChartRowProps) {
  return (
    <TLOptionItem
      title={title}
      leftIcon={() => (
        <TLModuleIcon
          moduleCode={module.code}
          width={DEFAULT_OPTION_ITEM_ICON_CONTAINER_WIDTH}
          borderRadius={4}
        />
      )}
      onPress={() => onPress(module)}
    />
  );
});
