import {defineRoutes} from '@/core/navigation/routes';
import {MakeTypePriceScreen, type MakeTypePriceScreenParams} from './prices/MakeTypePriceScreen';
import {PriceHandbookMakeTypeDetailScreen} from './prices/PriceHandbookMakeTypeDetailScreen';
import {PriceHandbookMakeTypeListScreen, PriceHandbookScreen} from './prices/PriceHandbookScreens';
import {CreateYeWuDanItemScreen, type CreateYeWuDanItemScreenParams} from './items/CreateYeWuDanItemScreen';
import {ExamineYeWuDanScreen, type ExamineYeWuDanScreenParams} from './examine/ExamineYeWuDanScreen';
import {CreateYeWuDanScreen} from './yeWu/CreateYeWuDan';

/** Where the new items of an order come from. */
export type ItemCreationMethod = 'new' | 'fromHistory' | 'fromStandardPrice' | 'fromCustomerPrice';

export type OrderRoutes = {
  CreateYeWuDan: undefined;
  CreateYeWuDanItem: CreateYeWuDanItemScreenParams;
  ExamineYeWuDan: ExamineYeWuDanScreenParams;
  PriceHandbook: undefined;
  PriceHandbookMakeTypeList: {handbookId: number; handbookName: string};
  PriceHandbookMakeTypeDetail: {handbookId: number; makeTypeId: number; makeTypeName: string};
  MakeTypePrice: MakeTypePriceScreenParams;
};

export const orderRoutes = defineRoutes<OrderRoutes>({
  CreateYeWuDan: () => CreateYeWuDanScreen,
  CreateYeWuDanItem: () => CreateYeWuDanItemScreen,
  ExamineYeWuDan: () => ExamineYeWuDanScreen,
  PriceHandbook: () => PriceHandbookScreen,
  PriceHandbookMakeTypeList: () => PriceHandbookMakeTypeListScreen,
  PriceHandbookMakeTypeDetail: () => PriceHandbookMakeTypeDetailScreen,
  MakeTypePrice: () => MakeTypePriceScreen,
});
