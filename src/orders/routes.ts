import type {QueryKey} from '@tanstack/react-query';
import {defineRoutes} from '@/core/navigation/routes';
import type {YesNo} from '@/documents/Bill';
import {NotAvailableScreen} from '@/modules/NotAvailableScreen';
import {ExamineYeWuDanScreen, type ExamineYeWuDanScreenParams} from './examine/ExamineYeWuDanScreen';
import {CreateYeWuDanScreen} from './yeWu/CreateYeWuDan';

/** Where the new items of an order come from. */
export type ItemCreationMethod = 'new' | 'fromHistory' | 'fromStandardPrice' | 'fromCustomerPrice';

type PricedParty = 'CLIENT' | 'COOPERATOR';

export type OrderRoutes = {
  CreateYeWuDan: undefined;
  CreateYeWuDanItem: {
    queryKey: QueryKey;
    title?: string;
    creationMethod: ItemCreationMethod;
    tallySetId?: number;
    innerBusi?: YesNo;
    estId?: number;
    estType?: PricedParty;
  };
  ExamineYeWuDan: ExamineYeWuDanScreenParams;
  PriceHandbook: undefined;
  PriceHandbookMakeTypeList: {handbookId: number; handbookName: string};
  PriceHandbookMakeTypeDetail: {handbookId: number; makeTypeId: number; makeTypeName: string};
  MakeTypePrice: {
    /** Prices of a handbook, or those agreed with one party. */
    priceType: 'STA' | 'EST';
    estType?: PricedParty;
    /** The handbook or the party, when the opener knows it. */
    estId?: number;
    queryKey?: QueryKey;
    useSystemPriceBook?: boolean;
    title?: string;
  };
};

export const orderRoutes = defineRoutes<OrderRoutes>({
  CreateYeWuDan: () => CreateYeWuDanScreen,
  CreateYeWuDanItem: () => NotAvailableScreen,
  ExamineYeWuDan: () => ExamineYeWuDanScreen,
  PriceHandbook: () => NotAvailableScreen,
  PriceHandbookMakeTypeList: () => NotAvailableScreen,
  PriceHandbookMakeTypeDetail: () => NotAvailableScreen,
  MakeTypePrice: () => NotAvailableScreen,
});
