import type {QueryKey} from '@tanstack/react-query';
import {useState} from 'react';
import {View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {useScreenResult} from '@/core/query/useScreenResult';
import type {StafferRecord} from '@/core/state/referenceLists';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import type {FormRoutes} from '../routes';
import {StafferPickerView} from './StafferPickerView';

export type StafferPickerScreenParams = {
  /** Where the opener waits for the staff record. */
  queryKey: QueryKey;
  /** What the staff member is to be: "Manager". */
  title?: string;
  initialStaffer?: StafferRecord;
};

/** Chooses one staff member. */
export function StafferPickerScreen({route}: ScreenProps<FormRoutes, 'StafferPicker'>) {
  const {queryKey, title, initialStaffer} = route.params;
  const {t} = useTranslation('screens');
  const [selected] = useState(initialStaffer && [initialStaffer]);
  const handBack = useScreenResult<StafferRecord>(queryKey);
  return (
    <View style={{flex: 1}}>
      <TLNavigationBar title={title && t('staffer_picker.select_title', {type: title})} />
      <StafferPickerView selectedStaffers={selected} onPressStaffer={handBack} />
    </View>
  );
}
