import {View} from 'react-native';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {useScreenCallbackData} from '@/core/query/useScreenCallbackData';
import {DEFAULT_SPACE} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonOutline} from '@/ui/buttons/TLButtonOutline';
import {TLButtonSubtle} from '@/ui/buttons/TLButtonSubtle';
import {WorkCenterPicker} from '../pickers/values/workCenterPickers';

export type WorkCenterOfImageProps = {
  /** Of the picture; the answer of the picker finds back by it. */
  uri: string;
  wcId?: number;
  wcName?: string;
  /** Without values the picture belongs to no work centre any more. */
  onWorkCenterChange?: (wcId?: number, wcName?: string) => void;
};

/** Chooses the work centre that a picture belongs to. */
export function WorkCenterOfImage({uri, wcId, wcName, onWorkCenterChange}: WorkCenterOfImageProps) {
  const {t} = useTranslation('business');
  const open = useOpenScreen();
  const queryKey = [uri, 'workCenter'];
  useScreenCallbackData<{value?: number; label?: string}[]>(queryKey, ([chosen]) => {
    if (chosen) onWorkCenterChange?.(chosen.value, chosen.label);
  });
  const choose = () =>
    open('Picker', {
      picker: new WorkCenterPicker(),
      queryKey,
      title: t('work_center.title'),
      initialSelectedValues: wcId ? [{label: wcName ?? '', value: wcId}] : undefined,
    });
  const hasWorkCenter = Boolean(wcId && wcName);
  return (
    <View style={{flexDirection: 'row', gap: DEFAULT_SPACE}}>
      <TLButtonOutline
        size="sm"
        colorScheme={hasWorkCenter ? 'primary' : 'muted'}
        title={hasWorkCenter ? wcName : t('work_center.select')}
        containerStyle={{flex: 1}}
        onPress={choose}
      />
      {hasWorkCenter && (
        <TLButtonSubtle
          size="sm"
          colorScheme="muted"
          title={t('common.delete')}
          onPress={() => onWorkCenterChange?.(undefined, undefined)}
        />
      )}
    </View>
  );
}
