import {useState} from 'react';
import {MapUtils, type MapType} from '@/core/maps/MapUtils';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {t} from '@/i18n/translate';
import {DocumentOperation, type DocumentOperationViewProps} from '@/documents/operations/DocumentOperation';
import {useOnFirstShow} from '@/documents/operations/useOnFirstShow';
import {TLActionSheetModalOpenMapApp} from '@/ui/modals/TLActionSheetModalOpenMapApp';
import {ToastService} from '@/ui/toasts/ToastService';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';

type Place = Pick<SongHuoDanModel, 'address' | 'lng' | 'lat'>;

/** Shows the way to the customer in a map app. */
export class SongHuoDaoHangOperation extends DocumentOperation<SongHuoDanModel> {
  override readonly name = t('business:operations.song_huo_dao_hang.name');
  override readonly type = 'none';

  override isValid({address}: SongHuoDanModel) {
    return Boolean(address);
  }

  override getDocumentOperationView() {
    return NavigationView;
  }
}

/** The user's map app opens at once. Who has none yet chooses it: the view stays until that sheet has gone. */
function NavigationView({targets: [target], onRequestClose}: DocumentOperationViewProps<SongHuoDanModel>) {
  const [isChoosing, setIsChoosing] = useState(false);
  useOnFirstShow(() => {
    const mapType = TLCustomDataService.customData?.defaultMapType;
    if (!mapType) {
      setIsChoosing(true);
      return;
    }
    void navigateTo(target, mapType);
    onRequestClose();
  });
  return (
    <TLActionSheetModalOpenMapApp
      visible={isChoosing}
      onRequestClose={setIsChoosing}
      onPressMapType={(mapType) => void navigateTo(target, mapType)}
      onClosed={onRequestClose}
    />
  );
}

export async function navigateTo({address = '', lng, lat}: Place = {}, mapType: MapType) {
  try {
    await MapUtils.navigationInMapApp(mapType, address, lng, lat);
  } catch {
    const mapName = MapUtils.getMapNameWithMapType(mapType) ?? mapType;
    ToastService.showError(t('business:operations.song_huo_dao_hang.install_map_error', {mapName}));
  }
}
