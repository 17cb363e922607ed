import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {PlatformPressable} from '@react-navigation/elements';
import {PixelRatio, Platform} from 'react-native';
import {useTranslation} from '@/i18n/useTranslation';
import {CreateAndScanScreen} from '@/home/createAndScan/CreateAndScanScreen';
import {ChartListScreen} from '@/home/moduleTabs/ChartListScreen';
import {useWorkBenchData} from '@/home/moduleTabs/useWorkBenchData';
import {WorkbenchScreen} from '@/home/moduleTabs/WorkbenchScreen';
import {MyScreen} from '@/home/my/MyScreen';
import {useChartModules, useCreateAndScanScreenData} from '@/modules/useModuleGroups';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {AccountBoxIcon, AppsIcon, ChartBoxIcon, HomeIcon, PlusCircleOIcon} from '@/ui/icons/AppIcons';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {HomeDrawerNavigator} from './HomeDrawerNavigator';
import {ScreenErrorBoundary} from './ScreenErrorBoundary';

const Tab = createBottomTabNavigator();

const tabs = [
  {name: 'Home', title: 'bottom_tab.home', Icon: HomeIcon, getComponent: () => HomeDrawerNavigator},
  {name: 'WorkBench', title: 'bottom_tab.workbench', Icon: AppsIcon, getComponent: () => WorkbenchScreen},
  {
    name: 'Create',
    title: 'bottom_tab.create_scan',
    Icon: PlusCircleOIcon,
    getComponent: () => CreateAndScanScreen,
  },
  {name: 'ChartList', title: 'bottom_tab.chart', Icon: ChartBoxIcon, getComponent: () => ChartListScreen},
  {name: 'My', title: 'bottom_tab.my', Icon: AccountBoxIcon, getComponent: () => MyScreen},
] as const;

/** These draw a navigation bar of their own. */
const withoutTabHeader = ['Home', 'My'];

/** The app's first screen. The three tabs of modules show while the user has a module there. */
export function MainBottomTabNavigator() {
  const {t} = useTranslation('screens');
  const {colors, fontSizes} = useAppTheme();
  const groupsOf = {
    WorkBench: useWorkBenchData(),
    Create: useCreateAndScanScreenData(),
    ChartList: useChartModules(),
  };
  const isShown = (name: string) =>
    !(name in groupsOf) || groupsOf[name as keyof typeof groupsOf].some(({data}) => data.length > 0);
  return (
    <Tab.Navigator
      screenLayout={({children}) => <ScreenErrorBoundary>{children}</ScreenErrorBoundary>}
      screenOptions={{
        tabBarStyle: {backgroundColor: colors.SecondaryGroupedBackgroundColor},
        tabBarActiveTintColor: colorSchemeToColor('primary', 500), // the dark scheme's own shade is too dark to read
        tabBarInactiveTintColor: colors.SecondaryLabelColor,
        tabBarLabelPosition: 'below-icon',
        tabBarAllowFontScaling: false, // as on iOS: larger labels would be cut
        // The bar would squeeze the label, and cut its lower edge off.
        tabBarLabelStyle: {
          fontSize: fontSizes['2xs'],
          lineHeight: 13,
          flexShrink: 0,
          ...Platform.select({web: {fontFamily: 'sans-serif'}}), // as all texts: the library's own may be wider
        },
        // The library gives browsers a link, but no page lies at its address.
        tabBarButton: (props) => (
          <PlatformPressable
            {...props}
            href={undefined}
            style={[props.style, {paddingHorizontal: 0}]} // on a narrow phone a label needs all the width
            android_ripple={{color: colors.TertiaryLabelColor}}
          />
        ),
        header: ({options}) => <TLNavigationBar title={options.title} showBackButton={false} />,
      }}
    >
      {tabs
        .filter(({name}) => isShown(name))
        .map(({name, title, Icon, getComponent}) => (
          <Tab.Screen
            key={name}
            name={name}
            getComponent={getComponent}
            options={{
              title: t(title),
              headerShown: !withoutTabHeader.includes(name),
              // Grown with the letters, it would lie over its label.
              tabBarIcon: ({size, color}) => <Icon size={size / PixelRatio.getFontScale()} color={color} />,
            }}
          />
        ))}
    </Tab.Navigator>
  );
}
