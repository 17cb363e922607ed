import {iconFontFile} from './iconFontFile';

export const ICON_FONT = 'AppIcons';

/** It comes with the code: small as it is, a request of its own would only make the icons late. */
export async function loadIconFont() {
  document.fonts.add(new FontFace(ICON_FONT, `url(${iconFontFile})`));
}
