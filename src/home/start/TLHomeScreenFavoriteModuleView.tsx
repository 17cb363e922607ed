import {memo} from 'react';
import {Pressable, View} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import type {Module} from '@/modules/Module';
import {useModuleHandler} from '@/modules/useModuleHandler';
import {TLSectionHeader} from '@/ui/headers/TLSectionHeader';
import {EditIcon} from '@/ui/icons/AppIcons';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {ModuleGrid} from '../moduleTabs/ModuleGrid';

/** The quick apps: what the user opens most. */
export const TLHomeScreenFavoriteModuleView = memo(function TLHomeScreenFavoriteModuleView({
  modules,
}: {
  modules: Module[];
}) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const navigation = useAppNavigation();
  const openModule = useModuleHandler();
  return (
    <View style={{backgroundColor: colors.SecondaryGroupedBackgroundColor}}>
      <TLSectionHeader
        title={t('home_screen.quick_apps')}
        renderMoreItem={() => (
          <Pressable
            role="button"
            accessibilityLabel={t('home_screen.choose_quick_apps')}
            onPress={() => navigation.navigate('SetFavoriteModule', {type: 'HomeScreenFastApp'})}
            style={({pressed}) => ({
              width: TOUCH_TARGET,
              height: TOUCH_TARGET,
              alignItems: 'flex-end',
              justifyContent: 'center',
              opacity: pressed ? 0.5 : 1,
            })}
          >
            <EditIcon size={fontSizes.md} color={colors.SecondaryLabelColor} />
          </Pressable>
        )}
      />
      <ModuleGrid modules={modules} onPressModule={openModule} />
    </View>
  );
});
