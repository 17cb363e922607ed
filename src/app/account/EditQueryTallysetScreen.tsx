import {useState} from 'react';
import {View} from 'react-native';
import {useAppNavigation} from '@/core/navigation/useAppNavigation';
import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';
import {TLTallySetService} from '@/core/state/TLTallySetService';
import {isSamePickerValue, type PickerValue} from '@/core/util/PickerValue';
import {toggleItem} from '@/core/util/toggleItem';
import {useTranslation} from '@/i18n/useTranslation';
import {PickerView} from '@/forms/pickers/PickerView';
import {TLBottomToolBarPicker} from '@/forms/pickers/TLBottomToolBarPicker';
import {QueryTallySetPicker} from '@/forms/pickers/values/tallySetPickers';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';

/** Which of the user's tally sets all lists and figures cover. */
export function EditQueryTallysetScreen() {
  const {t} = useTranslation('screens');
  const navigation = useAppNavigation();
  const overlay = useLoadingModal();
  const [picker] = useState(() => new QueryTallySetPicker());
  const [selected, setSelected] = useState<PickerValue[]>(() =>
    TLTallySetService.activeTallySet.map(({id, name}) => ({label: name, value: id})),
  );
  const toggle = (value: PickerValue) =>
    setSelected((values) =>
      toggleItem(values, value, (one, other) => isSamePickerValue(one.value, other.value)),
    );
  const save = () =>
    runWithOverlay(overlay, {
      loading: t('edit_query_tallyset.saving'),
      success: t('edit_query_tallyset.save_success'),
      fail: t('edit_query_tallyset.save_fail'),
      run: () => {
        const ids = new Set(selected.map(({value}) => value));
        const active = TLTallySetService.allTallySet.filter(({id}) => ids.has(id));
        return TLTallySetService.setActiveTallySet(LoginDataServiceUtils.getUserUniqueId(), active);
      },
      then: navigation.goBack,
    });
  return (
    <View style={{flex: 1}}>
      <TLNavigationBar title={t('edit_query_tallyset.title')} />
      <PickerView picker={picker} selectedValues={selected} onValuePressed={toggle} />
      <TLBottomToolBarPicker
        required
        selectedValues={selected}
        onValuePressed={toggle}
        onPressConfirm={save}
      />
      <TLLoadingModal controller={overlay} />
    </View>
  );
}
