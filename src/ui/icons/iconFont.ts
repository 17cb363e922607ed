/** The name of the icon font. Phones have it built in (app.json), so icons stand in the very first frame. */
export const ICON_FONT = 'AppIcons';
