import {FlatList} from 'react-native';
import {useCreateAndScanScreenData} from '@/modules/useModuleGroups';
import {useModuleHandler} from '@/modules/useModuleHandler';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLDefaultListItemSeparator} from '@/ui/lists/TLDefaultListItemSeparator';
import {ModuleGroupView} from '../moduleTabs/ModuleGroupView';
import {TabContent} from '../moduleTabs/TabContent';

/** The create-and-scan tab: everything that begins with a scanned code or an empty form, by group. */
export function CreateAndScanScreen() {
  const openModule = useModuleHandler();
  return (
    <TabContent>
      <FlatList
        data={useCreateAndScanScreenData()}
        keyExtractor={({groupCode}) => groupCode}
        renderItem={({item}) => <ModuleGroupView group={item} onPressModule={openModule} />}
        initialNumToRender={4}
        ItemSeparatorComponent={TLDefaultListItemSeparator}
        ListFooterComponent={TLDefaultListFooter}
      />
    </TabContent>
  );
}
