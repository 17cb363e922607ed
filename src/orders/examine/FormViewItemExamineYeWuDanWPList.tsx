import {useState} from 'react';
import {View} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {toDate} from '@/forms/fields/toDate';
import type {FormViewItemProps} from '@/forms/FormField';
import {TLFormItemRow} from '@/forms/rows/TLFormItemRow';
import {TLDatePickerModal} from '@/ui/modals/TLDatePickerModal';
import type {WorkProcessEntry} from './ExamineOrderData';
import type {FormFieldExamineYeWuDanWPList} from './FormFieldExamineYeWuDanWPList';
import {WorkProcessRow} from './WorkProcessRow';

export function FormViewItemExamineYeWuDanWPList({
  formField: {title, canEditPlannedCompDate},
  value = [],
  error,
  onChangeValue,
  onTouched,
}: FormViewItemProps<FormFieldExamineYeWuDanWPList>) {
  const [planned, setPlanned] = useState<WorkProcessEntry<string>>();
  const [isPicking, setIsPicking] = useState(false);

  const change = (id: number | undefined, changes: Partial<WorkProcessEntry<string>>) => {
    onChangeValue(value.map((entry) => (entry.id === id ? {...entry, ...changes} : entry)));
    onTouched();
  };
  return (
    <TLFormItemRow title={title} error={error} titleOnTop>
      <View style={{flex: 1}}>
        {value.map((entry, index) => (
          <WorkProcessRow
            key={entry.id}
            entry={entry}
            hasCompletionTime={canEditPlannedCompDate}
            isLast={index === value.length - 1}
            onChange={(changes) => change(entry.id, changes)}
            onPressCompletionTime={() => {
              setPlanned(entry);
              setIsPicking(true);
            }}
          />
        ))}
      </View>
      <TLDatePickerModal
        visible={isPicking}
        mode="datetime"
        value={toDate(planned?.plannedCompDate)}
        onRequestClose={() => setIsPicking(false)}
        onSubmitDate={(date) =>
          change(planned?.id, {plannedCompDate: DateUtils.dateToString(date, 'YYYY-MM-DD HH:mm')})
        }
      />
    </TLFormItemRow>
  );
}
