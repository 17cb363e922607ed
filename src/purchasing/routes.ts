import {defineRoutes} from '@/core/navigation/routes';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {NotAvailableScreen} from '@/modules/NotAvailableScreen';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {CreateWaiXieShouHuoDanScreen} from './shouHuo/CreateWaiXieShouHuoDan';
import {CreateWaiXieDanScreen} from './waiXie/CreateWaiXieDan';
import type {OutsourcingOrder} from './waiXie/OutsourcingOrder';
import {
  CreateWaiXieDanItemScreen,
  type CreateWaiXieDanItemScreenParams,
} from './waiXieItems/CreateWaiXieDanItemScreen';

/** A purchase from a supplier, or what goes back. */
export type PurchaseBillType = 'BUY' | 'BACK';

type Purchase = DocumentRecord<{id: number}>;

export type PurchasingRoutes = {
  CreateWaiXieDan: {bindedBusinessBill?: DocumentRecord<BusinessOrder>};
  CreateWaiXieDanItem: CreateWaiXieDanItemScreenParams;
  CreateWaiXieShouHuoDan: {bindedCooperBill?: DocumentRecord<OutsourcingOrder>};
  CreateCaiGouTuiHuoDan: {billType: PurchaseBillType};
  CaiGouTuiHuoChuRuKu: {target: Purchase; billType: PurchaseBillType};
  CaiGouTuiHuoGuanLianDan: {target: Purchase};
};

export const purchasingRoutes = defineRoutes<PurchasingRoutes>({
  CreateWaiXieDan: () => CreateWaiXieDanScreen,
  CreateWaiXieDanItem: () => CreateWaiXieDanItemScreen,
  CreateWaiXieShouHuoDan: () => CreateWaiXieShouHuoDanScreen,
  CreateCaiGouTuiHuoDan: () => NotAvailableScreen,
  CaiGouTuiHuoChuRuKu: () => NotAvailableScreen,
  CaiGouTuiHuoGuanLianDan: () => NotAvailableScreen,
});
