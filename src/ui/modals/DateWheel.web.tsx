import {useState} from 'react';
import {dayjs} from '@/core/dates/dayjs';
import {BORDER_RADIUS_SM, DEFAULT_MARGIN, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {useAppTheme} from '../theme/useAppTheme';
import type {DateWheelProps} from './DateWheel';

const fields = {
  date: {type: 'date', format: 'YYYY-MM-DD'},
  datetime: {type: 'datetime-local', format: 'YYYY-MM-DDTHH:mm'},
};

/** The browser's own date field in place of the wheel. */
export function DateWheel({mode, date, minimumDate, maximumDate, onChange}: DateWheelProps) {
  const {t} = useTranslation('components');
  const {colors, colorScheme, fontSizes} = useAppTheme();
  const {type, format} = fields[mode];
  // From then on the field keeps its own text: another one would reset it while a date is half typed.
  const [initialText] = useState(() => dayjs(date).format(format));
  return (
    <input
      type={type}
      aria-label={t('date_picker_modal.title')}
      required // or it could be cleared
      defaultValue={initialText}
      min={dayjs(minimumDate).format(format)}
      max={dayjs(maximumDate).format(format)}
      onChange={({target}) => onChange(dayjs(target.value).toDate())}
      style={{
        height: TOUCH_TARGET,
        marginBottom: DEFAULT_MARGIN,
        padding: `0 ${DEFAULT_MARGIN}px`,
        border: `1px solid ${colors.PlaceholderTextColor}`,
        borderRadius: BORDER_RADIUS_SM,
        background: 'transparent',
        color: colors.LabelColor,
        colorScheme,
        fontFamily: 'system-ui, sans-serif',
        fontSize: fontSizes.md,
      }}
    />
  );
}
