import {memo} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {NumberUtils} from '@/core/util/NumberUtils';
import {useLanguage} from '@/i18n/Localization';
import type {Module} from '@/modules/Module';
import {moduleName} from '@/modules/moduleGroups';
import {TLModuleButton, useModuleTitleSize} from '@/ui/TLModuleButton';

const COLUMNS = 4;
/** On a tablet the buttons grow apart, not large. */
const MAXIMUM_HEIGHT = 96;

type ModuleGridProps = {
  modules: Module[];
  onPressModule: (module: Module) => void;
  /** A button at the end that adds modules. */
  addButton?: {label: string; onPress: () => void};
};

/** The buttons of modules, four to a row. */
export function ModuleGrid({modules, onPressModule, addButton}: ModuleGridProps) {
  useLanguage(); // the names are in the current one
  const {left, right} = useSafeAreaInsets();
  const width = NumberUtils.getGirdBoxItemWidth(COLUMNS, 0, useWindowDimensions().width - left - right);
  const size = {width, height: Math.min(Math.floor(width * 0.8), MAXIMUM_HEIGHT)};
  const fontSize = useModuleTitleSize(
    modules.map(({code}) => moduleName(code)),
    width,
  );
  return (
    <View
      style={{flexDirection: 'row', flexWrap: 'wrap', rowGap: DEFAULT_SPACE, paddingVertical: DEFAULT_SPACE}}
    >
      {modules.map((module) => (
        <ModuleCell
          key={module.code}
          module={module}
          title={moduleName(module.code)}
          fontSize={fontSize}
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
  );
}

type ModuleCellProps = {
  module: Module;
  title: string;
  fontSize: number;
  width: number;
  height: number;
  onPress: (module: Module) => void;
};

/** While the user types a search, the buttons that stay are not drawn again. */
const ModuleCell = memo(function ModuleCell({module, onPress, ...button}: ModuleCellProps) {
  return <TLModuleButton iconKey={module.code} {...button} onPress={() => onPress(module)} />;
});
