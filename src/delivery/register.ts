import {registerModuleOpeners} from '@/modules/registerModules';

/** What deliveries bring to the modules and to whoever shows them. */
export function registerDelivery() {
  registerModuleOpeners({XZSWD: (navigation) => navigation.navigate('CreateSongHuoDan', {})});
}
