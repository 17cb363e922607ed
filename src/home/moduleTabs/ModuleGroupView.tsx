import {memo} from 'react';
import {View} from 'react-native';
import {useLanguage} from '@/i18n/Localization';
import type {Module} from '@/modules/Module';
import {type ModuleGroup, moduleName} from '@/modules/moduleGroups';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {ModuleGrid} from './ModuleGrid';

type ModuleGroupViewProps = {
  group: ModuleGroup;
  onPressModule: (module: Module) => void;
  addButton?: {label: string; onPress: () => void};
};

/** A group of modules: its name above their buttons. */
export const ModuleGroupView = memo(function ModuleGroupView({
  group: {groupCode, data},
  ...grid
}: ModuleGroupViewProps) {
  const {colors} = useAppTheme();
  useLanguage(); // the name is in the current one
  return (
    <View style={{backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
      <SectionTitleRow title={moduleName(groupCode)} />
      <ModuleGrid modules={data} {...grid} />
    </View>
  );
});
