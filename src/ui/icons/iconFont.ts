import {isLoaded, loadAsync} from 'expo-font';
import {MODULE_FONT} from '@/icons/moduleFont';

export const ICON_FONT = 'AppIcons';

/**
 * To be awaited before the first screen. A built app has the fonts in it (app.json) and nothing happens; Expo Go
 * learns them here. Browsers have a twin of this file.
 */
export async function loadIconFont() {
  if (!__DEV__ || isLoaded(ICON_FONT)) return;
  const files: Record<string, number> = {
    [ICON_FONT]: require('@/assets/fonts/AppIcons.ttf'),
    [MODULE_FONT]: require('@/assets/fonts/ModuleIcons.ttf'),
  };
  await loadAsync(files).catch(() => {}); // better without icons than without the app
}
