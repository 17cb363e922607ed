import {useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useToday} from '@/core/dates/useToday';
import type {ScreenProps} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import {isDocumentChange, useChangesInFront} from '@/core/notifications/useChangesInFront';
import {askAgain} from '@/core/query/askAgain';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {renewDays} from '@/core/state/renewDays';
import {useTranslation} from '@/i18n/useTranslation';
import {HomeChart} from '@/charts/HomeChart';
import {getStatementKey} from '@/charts/useHomeStatementData';
import {DocumentListFilterConfig} from '@/documents/lists/listConfigs';
import type {FilterScreenData} from '@/documents/toolbars/FilterScreenData';
import {HomeChartModule} from '@/modules/HomeChartModule';
import {moduleName} from '@/modules/moduleGroups';
import {TLModuleService} from '@/modules/TLModuleService';
import {TLNavigationBar, TLNavigationBarButtonContainer} from '@/ui/bars/TLNavigationBar';
import {FilterIcon} from '@/ui/icons/AppIcons';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLErrorMessage} from '@/ui/TLErrorMessage';
import type {HomeRoutes} from '../routes';

/** One chart of the home screen on a page of its own. */
export function HomeChartScreen({navigation, route}: ScreenProps<HomeRoutes, 'HomeChart'>) {
  const {moduleCode} = route.params;
  const {t} = useTranslation('screens');
  const {colors} = useAppTheme();
  const [module] = useState(() => TLModuleService.getModule(moduleCode));
  return (
    <View style={{flex: 1, backgroundColor: colors.GroupedBackgroundColor}}>
      {module instanceof HomeChartModule ? (
        <Chart module={module} navigation={navigation} />
      ) : (
        <>
          <TLNavigationBar title={t('home_chart.under_development')} />
          <TLErrorMessage error={t('home_chart.module_not_found', {moduleCode})} />
        </>
      )}
    </View>
  );
}

type ChartProps = {module: HomeChartModule} & Pick<ScreenProps<HomeRoutes, 'HomeChart'>, 'navigation'>;

function Chart({module, navigation}: ChartProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const {left, right} = useSafeAreaInsets();
  const today = useToday();
  const [{params, day}, hold] = useState(() => ({params: module.getInitialParams(), day: today}));
  const setParams = (next: Params) => hold({params: next, day: today});
  if (day !== today) setParams(renewDays(params, day));
  const client = useQueryClient();
  useChangesInFront(isDocumentChange, () => void askAgain(client, getStatementKey(module, params)));
  const [filter] = useState(() => {
    const form = module.getFilterForm();
    return form && new DocumentListFilterConfig(form);
  });
  const title = moduleName(module.code);

  const queryKey = ['HomeStatementScreenFilter', module.code];
  useScreenCallbackData<FilterScreenData>(queryKey, ({type, payload}) =>
    setParams(type === 'reset' ? module.getInitialParams() : {...params, ...payload}),
  );
  const openFilter = () => {
    // The chart itself may have changed the parameters since the last press.
    if (filter) navigation.navigate('Filter', {title, initialForm: filter.getForm(params), queryKey});
  };
  return (
    <>
      <TLNavigationBar
        title={title}
        renderBarRightItems={() =>
          filter && (
            <TLNavigationBarButtonContainer
              accessibilityLabel={t('document_list.filter_title', {documentName: title})}
              onPress={openFilter}
            >
              <FilterIcon size={fontSizes.lg} color={colors.NavigationBarTintColor} />
            </TLNavigationBarButtonContainer>
          )
        }
      />
      <ScrollView
        style={{marginLeft: left, marginRight: right}}
        // Equal parameters in a new object let the chart load again. It shows by itself that it does.
        refreshControl={<TLRefreshControl onRefresh={() => setParams({...params})} />}
      >
        <HomeChart module={module} canLoadData params={params} onChangeParams={setParams} />
        <TLDefaultListFooter />
      </ScrollView>
    </>
  );
}
