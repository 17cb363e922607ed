import {registerDocumentDetails} from '@/documents/details/documentDetails';
import {registerModuleOpeners, registerModules} from '@/modules/registerModules';
import {ChuKuDetail} from './chuKu/ChuKuDetail';
import {ChuKuGuanLiModule} from './chuKu/ChuKuGuanLiModule';
import {DiaoBoDetail} from './diaoBo/DiaoBoDetail';
import {DiaoBoGuanLiModule} from './diaoBo/DiaoBoGuanLiModule';
import {KuCunChaXunModule, KuCunChaXunModuleDYAQKC, KuCunChaXunModuleGYAQKC} from './kuCun/stockModules';
import {PanDianDetail} from './panDian/PanDianDetail';
import {PanDianGuanLiModule} from './panDian/PanDianGuanLiModule';
import {RuKuDetail} from './ruKu/RuKuDetail';
import {RuKuGuanLiModule} from './ruKu/RuKuGuanLiModule';

/** What the warehouse brings to the modules and to whoever shows its documents. */
export function registerWarehouse() {
  registerModules({
    RKGL: () => RuKuGuanLiModule,
    CKGL: () => ChuKuGuanLiModule,
    DBGL: () => DiaoBoGuanLiModule,
    PDGL: () => PanDianGuanLiModule,
    KCCX: () => KuCunChaXunModule,
    DYAQKC: () => KuCunChaXunModuleDYAQKC,
    GYAQKC: () => KuCunChaXunModuleGYAQKC,
  });
  registerModuleOpeners({
    XZRKD: (navigation) => navigation.navigate('CreateRuKuDan'),
    XZCKD: (navigation) => navigation.navigate('CreateChuKuDan'),
    XZDBD: (navigation) => navigation.navigate('CreateDiaoBoDan'),
    XZPDD: (navigation) => navigation.navigate('CreatePanDianDan'),
  });
  registerDocumentDetails({
    IN_BILL: () => RuKuDetail,
    OUT_BILL: () => ChuKuDetail,
    ALLO_BILL: () => DiaoBoDetail,
    CHEC_BILL: () => PanDianDetail,
  });
}
