import {registerModuleOpeners} from '@/modules/registerModules';

/** What output records and material requisitions bring to the modules and to whoever shows them. */
export function registerOutput() {
  registerModuleOpeners({
    XZCZ: (navigation) => navigation.navigate('CreateChanZhiDan'),
    XZLL: (navigation) => navigation.navigate('CreateLingLiaoDan'),
  });
}
