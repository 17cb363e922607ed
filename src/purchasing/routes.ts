import {defineRoutes} from '@/core/navigation/routes';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {CaiGouTuiHuoChuRuKuScreen} from './caiGou/CaiGouTuiHuoChuRuKuScreen';
import {CaiGouTuiHuoGuanLianDanScreen} from './caiGou/CaiGouTuiHuoGuanLianDanScreen';
import {CreateCaiGouTuiHuoDanScreen} from './caiGou/CreateCaiGouTuiHuoDan';
import type {PurchaseBill, PurchaseBillType} from './caiGou/PurchaseBill';
import {CreateWaiXieShouHuoDanScreen} from './shouHuo/CreateWaiXieShouHuoDan';
import {CreateWaiXieDanScreen} from './waiXie/CreateWaiXieDan';
import type {OutsourcingOrder} from './waiXie/OutsourcingOrder';
import {
  CreateWaiXieDanItemScreen,
  type CreateWaiXieDanItemScreenParams,
} from './waiXieItems/CreateWaiXieDanItemScreen';

export type PurchasingRoutes = {
  CreateWaiXieDan: {bindedBusinessBill?: DocumentRecord<BusinessOrder>};
  CreateWaiXieDanItem: CreateWaiXieDanItemScreenParams;
  CreateWaiXieShouHuoDan: {bindedCooperBill?: DocumentRecord<OutsourcingOrder>};
  CreateCaiGouTuiHuoDan: {billType: PurchaseBillType};
  CaiGouTuiHuoChuRuKu: {target: DocumentRecord<PurchaseBill>; billType: PurchaseBillType};
  CaiGouTuiHuoGuanLianDan: {target: DocumentRecord<PurchaseBill>};
};

export const purchasingRoutes = defineRoutes<PurchasingRoutes>({
  CreateWaiXieDan: () => CreateWaiXieDanScreen,
  CreateWaiXieDanItem: () => CreateWaiXieDanItemScreen,
  CreateWaiXieShouHuoDan: () => CreateWaiXieShouHuoDanScreen,
  CreateCaiGouTuiHuoDan: () => CreateCaiGouTuiHuoDanScreen,
  CaiGouTuiHuoChuRuKu: () => CaiGouTuiHuoChuRuKuScreen,
  CaiGouTuiHuoGuanLianDan: () => CaiGouTuiHuoGuanLianDanScreen,
});
