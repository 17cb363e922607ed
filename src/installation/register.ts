import {registerModuleOpeners} from '@/modules/registerModules';

/** What installations bring to the modules and to whoever shows them. */
export function registerInstallation() {
  registerModuleOpeners({XZAZD: (navigation) => navigation.navigate('CreateAnZhuangDan', {})});
}
