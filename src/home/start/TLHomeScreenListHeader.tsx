import {DrawerActions, useNavigation} from '@react-navigation/native';
import {memo} from 'react';
import {Pressable, View} from 'react-native';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {useRole, useRoleName} from '@/core/state/TLRoleService';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useHomeFavoriteModules} from '@/modules/TLHomeFavoriteModuleService';
import {useHomeInterestModules} from '@/modules/TLHomeInterestModuleService';
import {FittingText} from '@/ui/FittingText';
import {RightIcon} from '@/ui/icons/AppIcons';
import {TLGradientBackground} from '@/ui/images/TLGradientBackground';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {RoleSummary} from '../summaries/RoleSummary';
import {SwitchReceivingOrderStatusButton} from './SwitchReceivingOrderStatusButton';
import {TLHomeScreenFavoriteModuleView} from './TLHomeScreenFavoriteModuleView';
import {TLHomeScreenInterestView} from './TLHomeScreenInterestView';

/** Stands above the charts: who the user is today, their figures, what awaits them and what they open most. */
export const TLHomeScreenListHeader = memo(function TLHomeScreenListHeader({timestamp}: {timestamp: string}) {
  const role = useRole();
  const interests = useHomeInterestModules();
  const quickApps = useHomeFavoriteModules();
  const {colors} = useAppTheme();
  const takesTasks = role?.code === 'SCY' && LoginDataServiceUtils.getHasFlowAuto();
  return (
    <View style={{marginBottom: DEFAULT_MARGIN}}>
      {/* White texts need the full colour of the bar behind them; it fades out below. */}
      <View style={{paddingBottom: DEFAULT_MARGIN, backgroundColor: colors.NavigationBarBackgroundColor}}>
        <View
          style={{
            flexDirection: 'row',
            flexWrap: 'wrap',
            alignItems: 'center',
            justifyContent: 'space-between',
            columnGap: DEFAULT_MARGIN,
            paddingHorizontal: DEFAULT_MARGIN,
          }}
        >
          <TLHomeScreenRoleSwitch />
          {takesTasks && <SwitchReceivingOrderStatusButton />}
        </View>
        <RoleSummary role={role} timestamp={timestamp} />
      </View>
      {interests.length > 0 && (
        <View style={{paddingBottom: DEFAULT_MARGIN}}>
          <TLGradientBackground />
          <TLHomeScreenInterestView
            key={interests.map(({roleCode, code}) => roleCode + code).join()} // others begin at their first page
            modules={interests}
            timestamp={timestamp}
          />
        </View>
      )}
      {quickApps.length > 0 && <TLHomeScreenFavoriteModuleView modules={quickApps} />}
    </View>
  );
});

/** Names the user and their role. A press brings in the roles to choose from. */
function TLHomeScreenRoleSwitch() {
  const {colors, fontSizes} = useAppTheme();
  const navigation = useNavigation();
  const role = useRole();
  const roleName = useRoleName(role);
  if (!role) return null;
  return (
    <Pressable
      role="button"
      onPress={() => navigation.dispatch(DrawerActions.toggleDrawer())}
      style={({pressed}) => ({
        flexShrink: 1,
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_SPACE,
        minHeight: TOUCH_TARGET,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <FittingText
        style={{
          flexShrink: 1,
          fontSize: fontSizes.lg,
          fontWeight: 'bold',
          color: colors.NavigationBarTintColor,
        }}
      >
        {`${LoginDataServiceUtils.getStafferName()}(${roleName})`}
      </FittingText>
      <RightIcon size={fontSizes.xs} color={colors.NavigationBarTintColor} />
    </Pressable>
  );
}
