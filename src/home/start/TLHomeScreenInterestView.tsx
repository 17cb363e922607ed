import {memo, useDeferredValue, useState} from 'react';
import {ScrollView, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import type {Module} from '@/modules/Module';
import {moduleName} from '@/modules/moduleGroups';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {TLModuleButton, useModuleTitleSize} from '@/ui/TLModuleButton';
import {TLPageControl} from '@/ui/TLPageControl';
import {useInterestCounts} from './useInterestCounts';

const PAGE_COUNT = 4;
const CELL_HEIGHT = 80;
const CELL_MARGIN = 4;

type TLHomeScreenInterestViewProps = {
  modules: Module[];
  /** When the home screen was last refreshed: another time asks for the counts again. */
  timestamp: string;
};

/** What awaits the user, counted: four modules to a page, and behind the last the button that chooses them. */
export const TLHomeScreenInterestView = memo(function TLHomeScreenInterestView({
  modules,
  timestamp,
}: TLHomeScreenInterestViewProps) {
  const {colors} = useAppTheme();
  const {left, right} = useSafeAreaInsets();
  const width = useWindowDimensions().width - left - right - 2 * DEFAULT_MARGIN;
  const [page, setPage] = useState(0);

  const count = Math.ceil((modules.length + 1) / PAGE_COUNT);
  const drawnCount = useDeferredValue(count, 1); // the pages out of sight come right after
  return (
    <View
      style={{
        marginHorizontal: DEFAULT_MARGIN,
        paddingTop: DEFAULT_MARGIN,
        paddingBottom: DEFAULT_SPACE,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
      }}
    >
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({nativeEvent: {contentOffset}}) => setPage(Math.round(contentOffset.x / width))}
      >
        {Array.from({length: drawnCount}, (_, index) => (
          <InterestPage
            key={index}
            modules={modules}
            start={index * PAGE_COUNT}
            isInSight={index === page}
            timestamp={timestamp}
            width={width}
          />
        ))}
      </ScrollView>
      <TLPageControl
        count={count}
        index={page}
        style={{height: 20, alignItems: 'flex-end', justifyContent: 'center'}}
      />
    </View>
  );
});

type InterestPageProps = TLHomeScreenInterestViewProps & {start: number; isInSight: boolean; width: number};

const InterestPage = memo(function InterestPage({
  modules,
  start,
  isInSight,
  timestamp,
  width,
}: InterestPageProps) {
  const {t} = useTranslation('components');
  const navigation = useAppNavigation();
  const shown = modules.slice(start, start + PAGE_COUNT);
  const {isLoading, countOf} = useInterestCounts(shown, timestamp, isInSight);
  const cellWidth = Math.floor(width / PAGE_COUNT);
  const titles = modules.map(({code}) => moduleName(code)); // of all pages, which are written alike
  const cell = {
    fontSize: useModuleTitleSize(titles, cellWidth),
    width: cellWidth - 2 * CELL_MARGIN,
    height: CELL_HEIGHT,
    marginHorizontal: CELL_MARGIN,
    isRoundIcon: true,
  };
  const open = (initialIndex: number) =>
    navigation.navigate('Interest', {moduleCodes: modules.map(({code}) => code), initialIndex});
  return (
    <View aria-hidden={!isInSight} style={{flexDirection: 'row', width}}>
      {shown.map(({code}, index) => (
        <TLModuleButton
          key={code}
          iconKey={code}
          title={moduleName(code)}
          {...cell}
          isLoading={isLoading}
          badgeValue={countOf(code)}
          onPress={() => open(start + index)}
        />
      ))}
      {shown.length < PAGE_COUNT && (
        <TLModuleButton
          iconKey="edit"
          accessibilityLabel={t('home_screen.choose_interests')}
          {...cell}
          onPress={() => navigation.navigate('SetFavoriteModule', {type: 'HomeScreenInterest'})}
        />
      )}
    </View>
  );
});
