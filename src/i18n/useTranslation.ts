import {useCallback} from 'react';
import {useLanguage} from './Localization';
import type {Dictionaries, Namespace, Texts, TextValues} from './TextKey';
import {lookUpText} from './translate';

/**
 * Texts for a component, which is drawn again when the language changes. Keys of the bound namespace are written
 * bare ("login.title"), those of others with their namespace ("business:form.base.submit").
 */
export function useTranslation<N extends Namespace = 'screens'>(namespace?: N) {
  const language = useLanguage();
  const t = useCallback(
    <Key extends keyof (Dictionaries[N] & Texts) & string>(
      key: Key,
      ...[values]: TextValues<(Dictionaries[N] & Texts)[Key]>
    ) => lookUpText(key.includes(':') ? key : `${namespace ?? 'screens'}:${key}`, {values}),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a new language makes a new t, so memoised texts follow
    [namespace, language],
  );
  return {t};
}
