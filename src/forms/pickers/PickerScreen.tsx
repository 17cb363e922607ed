import type {QueryKey} from '@tanstack/react-query';
import {useState} from 'react';
import {View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import type {Params} from '@/core/net/SimpleHTTPService';
import {useScreenResult} from '@/core/query/useScreenResult';
import {isSamePickerValue, type PickerValue} from '@/core/util/PickerValue';
import {toggleItem} from '@/core/util/toggleItem';
import {useTranslation} from '@/i18n/useTranslation';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import type {FormRoutes} from '../routes';
import type {Picker} from './Picker';
import {PickerView} from './PickerView';
import {TLBottomToolBarPicker} from './TLBottomToolBarPicker';

export type PickerScreenParams = {
  picker: Picker;
  /** Where the opener waits for the list of chosen values. */
  queryKey: QueryKey;
  /** What is chosen. */
  title?: string;
  initialParams?: Params;
  initialSelectedValues?: PickerValue[];
  allowMultiSelect?: boolean;
};

/** One value, handed back with the press, or several, handed back when they are confirmed. */
export function PickerScreen({route}: ScreenProps<FormRoutes, 'Picker'>) {
  const {picker, queryKey, title, initialParams, initialSelectedValues = [], allowMultiSelect} = route.params;
  const {t} = useTranslation('screens');
  const [selected, setSelected] = useState(initialSelectedValues);
  const handBack = useScreenResult<PickerValue[]>(queryKey);
  const toggle = (value: PickerValue) =>
    setSelected((values) =>
      toggleItem(values, value, (one, other) => isSamePickerValue(one.value, other.value)),
    );
  return (
    <View style={{flex: 1}}>
      <TLNavigationBar title={title && t('picker.select_title', {title})} />
      <PickerView
        picker={picker}
        params={initialParams}
        selectedValues={selected}
        onValuePressed={allowMultiSelect ? toggle : (value) => handBack([value])}
      />
      {allowMultiSelect && (
        <TLBottomToolBarPicker
          selectedValues={selected}
          onValuePressed={toggle}
          onPressConfirm={() => handBack(selected)}
        />
      )}
    </View>
  );
}
