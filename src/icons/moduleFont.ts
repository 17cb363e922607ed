/** The font of `moduleGlyphs`. A built app has it in it (app.json); `loadIconFont` brings it to Expo Go. */
export const MODULE_FONT = 'ModuleIcons';
