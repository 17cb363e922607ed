import {useState} from 'react';
import {Pressable, useWindowDimensions, View} from 'react-native';
import {getDateFlagOptions, type DateFlag} from '@/core/dates/dateFlags';
import {DateUtils} from '@/core/dates/DateUtils';
import {dayjs} from '@/core/dates/dayjs';
import {TimeIntervalUtils} from '@/core/dates/TimeIntervalUtils';
import {minimumDateOfQueryData} from '@/core/state/queryDateLimits';
import {DEFAULT_MARGIN, DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {StringUtils} from '@/core/util/StringUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSolid} from '../buttons/TLButtonSolid';
import {BackIcon, EditIcon} from '../icons/AppIcons';
import {TLSegmentedControl2} from '../inputs/TLSegmentedControl2';
import {TLDatePickerModal} from '../modals/TLDatePickerModal';
import {useCommonFontSize} from '../textWidths';
import {useAppTheme} from '../theme/useAppTheme';
import {TLSectionHeader, type TLSectionHeaderProps} from './TLSectionHeader';

type TLSectionHeaderDateProps = Omit<TLSectionHeaderProps, 'renderMoreItem'> & {
  /** What is offered of them stays as it was when the header was first shown. */
  dateFlags: readonly DateFlag[];
  /** The request's parameters, two of which are the dates. */
  params: Readonly<Record<string, unknown>>;
  minimumDate?: Date;
  maximumDate?: Date;
  startDateFieldName?: string;
  endDateFieldName?: string;
  /** The format of a picked day. Any but the usual one makes the picker ask for the time too. */
  dateFormat?: string;
  /** Gets the two dates alone. The caller lays them over its parameters. */
  onParamsChange: (fields: Record<string, string | undefined>) => void;
};

const DAY_FORMAT = 'YYYY-MM-DD';

/** A section header with the dates of what the section shows: a range by name, or one picked day. */
export function TLSectionHeaderDate({
  dateFlags,
  params,
  minimumDate = minimumDateOfQueryData(),
  maximumDate,
  startDateFieldName = 'startDate',
  endDateFieldName = 'endDate',
  dateFormat = DAY_FORMAT,
  onParamsChange,
  ...header
}: TLSectionHeaderDateProps) {
  const {t} = useTranslation('components');
  const {fontSizes} = useAppTheme();
  const {width} = useWindowDimensions();
  const [offered] = useState(() => TimeIntervalUtils.getValidDateFlags(dateFlags, maximumDate, minimumDate));
  const [isEditing, setIsEditing] = useState(false);
  const [isPicking, setIsPicking] = useState(false);

  const options = getDateFlagOptions(offered);
  const labels = options.map(({label}) => label);
  const controlWidth = Math.round((width * 3) / 5);
  const labelSize = useCommonFontSize(labels, {
    width: (controlWidth - fontSizes.xl - DEFAULT_MARGIN) / labels.length - DEFAULT_SPACE,
    lines: 1,
    fontSize: 12,
  });
  const start = params[startDateFieldName];
  const startText = typeof start === 'string' ? start : '';
  const shownStart = startText || t('section_header_date.please_input');
  const startDate = dayjs(startText);

  const report = (from?: string, to?: string) =>
    onParamsChange({[startDateFieldName]: from, [endDateFieldName]: to});

  const chooseFlag = (label: string) => {
    const option = options.find((each) => each.label === label);
    if (!option) return;
    const interval = DateUtils.dateFlagToTimeInterval(option.value);
    report(interval.startDate, interval.endDate);
  };

  const pickDate = (date: Date) => {
    const text = DateUtils.dateToString(date, dateFormat);
    report(text, text);
  };

  const renderMoreItem = () => (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        width: controlWidth,
        height: TOUCH_TARGET,
      }}
    >
      {isEditing ? (
        <View style={{flex: 1, alignItems: 'flex-end'}}>
          <TLButtonSolid
            size="sm"
            colorScheme="primary"
            title={shownStart}
            accessibilityLabel={StringUtils.join(' ', header.title, shownStart)}
            onPress={() => setIsPicking(true)}
          />
        </View>
      ) : (
        <TLSegmentedControl2
          accessibilityLabel={header.title}
          values={labels}
          fontSize={labelSize}
          selectedIndex={TimeIntervalUtils.getSelectedDateFlagIndex(
            offered,
            params,
            startDateFieldName,
            endDateFieldName,
          )}
          containerStyle={{flex: 1}}
          onPress={chooseFlag}
        />
      )}
      <ModeButton title={header.title} isEditing={isEditing} onPress={() => setIsEditing(!isEditing)} />
    </View>
  );

  return (
    <>
      <TLSectionHeader {...header} renderMoreItem={renderMoreItem} />
      <TLDatePickerModal
        visible={isPicking}
        mode={dateFormat === DAY_FORMAT ? 'date' : 'datetime'}
        value={startDate.isValid() ? startDate.toDate() : undefined}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onRequestClose={() => setIsPicking(false)}
        onSubmitDate={pickDate}
      />
    </>
  );
}

type ModeButtonProps = {title?: string; isEditing: boolean; onPress: () => void};

function ModeButton({title, isEditing, onPress}: ModeButtonProps) {
  const {t} = useTranslation('components');
  const {colors, fontSizes} = useAppTheme();
  const Icon = isEditing ? BackIcon : EditIcon;
  return (
    <Pressable
      role="button"
      aria-label={StringUtils.join(
        ' ',
        title,
        t(isEditing ? 'navigation_bar.back' : 'date_picker_modal.title'),
      )}
      onPress={onPress}
      style={({pressed}) => ({
        alignSelf: 'stretch',
        alignItems: 'center',
        justifyContent: 'center',
        width: fontSizes.xl + 2 * DEFAULT_MARGIN,
        marginRight: -DEFAULT_MARGIN, // a finger also finds it in the header's margin
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <Icon size={fontSizes.xl} color={colors.SecondaryLabelColor} />
    </Pressable>
  );
}
