import {defineRoutes} from '@/core/navigation/routes';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {CreateChuKuDanScreen} from './chuKu/CreateChuKuDan';
import {CreateDiaoBoDanScreen} from './diaoBo/CreateDiaoBoDan';
import {KuCunChuKuScreen} from './kuCun/KuCunChuKuScreen';
import type {StockRow} from './kuCun/StockRow';
import {CreateProductItemScreen, type CreateProductItemScreenParams} from './lines/CreateProductItemScreen';
import {CreatePanDianDanScreen} from './panDian/CreatePanDianDan';
import {CreateRuKuDanScreen} from './ruKu/CreateRuKuDan';

export type WarehouseRoutes = {
  CreateProductItem: CreateProductItemScreenParams;
  CreateRuKuDan: undefined;
  CreateChuKuDan: undefined;
  CreateDiaoBoDan: undefined;
  CreatePanDianDan: undefined;
  /** `target` is a row of the stock query. */
  KuCunChuKu: {target: DocumentRecord<StockRow>};
};

export const warehouseRoutes = defineRoutes<WarehouseRoutes>({
  CreateProductItem: () => CreateProductItemScreen,
  CreateRuKuDan: () => CreateRuKuDanScreen,
  CreateChuKuDan: () => CreateChuKuDanScreen,
  CreateDiaoBoDan: () => CreateDiaoBoDanScreen,
  CreatePanDianDan: () => CreatePanDianDanScreen,
  KuCunChuKu: () => KuCunChuKuScreen,
});
