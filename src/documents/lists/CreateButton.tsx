import {moduleName} from '@/modules/moduleGroups';
import type {Module} from '@/modules/Module';
import {useModuleHandler} from '@/modules/useModuleHandler';
import {TLNavigationBarButtonContainer} from '@/ui/bars/TLNavigationBar';
import {AddIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** Opens the form of a new document, in the bar above the list of such documents. */
export function CreateButton({module, onPress}: {module: Module; onPress: () => void}) {
  const {colors, fontSizes} = useAppTheme();
  const openModule = useModuleHandler();
  return (
    <TLNavigationBarButtonContainer
      accessibilityLabel={moduleName(module.code)}
      onPress={() => {
        onPress();
        openModule(module);
      }}
    >
      <AddIcon size={fontSizes['2xl']} color={colors.NavigationBarTintColor} />
    </TLNavigationBarButtonContainer>
  );
}
