import {FlatList, Pressable, Text, useWindowDimensions, View} from 'react-native';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, DEFAULT_SPACE, getGridWidth} from '@/core/util/layout';
import {textsBelow} from '@/i18n/textsBelow';
import {sayNotAvailable} from '@/modules/useNotAvailable';
import {SectionTitleRow} from '@/ui/headers/SectionTitleRow';
import {TLDefaultListFooter} from '@/ui/lists/TLDefaultListFooter';
import {TLListEmptyView} from '@/ui/lists/TLListEmptyView';
import {TLRefreshControl} from '@/ui/lists/TLRefreshControl';
import {getLinesOf, useCommonFontSize} from '@/ui/textWidths';
import {colorSchemeToColor} from '@/ui/theme/colorSchemeToColor';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {createListToExamine} from './listsToExamine';
import {useDaiShenHeSummaryData, type CountToExamine} from './useDaiShenHeSummaryData';

const text = textsBelow('business:audit_summary.group_labels');

/** In the order in which they show. */
const groups: Record<string, () => string> = {
  YWDS: () => text('business_pending'),
  ZZDS: () => text('production_pending'),
  WXDS: () => text('outsourcing_pending'),
  CGDS: () => text('purchase_pending'),
  KCDS: () => text('inventory_pending'),
  ZWDS: () => text('finance_pending'),
  JXDS: () => text('performance_pending'),
};

export const toGroups = (counts: readonly CountToExamine[]) =>
  Object.entries(groups)
    .map(([code, getName]) => ({
      name: getName(),
      entries: counts.filter(({parentCode, value}) => parentCode === code && (value ?? 0) > 0),
    }))
    .filter(({entries}) => entries.length > 0);

/** How many documents of each kind wait to be examined (待审核). A press opens them. */
export function DaiShenHeSummaryScreen() {
  const {data, error, isLoading, refetch} = useDaiShenHeSummaryData();
  const openScreen = useOpenScreen();
  const open = ({code, label = ''}: CountToExamine) => {
    const documentList = createListToExamine(code);
    if (documentList) openScreen('DocumentList', {documentList});
    else sayNotAvailable(label);
  };
  return (
    <FlatList
      data={toGroups(data ?? [])}
      keyExtractor={({name}) => name}
      renderItem={({item: {name, entries}}) => (
        <>
          <SectionTitleRow title={name} />
          <View
            style={{
              flexDirection: 'row',
              flexWrap: 'wrap',
              gap: DEFAULT_MARGIN,
              paddingHorizontal: DEFAULT_MARGIN,
              paddingBottom: DEFAULT_MARGIN,
            }}
          >
            {entries.map((entry) => (
              <DaiShenHeSummaryCell key={entry.code} entry={entry} onPress={() => open(entry)} />
            ))}
          </View>
        </>
      )}
      ListFooterComponent={<TLDefaultListFooter />}
      ListEmptyComponent={
        <TLListEmptyView error={error} isInitialLoading={isLoading} onRetry={() => void refetch()} />
      }
      refreshControl={<TLRefreshControl refetchFn={refetch} />}
    />
  );
}

/** At the sides of a cell: long words need nearly all of it. */
const PADDING = 2;

function DaiShenHeSummaryCell({
  entry: {label = '', value},
  onPress,
}: {
  entry: CountToExamine;
  onPress: () => void;
}) {
  const {colors, fontSizes} = useAppTheme();
  const size = getGridWidth(4, DEFAULT_MARGIN, useWindowDimensions().width);
  const lines = getLinesOf(2);
  const fontSize = useCommonFontSize([label], {
    width: size - 2 * PADDING,
    lines,
    fontSize: fontSizes.xs,
  });
  return (
    <Pressable
      role="button"
      aria-label={`${value} ${label}`}
      onPress={onPress}
      style={({pressed}) => ({
        width: size,
        minHeight: size,
        alignItems: 'center',
        justifyContent: 'space-evenly',
        paddingVertical: DEFAULT_SPACE,
        paddingHorizontal: PADDING,
        borderRadius: BORDER_RADIUS_SM,
        backgroundColor: colors.SecondaryGroupedBackgroundColor,
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <Text style={{fontSize: fontSizes.xl, fontWeight: 'bold', color: colorSchemeToColor('primary', 500)}}>
        {value}
      </Text>
      <Text numberOfLines={lines} style={{textAlign: 'center', fontSize, color: colors.SecondaryLabelColor}}>
        {label}
      </Text>
    </Pressable>
  );
}
