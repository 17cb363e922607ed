import {Pressable, Text, View} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLModuleIcon} from '@/icons/TLModuleIcon';
import type {Module} from '@/modules/Module';
import {TLHomeChartModuleService, useHomeChartModules} from '@/modules/TLHomeChartModuleService';
import {TLHomeFavoriteModuleService, useHomeFavoriteModules} from '@/modules/TLHomeFavoriteModuleService';
import {TLHomeInterestModuleService, useHomeInterestModules} from '@/modules/TLHomeInterestModuleService';
import {EditIcon} from '@/ui/icons/AppIcons';
import {ScrollScreen} from '@/ui/ScrollScreen';
import {useAppTheme} from '@/ui/theme/useAppTheme';

/** What the home screen shows for the active role. A press on a part of it changes that part. */
export function EditHomeScreen() {
  const {t} = useTranslation('screens');
  const navigation = useAppNavigation();
  const parts = [
    {
      type: 'HomeScreenInterest',
      title: t('edit_home.interest_modules'),
      service: TLHomeInterestModuleService,
      modules: useHomeInterestModules(),
    },
    {
      type: 'HomeScreenFastApp',
      title: t('edit_home.fast_apps'),
      service: TLHomeFavoriteModuleService,
      modules: useHomeFavoriteModules(),
    },
    {
      type: 'HomeScreenChart',
      title: t('edit_home.dashboard'),
      service: TLHomeChartModuleService,
      modules: useHomeChartModules(),
    },
  ] as const;
  return (
    <ScrollScreen title={t('edit_home.title')}>
      {parts
        .filter(({service}) => service.allModules.length > 0)
        .map(({type, title, modules}) => (
          <ModulesView
            key={type}
            sectionTitle={title}
            modules={modules}
            onPress={() => navigation.navigate('SetFavoriteModule', {type})}
          />
        ))}
    </ScrollScreen>
  );
}

type ModulesViewProps = {sectionTitle: string; modules: readonly Module[]; onPress: () => void};

function ModulesView({sectionTitle, modules, onPress}: ModulesViewProps) {
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({pressed}) => ({
        gap: DEFAULT_MARGIN,
        margin: DEFAULT_MARGIN,
        marginBottom: 0,
        padding: DEFAULT_MARGIN,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <View style={{flexDirection: 'row', justifyContent: 'space-between'}}>
        <Text style={{fontSize: fontSizes.md, fontWeight: 'bold', color: colors.LabelColor}}>
          {sectionTitle}
        </Text>
        <EditIcon size={fontSizes.md} color={colors.SecondaryLabelColor} />
      </View>
      {modules.length > 0 ? (
        <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: DEFAULT_MARGIN}}>
          {modules.map(({code}) => (
            <TLModuleIcon key={code} moduleCode={code} />
          ))}
        </View>
      ) : (
        <Text style={{fontSize: fontSizes.sm, color: colors.SecondaryLabelColor}}>
          {t('edit_home.not_set')}
        </Text>
      )}
    </Pressable>
  );
}
