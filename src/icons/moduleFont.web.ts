import {moduleFontFile} from './moduleFontFile';

export const MODULE_FONT = 'ModuleIcons';

// When the first icon wants it: the login screen does without.
document.fonts.add(new FontFace(MODULE_FONT, `url(${moduleFontFile})`));
