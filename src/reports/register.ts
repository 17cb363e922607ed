import {registerModuleOpeners} from '@/modules/registerModules';

/** What the reports bring to the modules. */
export function registerReports() {
  registerModuleOpeners({CGHZB: (navigation) => navigation.navigate('CaiGouHuiZong')});
}
