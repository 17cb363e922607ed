import {memo} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {type ModuleGroup, moduleName} from '@/core/display/moduleGroups';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {NumberUtils} from '@/core/util/NumberUtils';
import {useLanguage} from '@/i18n/Localization';
import type {Module} from '@/modules/Module';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLModuleButton} from '@/ui/TLModuleButton';

type ModuleGroupViewProps = {
  group: ModuleGroup;
  onPressModule: (module: Module) => void;
  /** A button at the end of the group that adds modules to it. */
  addButton?: {label: string; onPress: () => void};
};

/** A group of modules: its name above a grid of buttons, four to a row. */
export const ModuleGroupView = memo(function ModuleGroupView({
  group: {groupCode, data},
  onPressModule,
  addButton,
}: ModuleGroupViewProps) {
  const {colors} = useAppTheme();
  useLanguage(); // the names are in the current one
  const width = NumberUtils.getGirdBoxItemWidth(4, 0, useWindowDimensions().width);
  const size = {width, height: Math.floor(width * 0.8)};
  return (
    <View style={{backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
      <SectionTitleRow title={moduleName(groupCode)} />
      <View
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          rowGap: DEFAULT_SPACE,
          paddingVertical: DEFAULT_SPACE,
        }}
      >
        {data.map((module) => (
          <ModuleCell
            key={module.code}
            module={module}
            title={moduleName(module.code)}
            {...size}
            onPress={onPressModule}
          />
        ))}
        {addButton && (
          <TLModuleButton
            iconKey="add"
            accessibilityLabel={addButton.label}
            {...size}
            onPress={addButton.onPress}
          />
        )}
      </View>
    </View>
  );
});

type ModuleCellProps = {
  module: Module;
  title: string;
  width: number;
  height: number;
  onPress: (module: Module) => void;
};

/** While the user types a search, the buttons that stay are not drawn again. */
const ModuleCell = memo(function ModuleCell({module, onPress, ...button}: ModuleCellProps) {
  return <TLModuleButton iconKey={module.code} {...button} onPress={() => onPress(module)} />;
});
