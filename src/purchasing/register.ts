import {registerModuleOpeners} from '@/modules/registerModules';

/** What outsourcing and purchases bring to the modules and to whoever shows them. */
export function registerPurchasing() {
  registerModuleOpeners({
    XZWXD: (navigation) => navigation.navigate('CreateWaiXieDan', {}),
    XZWXSHD: (navigation) => navigation.navigate('CreateWaiXieShouHuoDan', {}),
    XZCGD: (navigation) => navigation.navigate('CreateCaiGouTuiHuoDan', {billType: 'BUY'}),
    XZTHD: (navigation) => navigation.navigate('CreateCaiGouTuiHuoDan', {billType: 'BACK'}),
  });
}
