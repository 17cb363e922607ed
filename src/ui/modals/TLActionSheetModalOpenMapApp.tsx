import {useState} from 'react';
import type {MapType} from '@/core/maps/MapUtils';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {TOUCH_TARGET} from '@/core/util/layout';
import {useTranslation} from '@/i18n/useTranslation';
import {TLButtonOutline} from '../buttons/TLButtonOutline';
import {TLCheckBox} from '../rows/TLCheckBox';
import {TLActionSheetModal} from './TLActionSheetModal';
import {useSheetChoice} from './useSheetChoice';

type TLActionSheetModalOpenMapAppProps = {
  visible: boolean;
  onRequestClose: (visible: false) => void;
  /** The chosen app, once the sheet has gone. */
  onPressMapType: (mapType: MapType) => void;
  /** Runs after that, and when the user has chosen nothing. */
  onClosed?: () => void;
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
  onClosed,
}: TLActionSheetModalOpenMapAppProps) {
  const {t} = useTranslation('components');
  const [isDefault, setIsDefault] = useState(false);
  const {choose, onDismiss} = useSheetChoice(onRequestClose);
  return (
    <TLActionSheetModal
      visible={visible}
      title={t('action_sheet_modal_open_map_app.title')}
      onRequestClose={onRequestClose}
      onDismiss={() => {
        onDismiss();
        onClosed?.();
      }}
    >
      <TLCheckBox isChecked={isDefault} onPress={() => setIsDefault(!isDefault)}>
        {t('action_sheet_modal_open_map_app.always_use_this_map')}
      </TLCheckBox>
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

/** Nobody waits for it. When it fails, the next address asks again. */
function rememberMapType(defaultMapType: MapType) {
  const {customData} = TLCustomDataService;
  if (customData) TLCustomDataService.setCustomData({...customData, defaultMapType}).catch(() => {});
}
