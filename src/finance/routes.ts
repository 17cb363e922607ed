import type {QueryKey} from '@tanstack/react-query';
import {defineRoutes} from '@/core/navigation/routes';
import type {TallySet} from '@/core/state/LoginData';
import type {Bill} from '@/documents/Bill';
import type {DocumentDetail} from '@/documents/details/DocumentDetail';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import type {OperationScreenParams} from '@/documents/operations/DocumentOperationRouter';
import {CreateFeiYongDanItemScreen} from './feiYong/CreateFeiYongDanItemScreen';
import {CreateFeiYongDanScreen} from './feiYong/CreateFeiYongDanScreen';
import {ExamineFeiYongDanScreen} from './feiYong/ExamineFeiYongDanScreen';
import type {BoundOrder} from './feiYong/feiYongDanValues';
import {CreateFuKuanDanScreen} from './fuKuan/CreateFuKuanDan';
import {ExamineFuKuanDanScreen} from './fuKuan/ExamineFuKuanDanScreen';
import {CreateKaiPiaoDanScreen} from './kaiPiao/CreateKaiPiaoDan';
import {PaymentQRCodeScreen} from './paymentCode/PaymentQRCodeScreen';
import {CreateQiTaShouRuDanScreen} from './qiTaShouRu/CreateQiTaShouRuDan';
import {CreateShouKuanDanScreen} from './shouKuan/CreateShouKuanDan';
import {CreateTiaoZhangDanScreen} from './tiaoZhang/CreateTiaoZhangDan';
import {CreateZhuanZhangQuKuanDanScreen} from './zhuanZhang/CreateZhuanZhangQuKuanDan';
import {CreateZiJinJieChuJieRuDanScreen} from './ziJin/CreateZiJinJieChuJieRuDanScreen';
import type {LoanBillType} from './ziJin/FundLoanBill';

export type FinanceRoutes = {
  CreateShouKuanDan: undefined;
  CreateFuKuanDan: undefined;
  CreateKaiPiaoDan: undefined;
  CreateTiaoZhangDan: undefined;
  CreateQiTaShouRuDan: undefined;
  /** Installers bring along the sales order that they have paid something for. */
  CreateFeiYongDan: {bindedBusinessBill?: BoundOrder} | undefined;
  CreateFeiYongDanItem: {
    queryKey: QueryKey;
    bindedBusinessBill?: BoundOrder;
    /** Given when expenses may belong to orders of any tally set. */
    allTallySets?: TallySet[];
  };
  /** Money borrowed, or lent. */
  CreateZiJinJieChuJieRuDan: {billType: LoanBillType};
  CreateZhuanZhangQuKuanDan: undefined;
  ExamineFeiYongDan: OperationScreenParams<Bill>;
  ExamineFuKuanDan: OperationScreenParams<Bill>;
  /** `targetDetail` reads the document again once its order is paid. */
  PaymentQRCode: {businessBillId: number; target: DocumentRecord; targetDetail: DocumentDetail};
};

export const financeRoutes = defineRoutes<FinanceRoutes>({
  CreateShouKuanDan: () => CreateShouKuanDanScreen,
  CreateFuKuanDan: () => CreateFuKuanDanScreen,
  CreateKaiPiaoDan: () => CreateKaiPiaoDanScreen,
  CreateTiaoZhangDan: () => CreateTiaoZhangDanScreen,
  CreateQiTaShouRuDan: () => CreateQiTaShouRuDanScreen,
  CreateFeiYongDan: () => CreateFeiYongDanScreen,
  CreateFeiYongDanItem: () => CreateFeiYongDanItemScreen,
  CreateZiJinJieChuJieRuDan: () => CreateZiJinJieChuJieRuDanScreen,
  CreateZhuanZhangQuKuanDan: () => CreateZhuanZhangQuKuanDanScreen,
  ExamineFeiYongDan: () => ExamineFeiYongDanScreen,
  ExamineFuKuanDan: () => ExamineFuKuanDanScreen,
  PaymentQRCode: () => PaymentQRCodeScreen,
});
