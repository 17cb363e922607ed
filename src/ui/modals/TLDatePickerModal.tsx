import {defaultMinimumDateOfQueryData, defaultMaximumDateOfQueryData} from '@/core/state/queryDateLimits';
import {DatePickerWindow} from './DatePickerWindow';

type TLDatePickerModalProps = {
  visible: boolean;
  /** Where the picker opens; now, unless given. */
  value?: Date | null;
  mode?: 'date' | 'datetime';
  minimumDate?: Date | null;
  maximumDate?: Date | null;
  onRequestClose: () => void;
  onSubmitDate?: (date: Date) => void;
};

/** What the window of each platform gets. It reads all but `visible` and the callbacks when it opens. */
export type DatePickerWindowProps = {
  visible: boolean;
  value?: Date;
  mode: 'date' | 'datetime';
  minimumDate: Date;
  maximumDate: Date;
  onRequestClose: () => void;
  onSubmitDate: (date: Date) => void;
};

/** Asks for a day, or for a day and a time. */
export function TLDatePickerModal({
  value,
  mode = 'date',
  minimumDate,
  maximumDate,
  onSubmitDate,
  ...picker
}: TLDatePickerModalProps) {
  const earliest = minimumDate ?? defaultMinimumDateOfQueryData();
  const latest = maximumDate ?? defaultMaximumDateOfQueryData();
  return (
    <DatePickerWindow
      {...picker}
      mode={mode}
      value={value ?? undefined}
      minimumDate={earliest}
      maximumDate={latest}
      // Android's clock and a browser's keyboard know no limits.
      onSubmitDate={(date) => onSubmitDate?.(date < earliest ? earliest : date > latest ? latest : date)}
    />
  );
}
