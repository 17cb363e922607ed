import type {QueryKey} from '@tanstack/react-query';
import {defineRoutes} from '@/core/navigation/routes';
import type {DocumentRecord, OperationType} from '@/documents/DocumentRecord';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {JianHuoScreen} from './handover/JianHuoScreen';
import {SongHuoQianShouScreen} from './handover/SongHuoQianShouScreen';
import {SongHuoWuLiuDanHaoScreen} from './handover/SongHuoWuLiuDanHaoScreen';
import type {DeliveryRouteData, DeliveryRouteTaskParams} from './routes/DeliveryRouteData';
import {DeliveryRouteDetailScreen} from './routes/DeliveryRouteDetailScreen';
import {DeliveryRouteScreen} from './routes/DeliveryRouteScreen';
import {EditDeliveryRouteSortingScreen} from './routes/EditDeliveryRouteSortingScreen';
import {CreateSongHuoDanScreen} from './songHuo/CreateSongHuoDan';
import type {SongHuoDanModel} from './songHuo/SongHuoDanModel';

type Delivery = DocumentRecord<SongHuoDanModel>;

export type DeliveryRoutes = {
  CreateSongHuoDan: {bindedBusinessBill?: DocumentRecord<BusinessOrder>};
  JianHuo: {target: Delivery; operationType: OperationType};
  SongHuoQianShou: {target: Delivery; operationType: OperationType; isFromScanQrCode?: boolean};
  SongHuoWuLiuDanHao: {target: Delivery; autoOpenScanner?: boolean};
  DeliveryRoute: {initialParams: DeliveryRouteTaskParams};
  DeliveryRouteDetail: {routeId: number; initialParams?: DeliveryRouteTaskParams};
  EditDeliveryRouteSorting: {queryKey: QueryKey; deliveryRouteData: DeliveryRouteData};
};

export const deliveryRoutes = defineRoutes<DeliveryRoutes>({
  CreateSongHuoDan: () => CreateSongHuoDanScreen,
  JianHuo: () => JianHuoScreen,
  SongHuoQianShou: () => SongHuoQianShouScreen,
  SongHuoWuLiuDanHao: () => SongHuoWuLiuDanHaoScreen,
  DeliveryRoute: () => DeliveryRouteScreen,
  DeliveryRouteDetail: () => DeliveryRouteDetailScreen,
  EditDeliveryRouteSorting: () => EditDeliveryRouteSortingScreen,
});
