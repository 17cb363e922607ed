import {useState} from 'react';
import {Text} from 'react-native';
import {getDateFlagTranslation} from '@/core/dates/dateFlags';
import {DateUtils} from '@/core/dates/DateUtils';
import {TimeIntervalUtils} from '@/core/dates/TimeIntervalUtils';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLDatePickerModal} from '@/ui/modals/TLDatePickerModal';
import {useAppTheme} from '@/ui/theme/useAppTheme';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemClearButton} from '../rows/TLFormItemClearButton';
import {TLFormItemDayBox} from '../rows/TLFormItemDayBox';
import {TLFormItemEditButton} from '../rows/TLFormItemEditButton';
import {TLFormItemRow} from '../rows/TLFormItemRow';
import {TLFormItemSegments} from '../rows/TLFormItemSegments';
import type {FormFieldTimeInterval} from './FormFieldTimeInterval';
import {toDate} from './toDate';

/** Offers ranges by name, or two days to pick. Both take the width of a phone, so the title stands above them. */
export function FormViewItemTimeInterval({
  formField: {props, dateFlags},
  value,
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldTimeInterval>) {
  const {minimumDate, maximumDate, maxInterval, customizable = true, specialValue = 'unlimited'} = props;
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  const [offered] = useState(() =>
    TimeIntervalUtils.getValidDateFlags(dateFlags, maximumDate, minimumDate, maxInterval, []),
  );
  const selectedIndex = TimeIntervalUtils.getSelectedDateFlagIndex(offered, value);
  const [showsDays, setShowsDays] = useState(selectedIndex < 0);
  const [edited, setEdited] = useState<'startDate' | 'endDate'>('startDate');
  const [isPicking, setIsPicking] = useState(false);

  const change = (interval: typeof value) => {
    onTouched();
    onChangeValue(interval);
  };
  const labels = offered.map(getDateFlagTranslation);
  const chooseFlag = (label: string) => {
    const flag = offered[labels.indexOf(label)];
    if (flag) change(DateUtils.dateFlagToTimeInterval(flag));
  };
  const editDays = () => {
    onTouched();
    setShowsDays(true);
  };
  const clear = () => {
    change({});
    setShowsDays(offered.length === 0);
  };
  const dayBox = (end: typeof edited, placeholder: string, editable: boolean) => (
    <TLFormItemDayBox
      day={value?.[end]}
      placeholder={placeholder}
      editable={editable}
      onPress={() => {
        setEdited(end);
        setIsPicking(true);
      }}
    />
  );
  return (
    <TLFormItemRow
      title={props.title}
      required={props.required}
      error={error}
      titleOnTop
      accessory={
        showsDays ? (
          <TLFormItemClearButton onPress={clear} />
        ) : (
          customizable && <TLFormItemEditButton onPress={editDays} />
        )
      }
    >
      {showsDays ? (
        <>
          {dayBox('startDate', t('time_interval.start_time'), customizable)}
          <Text
            style={{alignSelf: 'center', marginHorizontal: DEFAULT_SPACE, color: colors.SecondaryLabelColor}}
          >
            ~
          </Text>
          {dayBox('endDate', t('time_interval.end_time'), customizable && !props.freezeEndDate)}
        </>
      ) : (
        <TLFormItemSegments
          labels={labels}
          selectedIndex={selectedIndex}
          specialLabel={labels[offered.indexOf(specialValue)]}
          onPress={chooseFlag}
        />
      )}
      <TLDatePickerModal
        visible={isPicking}
        value={toDate(value?.[edited])}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onRequestClose={() => setIsPicking(false)}
        onSubmitDate={(date) =>
          change(
            TimeIntervalUtils.getNextTimeIntervalParams(
              date,
              edited,
              value,
              'startDate',
              'endDate',
              maxInterval,
            ),
          )
        }
      />
    </TLFormItemRow>
  );
}
