import {LoginDataServiceUtils} from '@/core/state/LoginDataServiceUtils';

/** The language tags that the user may choose from. Servers of the old kind offer none. */
export function getSupportedLanguagesFromServerInfo() {
  const {beType, lang} = LoginDataServiceUtils.getServerInfo() ?? {};
  return beType === 'NEW' && lang ? lang.split(',') : [];
}
