import {useQueryClient} from '@tanstack/react-query';
import {useMemo, useState} from 'react';
import {View} from 'react-native';
import type {ScreenProps} from '@/core/navigation/routes';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {
  createCurrentTLSettingQueryKey,
  type TLSettingEventType,
  type TLSettingRow,
} from '@/core/state/TLSettings';
import type {PickerValue} from '@/core/util/PickerValue';
import {useTranslation} from '@/i18n/useTranslation';
import type {Picker} from '@/forms/pickers/Picker';
import {PickerView} from '@/forms/pickers/PickerView';
import {
  BillingTallySetPicker,
  CollectionPaymentAccountPicker,
  StorehouseScanCodePicker,
} from '@/forms/pickers/values/settingPickers';
import {StafferPickerView} from '@/forms/staffers/StafferPickerView';
import {TLBottomToolBar} from '@/ui/bars/TLBottomToolBar';
import {TLNavigationBar} from '@/ui/bars/TLNavigationBar';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {runWithOverlay} from '@/ui/modals/runWithOverlay';
import {TLLoadingModal} from '@/ui/modals/TLLoadingModal';
import {useLoadingModal} from '@/ui/modals/useLoadingModal';
import type {SettingRoutes} from './routes';

export type TarselSettingScreenParams = {
  title: string;
  eventType: TLSettingEventType;
  initialValue?: PickerValue;
  /** Offers to have no default at all. */
  canResetToZero?: boolean;
};

/** What the user chooses from; the output person is chosen among all staff. */
const pickers: Record<TLSettingEventType, () => Picker<TLSettingRow> | undefined> = {
  BILL_TALLY_SET: () => new BillingTallySetPicker(),
  COLLECTION_PAYMENT_ACCOUNT: () => new CollectionPaymentAccountPicker(),
  SCAN_CODE_WAREHOUSE: () => new StorehouseScanCodePicker(),
  OUTPUT_PERSON: () => undefined,
};

/** Chooses one of the user's own defaults that the server keeps. Each press saves at once. */
export function TarselSettingScreen({navigation, route}: ScreenProps<SettingRoutes, 'TarselSetting'>) {
  const {title, eventType, initialValue, canResetToZero} = route.params;
  const {t} = useTranslation('screens');
  const client = useQueryClient();
  const overlay = useLoadingModal();
  const [picker] = useState(pickers[eventType]);
  const [selected, setSelected] = useState(initialValue);
  const selectedStaffers = useMemo(() => selected && [{id: Number(selected.value)}], [selected]);

  const save = (value: PickerValue) =>
    runWithOverlay(overlay, {
      loading: t('tarsel_setting.setting'),
      success: t('tarsel_setting.setting_success'),
      fail: t('tarsel_setting.setting_failed'),
      run: async () => {
        const queryKey = createCurrentTLSettingQueryKey(eventType);
        setSelected(value);
        try {
          await createHTTPTask(ServerEndpoints.TarselSettingSave, {eventType, poId: value.value}).promise;
        } catch (error) {
          setSelected(selected);
          void client.invalidateQueries({queryKey}); // if only the answer was lost, the new choice holds
          throw error;
        }
        await client.cancelQueries({queryKey}); // an answer still on its way tells the former choice
        client.setQueryData(queryKey, value);
      },
      then: navigation.goBack,
    });

  return (
    <View style={{flex: 1}}>
      <TLNavigationBar title={title} />
      {picker ? (
        <PickerView picker={picker} selectedValues={selected && [selected]} onValuePressed={save} />
      ) : (
        <StafferPickerView
          selectedStaffers={selectedStaffers}
          onPressStaffer={({id, stafferName}) => save({label: stafferName, value: id})}
        />
      )}
      {picker && canResetToZero && (
        <TLBottomToolBar>
          <TLButtonOutline
            colorScheme="muted"
            title={t('tarsel_setting.clear_selection')}
            containerStyle={{flex: 1}}
            onPress={() => save({label: '', value: 0})}
          />
        </TLBottomToolBar>
      )}
      <TLLoadingModal controller={overlay} />
    </View>
  );
}
