import {useState} from 'react';
import {Text, View} from 'react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {dayjs} from '@/core/dates/dayjs';
import {DEFAULT_MARGIN} from '@/core/util/layout';
import {t} from '@/i18n/translate';
import {DEFAULT_BILLTYPE_VALUES, DEFAULT_DELIVERED_VALUES} from '@/documents/display/segmentedValueLists';
import {FormFieldExamined, FormFieldTimeIntervalLimited} from '@/forms/fields/commonFields';
import {FormFieldDate} from '@/forms/fields/FormFieldDate';
import {FormFieldRoleCode} from '@/forms/fields/FormFieldRoleCode';
import {FormFieldSegmentedValues} from '@/forms/fields/FormFieldSegmentedValues';
import {FormFieldTimeInterval} from '@/forms/fields/FormFieldTimeInterval';
import {Form} from '@/forms/Form';
import {FormView} from '@/forms/FormView';
import {useAppTheme} from '@/ui/theme/useAppTheme';

const ends = (name: string) => ({startDateFieldName: `${name}Start`, endDateFieldName: `${name}End`});
const choice = (name: string) => ({labelFieldName: `${name}Name`, valueFieldName: name});

class FilterForm extends Form {
  override submitButtonPosition = 'endOfContent' as const;

  override getFields() {
    const minimumDate = dayjs().startOf('day').subtract(10, 'day').toDate();
    return [
      new FormFieldTimeIntervalLimited({title: t('business:form.order_date')}),
      new FormFieldTimeInterval({title: t('business:form.delivery_date'), ...ends('delivery')}),
      new FormFieldTimeInterval({title: 'Ten days at most', required: true, minimumDate, ...ends('recent')}),
      new FormFieldTimeInterval({title: 'End is fixed', freezeEndDate: true, ...ends('frozen')}),
      new FormFieldExamined(),
      new FormFieldSegmentedValues({
        title: t('business:form.work_status'),
        values: DEFAULT_DELIVERED_VALUES(),
        required: true,
        ...choice('delivered'),
      }),
      new FormFieldSegmentedValues({
        title: 'Locked',
        values: DEFAULT_BILLTYPE_VALUES(),
        editable: false,
        ...choice('billType'),
      }),
      new FormFieldRoleCode({title: 'Role', roleCodes: ['LB', 'XSY'], ...choice('role')}),
      new FormFieldDate({title: t('business:form.receipt_date'), required: true}),
      new FormFieldDate({title: 'With a time', fieldName: 'moment', mode: 'datetime'}),
      new FormFieldDate({title: 'Read only', editable: false}),
    ];
  }
}

export function FiltersSection() {
  const {colors} = useAppTheme();
  const [form] = useState(() => {
    const today = DateUtils.getNowDate();
    return new FilterForm({
      ...DateUtils.dateFlagToTimeInterval('this_month'),
      frozenStart: '2026-01-05',
      frozenEnd: today,
      billType: 'R',
      moment: `${today} 09:05`,
    });
  });
  const [sent, setSent] = useState<object>();
  return (
    <View style={{margin: -DEFAULT_MARGIN}}>
      <FormView form={form} onSubmitFormValues={setSent} Footer={null} />
      <Text style={{margin: DEFAULT_MARGIN, color: colors.SecondaryLabelColor}}>
        {sent ? JSON.stringify(sent, null, 1) : 'Nothing sent yet'}
      </Text>
    </View>
  );
}
