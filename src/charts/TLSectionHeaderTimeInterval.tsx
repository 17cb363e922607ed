import {useState} from 'react';
import {Pressable, Text, useWindowDimensions, View} from 'react-native';
import {getDateFlagOptions, type DateFlag, type TimeInterval} from '@/core/dates/dateFlags';
import {DateUtils} from '@/core/dates/DateUtils';
import {dayjs} from '@/core/dates/dayjs';
import {TimeIntervalUtils} from '@/core/dates/TimeIntervalUtils';
import type {Params} from '@/core/net/SimpleHTTPService';
import {minimumDateOfQueryData} from '@/core/state/queryDateLimits';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {TLSectionHeader} from '@/ui/headers/TLSectionHeader';
import {BackIcon, EditIcon} from '@/ui/icons/AppIcons';
import {TLSegmentedControl2} from '@/ui/inputs/TLSegmentedControl2';
import {TLDatePickerModal} from '@/ui/modals/TLDatePickerModal';
import {READABLE, useCommonFontSize} from '@/ui/textWidths';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import {DEFAULT_HOME_CHART_DATE_FLAGS} from './HomeChartDateFlags';

type Range = {startDate: string; endDate: string};

function currentRange({startDate, endDate}: Params): Range {
  if (typeof startDate === 'string' && typeof endDate === 'string') return {startDate, endDate};
  const today = DateUtils.getNowDate();
  return {startDate: today, endDate: today};
}

type TLSectionHeaderTimeIntervalProps = {
  title: string;
  /** The chart's parameters, two of which are the dates. */
  params: Params;
  /** Gets the two dates alone. The chart lays them over its parameters. */
  onParamsChange: (range: TimeInterval) => void;
  dateFlags?: readonly DateFlag[];
  /** Whether the user may pick two days besides. */
  canPickDays?: boolean;
  /** Whether the user's limit on old data holds for this chart. */
  isLimited?: boolean;
};

/** The title of a chart and below it the days that the chart covers: a range by name, or two picked days. */
export function TLSectionHeaderTimeInterval({
  title,
  params,
  onParamsChange,
  dateFlags = DEFAULT_HOME_CHART_DATE_FLAGS,
  canPickDays = true,
  isLimited = true,
}: TLSectionHeaderTimeIntervalProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const [minimumDate] = useState(() => (isLimited ? minimumDateOfQueryData() : undefined));
  const [offered] = useState(() => TimeIntervalUtils.getValidDateFlags(dateFlags, undefined, minimumDate));
  const [pending, setPending] = useState<Range>(); // while the user picks days
  const [picked, setPicked] = useState<keyof Range>();
  const options = getDateFlagOptions(offered);
  const labels = options.map(({label}) => label);

  const segments = useSegments(labels);

  const chooseFlag = (label: string) => {
    const option = options.find((each) => each.label === label);
    if (option) onParamsChange(DateUtils.dateFlagToTimeInterval(option.value));
  };
  const switchMode = () => setPending(pending ? undefined : currentRange(params));

  const endNames = {startDate: t('time_interval.start_time'), endDate: t('time_interval.end_time')};
  const ModeIcon = pending ? BackIcon : EditIcon;
  const dayButton = (end: keyof Range, range: Range) => (
    <TLButtonSubtle
      size="sm"
      colorScheme="muted"
      title={range[end]}
      accessibilityLabel={`${endNames[end]} ${range[end]}`}
      containerStyle={{flex: 1}}
      onPress={() => setPicked(end)}
    />
  );
  return (
    <>
      <TLSectionHeader
        title={title}
        renderMoreItem={() =>
          canPickDays && (
            <Pressable
              role="button"
              aria-label={`${title} ${t(pending ? 'navigation_bar.back' : 'date_picker_modal.title')}`}
              onPress={switchMode}
              style={({pressed}) => ({
                alignItems: 'flex-end',
                justifyContent: 'center',
                width: TOUCH_TARGET,
                height: TOUCH_TARGET,
                opacity: pressed ? 0.5 : 1,
              })}
            >
              <ModeIcon size={fontSizes.xl} color={colors.SecondaryLabelColor} />
            </Pressable>
          )
        }
      />
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: DEFAULT_SPACE,
          minHeight: 32, // of the segments: the chart below stays where it is
          marginHorizontal: DEFAULT_MARGIN,
          marginBottom: DEFAULT_MARGIN,
        }}
      >
        {pending ? (
          <>
            {dayButton('startDate', pending)}
            <Text style={{fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>
              {t('section_header_time_interval.separator')}
            </Text>
            {dayButton('endDate', pending)}
            <TLButtonSubtle
              size="sm"
              colorScheme="primary"
              title={t('section_header_time_interval.confirm')}
              onPress={() => onParamsChange(pending)}
            />
          </>
        ) : (
          <TLSegmentedControl2
            accessibilityLabel={title}
            values={labels}
            {...segments}
            textLines={2}
            selectedIndex={TimeIntervalUtils.getSelectedDateFlagIndex(offered, params)}
            containerStyle={{flex: 1}}
            onPress={chooseFlag}
          />
        )}
      </View>
      <TLDatePickerModal
        visible={picked !== undefined}
        value={picked && pending && dayjs(pending[picked]).toDate()}
        minimumDate={minimumDate}
        onRequestClose={() => setPicked(undefined)}
        onSubmitDate={(date) => {
          if (picked)
            setPending(currentRange(TimeIntervalUtils.getNextTimeIntervalParams(date, picked, pending)));
        }}
      />
    </>
  );
}

/** All segments have one letter size. Where it would be too small in one line, they share two. */
function useSegments(labels: string[]) {
  const {width} = useWindowDimensions();
  const roomIn = (columns: number) => (width - 2 * DEFAULT_MARGIN) / columns - DEFAULT_SPACE;
  const half = Math.ceil(labels.length / 2);
  const inOneLine = useCommonFontSize(labels, {width: roomIn(labels.length), lines: 2, fontSize: 12});
  const inTwoLines = useCommonFontSize(labels, {width: roomIn(half), lines: 2, fontSize: 12});
  return inOneLine < READABLE ? {columns: half, fontSize: inTwoLines} : {fontSize: inOneLine};
}
