import {defineRoutes} from '@/core/navigation/routes';
import {CreateProductItemScreen, type CreateProductItemScreenParams} from './lines/CreateProductItemScreen';
import {CreateRuKuDanScreen} from './ruKu/CreateRuKuDan';

export type WarehouseRoutes = {
  CreateProductItem: CreateProductItemScreenParams;
  CreateRuKuDan: undefined;
};

export const warehouseRoutes = defineRoutes<WarehouseRoutes>({
  CreateProductItem: () => CreateProductItemScreen,
  CreateRuKuDan: () => CreateRuKuDanScreen,
});
