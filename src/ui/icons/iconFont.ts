import {isLoaded, loadAsync} from 'expo-font';

export const ICON_FONT = 'AppIcons';

/**
 * To be awaited before the first screen. A built app has the font in it (app.json) and nothing happens; Expo Go
 * learns it here. Browsers have a twin of this file.
 */
export async function loadIconFont() {
  if (isLoaded(ICON_FONT)) return;
  const file: number = require('@/assets/fonts/AppIcons.ttf');
  await loadAsync({[ICON_FONT]: file}).catch(() => {}); // better without icons than without the app
}
