import {useState} from 'react';
import {Pressable, Text} from 'react-native';
import type {MapType} from '@/core/maps/MapUtils';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {DEFAULT_SPACE, TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonOutline} from '../buttons/TLButtonOutline';
import {CheckBoxIcon} from '../icons/CheckBoxIcon';
import {useAppTheme} from '../theme/useAppTheme';
import {TLActionSheetModal} from './TLActionSheetModal';
import {useSheetChoice} from './useSheetChoice';

type TLActionSheetModalOpenMapAppProps = {
  visible: boolean;
  onRequestClose: (visible: false) => void;
  /** The chosen app, once the sheet has gone. */
  onPressMapType: (mapType: MapType) => void;
};

const mapApps = [
  ['BaiduMap', 'baidu_map'],
  ['AMap', 'amap'],
  ['TencentMap', 'tencent_map'],
] as const;

/** Asks in which map app to show an address. With the tick, addresses open there without asking from now on. */
export function TLActionSheetModalOpenMapApp({
  visible,
  onRequestClose,
  onPressMapType,
}: TLActionSheetModalOpenMapAppProps) {
  const {t} = useTranslation('components');
  const [isDefault, setIsDefault] = useState(false);
  const {choose, onDismiss} = useSheetChoice(onRequestClose);
  return (
    <TLActionSheetModal
      visible={visible}
      title={t('action_sheet_modal_open_map_app.title')}
      onRequestClose={onRequestClose}
      onDismiss={onDismiss}
    >
      <CheckBoxRow
        title={t('action_sheet_modal_open_map_app.always_use_this_map')}
        isChecked={isDefault}
        onPress={() => setIsDefault(!isDefault)}
      />
      {mapApps.map(([mapType, name]) => (
        <TLButtonOutline
          key={mapType}
          colorScheme="muted"
          title={t(`action_sheet_modal_open_map_app.${name}`)}
          containerStyle={{minHeight: TOUCH_TARGET}}
          onPress={() => {
            if (isDefault) rememberMapType(mapType);
            choose(() => onPressMapType(mapType));
          }}
        />
      ))}
    </TLActionSheetModal>
  );
}

function CheckBoxRow({title, isChecked, onPress}: {title: string; isChecked: boolean; onPress: () => void}) {
  const {colors, fontSizes} = useAppTheme();
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      onPress={onPress}
      style={({pressed}) => ({
        flexDirection: 'row',
        alignItems: 'center',
        gap: DEFAULT_SPACE,
        minHeight: TOUCH_TARGET,
        marginVertical: -DEFAULT_SPACE, // the target is higher than the row looks
        opacity: pressed ? 0.5 : 1,
      })}
    >
      <CheckBoxIcon isChecked={isChecked} />
      <Text style={{flexShrink: 1, fontSize: fontSizes.md, color: colors.SecondaryLabelColor}}>{title}</Text>
    </Pressable>
  );
}

/** Nobody waits for it. When it fails, the next address asks again. */
function rememberMapType(defaultMapType: MapType) {
  const {customData} = TLCustomDataService;
  if (customData) TLCustomDataService.setCustomData({...customData, defaultMapType}).catch(() => {});
}
