import {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from '@/i18n/useTranslation';
import type {DatePickerWindowProps} from './TLDatePickerModal';

/** Opens the system's dialogs: one for the day and, if wanted, one for the time after it. */
export function DatePickerWindow({
  visible,
  value,
  mode,
  minimumDate,
  maximumDate,
  onRequestClose,
  onSubmitDate,
}: DatePickerWindowProps) {
  const {t} = useTranslation('components');

  const finish = useEffectEvent((date?: Date) => {
    if (date) onSubmitDate(date);
    onRequestClose();
  });

  const open = useEffectEvent(() => {
    let openDialog: 'date' | 'time' | undefined;
    const ask = (dialog: 'date' | 'time', start: Date, onAnswer: (date?: Date) => void) => {
      const answer = (date?: Date) => {
        if (openDialog !== dialog) return; // hidden by its owner, who may be showing the next one
        openDialog = undefined;
        onAnswer(date);
      };
      openDialog = dialog;
      DateTimePickerAndroid.open({
        mode: dialog,
        display: 'spinner',
        value: start,
        minimumDate,
        maximumDate,
        positiveButton: {label: t('date_picker_modal.confirm')},
        negativeButton: {label: t('date_picker_modal.cancel')},
        onValueChange: (_, date) => answer(date),
        onDismiss: answer,
        onError: () => answer(),
      });
    };
    ask('date', value ?? new Date(), (day) => {
      if (!day || mode === 'date') finish(day);
      else ask('time', day, (time) => finish(time && atTimeOf(time, day)));
    });
    return () => {
      const dialog = openDialog;
      openDialog = undefined;
      // It fails when the app has just gone to the background, where the system closes the dialog itself.
      if (dialog) DateTimePickerAndroid.dismiss(dialog).catch(() => {});
    };
  });

  useEffect(() => (visible ? open() : undefined), [visible]);
  return null;
}

const atTimeOf = (time: Date, day: Date) =>
  new Date(
    day.getFullYear(),
    day.getMonth(),
    day.getDate(),
    time.getHours(),
    time.getMinutes(),
    time.getSeconds(),
  );
