import {useMemo, useState} from 'react';
import {MapUtils, type MapType} from '@/core/maps/MapUtils';
import {useOpenScreen} from '@/core/navigation/useOpenScreen';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import {t} from '@/i18n/translate';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {DocumentOperation} from '@/documents/operations/DocumentOperation';
import type {LoadingModalController} from '@/ui/modals/useLoadingModal';
import {TLActionSheetModalOpenMapApp} from '@/ui/modals/TLActionSheetModalOpenMapApp';
import {
  JianHuoOperation,
  JianHuoOperationUpdate,
  SongHuoPaymentQRCodeOperation,
  SongHuoQianShouOperation,
  SongHuoQianShouOperationUpdate,
  SongHuoWuLiuDanHaoOperation,
} from '../handover/handoverOperations';
import {SongHuoDetail} from '../songHuo/SongHuoDetail';
import type {DeliveryPoint, RouteDeliveryBill} from './DeliveryRouteData';
import type {StartPointItem} from './routeSections';

type Bill = DocumentRecord<RouteDeliveryBill>;
type Place = {address?: string; lng?: string | number; lat?: string | number};

/** The same functions as long as the screen lives, so that no stop is drawn again for their sake. */
export type StopActions = ReturnType<typeof useStopActions>['actions'];

/** What can be done at the stops of a route. `mapChooser` belongs into the screen. */
export function useStopActions(overlay: LoadingModalController) {
  const open = useOpenScreen();
  const [target, setTarget] = useState<Place>();
  const [isChoosing, setIsChoosing] = useState(false);

  const actions = useMemo(() => {
    const choose = (place: Place) => {
      setTarget(place);
      setIsChoosing(true);
    };
    const show = (document: Bill, operations: DocumentOperation<RouteDeliveryBill>[]) =>
      open('DocumentDetail', {
        document,
        operations,
        documentDetail: new SongHuoDetail(),
        documentName: t('common:document_types.song_huo_dan'),
      });
    return {
      /** Always asks for the map app: who starts from another place changes the route there. */
      navigateFromStart: ({address, lng, lat}: StartPointItem) => choose({address, lng, lat}),
      navigateTo: ({address, lngGcj: lng, latGcj: lat}: DeliveryPoint) => {
        const mapType = TLCustomDataService.customData?.defaultMapType;
        if (mapType) void openMap(overlay, {address, lng, lat}, mapType);
        else choose({address, lng, lat});
      },
      openBill: (document: Bill) =>
        show(document, [
          new JianHuoOperation(),
          new JianHuoOperationUpdate(),
          new SongHuoQianShouOperation(),
          new SongHuoQianShouOperationUpdate(),
          new SongHuoWuLiuDanHaoOperation(false, true),
          new SongHuoPaymentQRCodeOperation(),
        ]),
      /** Of a delivery that is not on a route there is only to read. */
      showBill: (bill: RouteDeliveryBill) => show({...bill, documentKey: ''}, []),
      pick: (target: Bill) => open('JianHuo', {target, operationType: 'update'}),
      sign: (target: Bill) => open('SongHuoQianShou', {target, operationType: 'update'}),
      enterNumber: (target: Bill) => open('SongHuoWuLiuDanHao', {target, autoOpenScanner: true}),
    };
  }, [open, overlay]);

  const mapChooser = (
    <TLActionSheetModalOpenMapApp
      visible={isChoosing}
      onRequestClose={setIsChoosing}
      onPressMapType={(mapType) => target && void openMap(overlay, target, mapType)}
    />
  );
  return {actions, mapChooser};
}

async function openMap(overlay: LoadingModalController, {address = '', lng, lat}: Place, mapType: MapType) {
  try {
    await MapUtils.navigationInMapApp(mapType, address, lng, lat);
  } catch {
    const mapName = MapUtils.getMapNameWithMapType(mapType) ?? mapType;
    overlay.showFail(
      t('components:delivery_route.map_open_fail', {mapName}),
      t('components:delivery_route.map_open_fail_desc', {mapName}),
    );
  }
}
