import {useState} from 'react';
import {DateUtils} from '@/core/dates/DateUtils';
import {useTranslation} from '@/i18n/useTranslation';
import {TLDatePickerModal} from '@/ui/modals/TLDatePickerModal';
import type {FormViewItemProps} from '../FormField';
import {TLFormItemValueRow} from '../rows/TLFormItemValueRow';
import type {FormFieldDate} from './FormFieldDate';
import {toDate} from './toDate';

const formats = {date: 'YYYY-MM-DD', datetime: 'YYYY-MM-DD HH:mm'};

export function FormViewItemDate({
  formField,
  value,
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldDate>) {
  const {title, required, mode = 'date', editable} = formField.props;
  const {t} = useTranslation('components');
  const [isPicking, setIsPicking] = useState(false);
  return (
    <>
      <TLFormItemValueRow
        title={title}
        required={required}
        error={error}
        text={value}
        placeholder={t('form_view.date_item.please_select')}
        lockedPlaceholder={t('form_view.date_item.none')}
        editable={editable}
        onPress={() => {
          onTouched();
          setIsPicking(true);
        }}
        onClear={() => {
          onTouched();
          onChangeValue(undefined);
        }}
      />
      <TLDatePickerModal
        visible={isPicking}
        mode={mode}
        value={toDate(value)}
        onRequestClose={() => setIsPicking(false)}
        onSubmitDate={(date) => onChangeValue(DateUtils.dateToString(date, formats[mode]))}
      />
    </>
  );
}
