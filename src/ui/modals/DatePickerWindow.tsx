/*
 * Lets the user pick a date on a card within a modal window. The card keeps the turned date to
 * itself, and the owner hears of it only on confirm; cancel just asks to close. The remaining
 * props, mode and limits, go straight through to DateWheel, which also has a version for browsers.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonSubtle} from '../buttons/TLButtonSubtle';
import {useAppTheme} from '../theme/useAppTheme';
import {DateWheel} from './DateWheel';
import {raised, useModalCardSize} from './ModalCard';
import {ModalWindow} from './ModalWindow';
import type {DatePickerWindowProps} from './TLDatePickerModal';

/** A card with a wheel. Android has dialogs of its own. */
export function DatePickerWindow({visible, ...card}: DatePickerWindowProps) {
  const {t} = useTranslation('components');
  return (
    <ModalWindow visible={visible} title={t('date_picker_modal.title')} onRequestClose={card.onRequestClose}>
      <DatePickerCard {...card} />
    </ModalWindow>
  );
}

/** New at each showing, so that nothing is left of the last one. */
function DatePickerCard({
  value,
  onRequestClose,
  onSubmitDate,
  ...wheel
}: Omit<DatePickerWindowProps, 'visible'>) {
  const {t} = useTranslation('components');
  const {colors} = useAppTheme();
  const {width} = useModalCardSize();
  // `value` is read once, when the card mounts, with the present moment as fallback. A new `value`
  // during the showing doesn't move the wheel.
  const [date, setDate] = useState(() => value ?? new Date());
  return (
    <View style={[raised, {width, padding: DEFAULT_MARGIN, backgroundColor: colors.GroupedBackgroundColor}]}>
      <DateWheel {...wheel} date={date} onChange={setDate} />
      <View
        style={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          justifyContent: 'flex-end',
          gap: DEFAULT_MARGIN,
        }}
      >
        <TLButtonSubtle colorScheme="muted" title={t('date_picker_modal.cancel')} onPress={onRequestClose} />
        <TLButtonSubtle
          title={t('date_picker_modal.confirm')}
          disabled={Number.isNaN(date.getTime())} // half typed in a browser
          onPress={() => {
            // The date goes out before the close request, in the same order as in the Android
            // window.
            onSubmitDate(date);
            onRequestClose();
          }}
        />
      </View>
    </View>
  );
}
