import type {QueryKey} from '@tanstack/react-query';
import {defineRoutes} from '@/core/navigation/routes';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {NotAvailableScreen} from '@/modules/NotAvailableScreen';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import type {ItemCreationMethod} from '@/orders/routes';

/** A purchase from a supplier, or what goes back. */
export type PurchaseBillType = 'BUY' | 'BACK';

type Purchase = DocumentRecord<{id: number}>;

export type PurchasingRoutes = {
  CreateWaiXieDan: {bindedBusinessBill?: DocumentRecord<BusinessOrder>};
  CreateWaiXieDanItem: {queryKey: QueryKey; creationMethod: ItemCreationMethod; estId?: number};
  CreateWaiXieShouHuoDan: {bindedCooperBill?: DocumentRecord<{id: number}>};
  CreateCaiGouTuiHuoDan: {billType: PurchaseBillType};
  CaiGouTuiHuoChuRuKu: {target: Purchase; billType: PurchaseBillType};
  CaiGouTuiHuoGuanLianDan: {target: Purchase};
};

export const purchasingRoutes = defineRoutes<PurchasingRoutes>({
  CreateWaiXieDan: () => NotAvailableScreen,
  CreateWaiXieDanItem: () => NotAvailableScreen,
  CreateWaiXieShouHuoDan: () => NotAvailableScreen,
  CreateCaiGouTuiHuoDan: () => NotAvailableScreen,
  CaiGouTuiHuoChuRuKu: () => NotAvailableScreen,
  CaiGouTuiHuoGuanLianDan: () => NotAvailableScreen,
});
