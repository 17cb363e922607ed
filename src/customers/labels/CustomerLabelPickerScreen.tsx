import type {QueryKey} from '@tanstack/react-query';
import {useState} from 'react';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import {toggleItem} from '@/core/util/toggleItem';
import {useTranslation} from '@/i18n/useTranslation';
import {TLBottomToolBarPicker} from '@/forms/pickers/TLBottomToolBarPicker';
import {TLScreen} from '@/ui/TLScreen';
import type {CustomerRoutes} from '../routes';
import {isSameLabel, type CustomerLabel} from './CustomerLabel';
import {TLCustomerLabels} from './TLCustomerLabels';

export type CustomerLabelPickerScreenParams = {
  /** Where the opener waits for the list of chosen labels. */
  queryKey: QueryKey;
  initialSelectedValues?: CustomerLabel[];
};

/** Chooses the labels that a filter asks for. */
export function CustomerLabelPickerScreen({route}: ScreenProps<CustomerRoutes, 'CustomerLabelPicker'>) {
  const {queryKey, initialSelectedValues = []} = route.params;
  const {t} = useTranslation('screens');
  const [selected, setSelected] = useState(initialSelectedValues);
  const handBack = useScreenResult<CustomerLabel[]>(queryKey);
  const toggle = (label: CustomerLabel) => setSelected((labels) => toggleItem(labels, label, isSameLabel));
  return (
    <TLScreen title={t('customer_label_picker.title')}>
      <TLCustomerLabels selectedLabels={selected} onPressLabel={toggle} />
      <TLBottomToolBarPicker
        selectedValues={selected.map((label) => ({label: label.labelName, value: label.id, extra: label}))}
        onValuePressed={({extra}) => extra && toggle(extra)}
        onPressConfirm={() => handBack(selected)}
      />
    </TLScreen>
  );
}
