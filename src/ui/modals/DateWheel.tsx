import {default as DateTimePicker} from '@react-native-community/datetimepicker';
import {useAppTheme} from '../theme/useAppTheme';

export type DateWheelProps = {
  mode: 'date' | 'datetime';
  date: Date;
  minimumDate: Date;
  maximumDate: Date;
  onChange: (date: Date) => void;
};

/** The wheel of iOS. It speaks Chinese in every language of the app. */
export function DateWheel({date, onChange, ...wheel}: DateWheelProps) {
  const {colorScheme} = useAppTheme();
  return (
    <DateTimePicker
      {...wheel}
      display="spinner"
      locale="zh-Hans"
      themeVariant={colorScheme === 'dark' ? 'dark' : 'light'}
      value={date}
      onValueChange={(_, turned) => onChange(turned)}
    />
  );
}
