import {useQueryClient} from '@tanstack/react-query';
import {memo, useCallback, useEffect, useRef, useState} from 'react';
import {FlatList, Pressable, Text, type ViewToken} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import type {Params} from '@/core/net/SimpleHTTPService';
import {isDocumentChange, useChangesInFront} from '@/core/notifications/useChangesInFront';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useLanguage} from '@/i18n/Localization';
import {useTranslation} from '@/i18n/useTranslation';
import {HomeChart} from '@/charts/HomeChart';
import {STATEMENTS} from '@/charts/useHomeStatementData';
import type {HomeChartModule} from '@/modules/HomeChartModule';
import {EditIcon} from '@/ui/icons/AppIcons';
import {TLDefaultListItemSeparator} from '@/ui/lists/TLDefaultListItemSeparator';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLHomeScreenListHeader} from './TLHomeScreenListHeader';
import {useHomeCharts, type ChartRow} from './useHomeCharts';

/** A list that hasn't moved for so long, in milliseconds, has come to rest. */
const REST = 200;

/** So many charts are made at the start, more than fit a phone; the others once the user scrolls. */
const FIRST_CHARTS = 4;

/** What the home screen shows of the active role, down to its charts. */
export const HomeList = memo(function HomeList() {
  const {rows, timestamp, source, refresh, holdBack, letLoad, changeParams} = useHomeCharts();
  const {colors} = useAppTheme();
  const list = useRef<FlatList<ChartRow>>(null);
  const [showsAll, setShowsAll] = useState(false);
  const showAll = () => setShowsAll(true);

  // Charts in sight load when the list has come to rest. Only time tells that for sure: a fling ends with a momentum
  // event, a slow drag without one, and browsers know neither.
  const inSight = useRef<string[]>([]); // changed rights come with new modules, but the codes stay
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const waitForRest = useCallback(() => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => letLoad(inSight.current), REST);
  }, [letLoad]);
  useEffect(() => () => clearTimeout(rest.current), []);
  const noteSeen = useCallback(
    ({viewableItems}: {viewableItems: ViewToken<ChartRow>[]}) => {
      inSight.current = viewableItems.map(({item}) => item.module.code);
      // A list that fits a large screen can't be scrolled: nothing else would tell that its end is reached.
      if (viewableItems.some(({index}) => index === FIRST_CHARTS - 1)) setShowsAll(true);
      waitForRest();
    },
    [waitForRest],
  );

  useEffect(() => {
    list.current?.scrollToOffset({offset: 0, animated: false});
    waitForRest();
  }, [source, waitForRest]);

  const client = useQueryClient();
  useChangesInFront(isDocumentChange, () => {
    void client.cancelQueries({queryKey: [STATEMENTS]}); // the answer may be older than the change
    holdBack();
    waitForRest();
  });

  return (
    <FlatList
      ref={list}
      data={showsAll ? rows : rows.slice(0, FIRST_CHARTS)}
      keyExtractor={({module}) => module.code}
      renderItem={({item}) => <Chart row={item} onChangeParams={changeParams} />}
      initialNumToRender={1} // the others right after: the tabs can be pressed sooner
      onScrollBeginDrag={showAll}
      onEndReached={showAll} // without a finger: with a wheel or a screen reader
      onEndReachedThreshold={1}
      viewabilityConfig={seenFrom}
      onViewableItemsChanged={noteSeen}
      onScroll={waitForRest}
      scrollEventThrottle={REST / 2}
      refreshControl={<TLRefreshControl tintColor={colors.NavigationBarTintColor} onRefresh={refresh} />}
      ItemSeparatorComponent={TLDefaultListItemSeparator}
      contentContainerStyle={{flexGrow: 1, backgroundColor: colors.GroupedBackgroundColor}}
      ListHeaderComponent={<TLHomeScreenListHeader timestamp={timestamp} />}
      ListFooterComponent={rows.length ? TLHomeScreenCustomizeHomeScreenButton : null}
    />
  );
});

const seenFrom = {viewAreaCoveragePercentThreshold: 5};

type ChartProps = {row: ChartRow; onChangeParams: (module: HomeChartModule, params: Params) => void};

const Chart = memo(function Chart({row: {module, ...shown}, onChangeParams}: ChartProps) {
  useLanguage(); // charts have their texts in the current one
  return <HomeChart module={module} {...shown} onChangeParams={(params) => onChangeParams(module, params)} />;
});

function TLHomeScreenCustomizeHomeScreenButton() {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const navigation = useAppNavigation();
  return (
    <Pressable
      role="button"
      onPress={() => navigation.navigate('SetFavoriteModule', {type: 'HomeScreenChart'})}
      style={({pressed}) => ({
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: DEFAULT_SPACE,
        minHeight: TOUCH_TARGET,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <EditIcon size={fontSizes.md} color={colors.SecondaryLabelColor} />
      <Text numberOfLines={1} style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
        {t('home_screen.customize_home')}
      </Text>
    </Pressable>
  );
}
